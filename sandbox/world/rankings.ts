import type { Author, Authors } from './authors';
import { liveStages, statusOfOrder } from './order-stages';
import type { Role } from './people';
import type { World } from './world';

type Start = [name: string, cityName: string, orders: number, yuan: number];

/**
 * What people had finished and paid before the local services started. The ready accounts stand below
 * the first ten: a table of both roles shows each by the place among its own.
 */
// biome-ignore format: one person a line.
const STARTS: Record<Role, Start[]> = {
  pilot: [
    ['云帆植保队', '合肥市', 412, 1_286_400],
    ['何师傅高空清洗', '合肥市', 187, 964_200],
    ['舒城吊运汪哥', '六安市', 236, 731_500],
    ['双河兄弟队', '六安市', 164, 512_800],
    ['巢湖飞防月娥', '合肥市', 205, 476_900],
    ['麦客老庄', '亳州市', 143, 476_900],
    ['晓燕航拍测绘', '合肥市', 122, 388_600],
    ['石门冲队长', '六安市', 96, 301_200],
    ['小邵飞防', '滁州市', 88, 274_500],
    ['董春梅', '六安市', 91, 268_700],
    ['飞手陈默', '合肥市', 103, 231_400],
    ['麦客小杜', '淮南市', 64, 173_900],
    ['刚拿证的小庞', '合肥市', 7, 12_600],
  ],
  user: [
    ['三河米业', '合肥市', 96, 1_042_700],
    ['云帆植保队', '合肥市', 58, 688_100],
    ['青禾合作社小孟', '合肥市', 84, 593_400],
    ['天鹅湖物业小赵', '合肥市', 31, 421_600],
    ['宁姐的茶山', '六安市', 47, 421_600],
    ['丰乐家庭农场', '合肥市', 52, 318_900],
    ['望湖酒店', '合肥市', 12, 238_000],
    ['云谷大厦李经理', '合肥市', 9, 196_500],
    ['周岚果园', '合肥市', 28, 143_200],
    ['大圩葡萄园', '合肥市', 25, 121_700],
    ['禾丰农场老许', '合肥市', 21, 98_400],
    ['郭梅的稻虾田', '合肥市', 19, 86_300],
    ['稻香村老李', '', 11, 34_900],
  ],
};

/** Somebody's work or orders of one role. */
interface Entry {
  person: Author;
  cityName: string;
  orders: number;
  /** In fen. */
  amount: number;
}

export type Rankings = Record<Role, Entry[]>;

export function seedRankings(authors: Authors): Rankings {
  const toEntries = (starts: Start[]) =>
    starts.map(([name, cityName, orders, yuan]) => ({
      person: authors.named(name),
      cityName,
      orders,
      amount: yuan * 100,
    }));
  return { pilot: toEntries(STARTS.pilot), user: toEntries(STARTS.user) };
}

/** Who has finished the most orders by money, with those that have been finished since. */
export function rankPeople({ rankings, droneOrders }: World, role: Role) {
  const entries = new Map(rankings[role].map((entry) => [entry.person.id, { ...entry }]));
  for (const order of droneOrders) {
    const person = role === 'user' ? order.user : order.acceptance?.pilot;
    if (!person || statusOfOrder(order) !== 'completed') continue;
    const entry = entries.get(person.id) ?? { person, cityName: '合肥市', orders: 0, amount: 0 };
    entry.orders += 1;
    for (const { amount } of liveStages(order)) entry.amount += amount;
    entries.set(person.id, entry);
  }
  return [...entries.values()]
    .sort((one, other) => other.amount - one.amount)
    .map(({ person, cityName, orders, amount }, place) => ({
      rank: place + 1,
      userId: person.id,
      nickname: person.nickname,
      avatarUrl: person.avatarUrl,
      cityName,
      completedOrderCount: orders,
      completedOrderAmount: amount,
    }));
}
