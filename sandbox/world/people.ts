import type { NextId } from './ids';

/** One person; the same account serves both roles. */
export interface Account {
  id: bigint;
  phone: string;
  nickname: string;
  /** Key of a picture below the images address; empty until there is one. */
  avatarUrl: string;
  cardName: string;
  cardNo: string;
  realPerson: 0 | 1;
  /** 0 not submitted, 1 pending, 2 approved, 3 rejected. */
  pilotAuditStatus: 0 | 1 | 2 | 3;
  /** The key account that the person orders for; empty for most. */
  kaId: string;
  kaCompanyName: string;
  /** The city in which the person is its agent. */
  kaCityName: string;
  createdAt: string;
  lastLoginAt: string;
}

export type Role = 'user' | 'pilot';

// A new person goes to the end: ids, and with them the faces, follow the order.
// Who has no card number here isn't verified by real name yet.
// The last digit of each card number is a wrong check digit, so that none belongs to a real person.
const PEOPLE = [
  ['13800000001', '禾丰农场老许', '许国栋', '340826197804123310', 0, '2025-03-12 09:24:51'],
  ['13800000002', '飞手陈默', '陈默', '341204199208170519', 2, '2025-03-18 14:02:37'],
  ['13800000003', '周岚果园', '', '', 0, '2025-04-02 08:40:16'],
  ['13800000004', '云帆植保队', '陆云帆', '320921199006301832', 2, '2025-04-09 17:55:08'],
  ['13800000005', '何师傅高空清洗', '何建军', '420984198702144218', 2, '2025-05-21 11:13:44'],
  ['13800000006', '青禾合作社小孟', '孟晓禾', '370683199512080321', 0, '2025-06-03 19:31:29'],
  ['13800000007', '山地吊运阿力', '韦立', '451021199309191611', 1, '2025-07-15 07:48:02'],
  ['13800000008', '宁姐的茶山', '宁素云', '350784198203261520', 0, '2025-08-27 16:20:55'],
  ['13800000009', '晓燕航拍测绘', '方晓燕', '340111199405167520', 2, '2025-09-02 10:36:12'],
  ['13800000010', '巢湖飞防月娥', '程月娥', '342601197609142628', 2, '2025-09-05 06:52:40'],
  ['13800000011', '郭梅的稻虾田', '郭梅', '340123198709251466', 0, '2025-09-09 20:15:33'],
  ['13800000012', '舒城吊运汪哥', '汪大勇', '342425198803074812', 2, '2025-09-15 12:08:27'],
  ['13800000013', '小蒋外墙清洗', '蒋浩', '340102199809230517', 2, '2025-11-12 09:41:06'],
  ['13800000014', '大圩航拍小谢', '谢远航', '340111199706182214', 3, '2025-11-20 15:27:48'],
  ['13800000015', '天鹅湖物业小赵', '赵启明', '340104199003158817', 0, '2025-12-03 10:11:36'],
] as const;

type Person = (typeof PEOPLE)[number];
/** The other tables name people by it. */
export type Nickname = Person[1];
/** An approved pilot, who needs a homepage and reviews too. */
export type PilotName = Extract<Person, { 4: 2 }>[1];

const KEY_ACCOUNTS: { [name in Nickname]?: Partial<Account> } = {
  宁姐的茶山: { kaId: '3106', kaCompanyName: '皖西茶业联合社', kaCityName: '六安市' },
};

export function seedPeople(nextId: NextId): Account[] {
  return PEOPLE.map(([phone, nickname, cardName, cardNo, pilotAuditStatus, createdAt]) => {
    const id = nextId('people');
    return {
      ...newAccount(id, phone, createdAt),
      nickname,
      avatarUrl: `avatars/${id}.svg`,
      cardName,
      cardNo,
      realPerson: cardNo ? 1 : 0,
      pilotAuditStatus,
      ...KEY_ACCOUNTS[nickname],
    };
  });
}

/** Somebody who signs in for the first time. */
export function newAccount(id: bigint, phone: string, createdAt: string): Account {
  return {
    id,
    phone,
    nickname: `云途用户${phone.slice(-4)}`,
    avatarUrl: '',
    cardName: '',
    cardNo: '',
    realPerson: 0,
    pilotAuditStatus: 0,
    kaId: '',
    kaCompanyName: '',
    kaCityName: '',
    createdAt,
    lastLoginAt: createdAt,
  };
}

export const accountByPhone = (accounts: readonly Account[], phone: unknown) =>
  accounts.find((account) => account.phone === phone);
