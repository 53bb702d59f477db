/*
 * Holds the orders with which the local world begins, the oldest first, as plain rows with the
 * types that shape them. Times count from today, so an order made 24 days ago stays 24 days old
 * whenever the world is set up. Between them the rows show an order at different points of its
 * life: cancelled, timed out, accepted but not begun, under way, and completed with its bills.
 * What happened to an order is told by `moves`, `acceptance` and `stages` together, which have to
 * agree.
 */
import type { OrderWishes } from './drone-orders';
import type { OrderStatus } from './order-status';
import type { Nickname, PilotName } from './people';

/** Days from today, and a time of that day. */
export type Moment = [day: number, time: string];

/**
 * A bill for part of the work. The rice order of 172 亩 is billed as 86, 60 and 26 亩 at 800 fen
 * each, so the first comes to 68,800. Its last bill, for 6 亩 more, is rejected.
 */
export interface FirstStage {
  /** Of a bill that is owed already. */
  id?: bigint;
  createdAt: Moment;
  /**
   * A withdrawn bill stays in the list beside its successor: 208,000 fen for 26 亩 is deleted at
   * 17:51:36, and 20,800 is billed at 17:52:20.
   */
  deletedAt?: Moment;
  /**
   * Free text with its unit; `amount` isn't worked out from it, so the two must be kept in step by
   * hand.
   */
  workLog: string;
  /** In fen. */
  amount: number;
  /** The user's. */
  answer?: 'confirmed' | 'rejected' | 'paid';
}

/**
 * The picked fields keep their types from `OrderWishes`, optional ones included: two of the orders
 * have no amount.
 */
export interface FirstOrder extends Pick<OrderWishes, 'remark' | 'amount' | 'workSceneImages'> {
  createdAt: Moment;
  /** Without a name the ready user. */
  customer?: Nickname;
  wantedPilot?: PilotName;
  itemName: string;
  /** One for each quantity of the service. */
  quantities: number[];
  /** How the address begins; without it the customer's first. */
  site?: string;
  /** From today. */
  days: [only: number] | [first: number, last: number];
  /** Ground crew, meals, a bed: 1 where there is one. */
  conditions: [accompanying: number, meal: number, stay: number];
  /**
   * Absent where nobody took the order, as in those that end in `cancelled` or `timeout`.
   * `isUnsigned` is left out rather than set to false.
   */
  acceptance?: { pilot: PilotName; acceptAt: Moment; isUnsigned?: true };
  /** What has become of it, step by step. */
  moves: OrderStatus[];
  /**
   * Given only where `moves` has reached `progress`, in the order in which the bills were made.
   */
  stages?: FirstStage[];
  isEvaluated?: boolean;
}

/** Of the ready user. */
export const FIRST_ORDERS: FirstOrder[] = [
  {
    createdAt: [-24, '10:12:08'],
    itemName: '农田测绘',
    quantities: [320],
    site: '岗集镇',
    days: [-21],
    conditions: [1, 0, 0],
    remark: '想看清哪几块田积水，再量一下新流转的三块地一共多少亩。',
    acceptance: { pilot: '晓燕航拍测绘', acceptAt: [-24, '10:31:45'] },
    moves: ['progress', 'work_completed'],
    stages: [{ createdAt: [-18, '16:20:11'], workLog: '320 亩', amount: 96_000, answer: 'paid' }],
  },
  {
    createdAt: [-16, '14:05:33'],
    itemName: '光伏板清洗',
    quantities: [600, 1],
    site: '上派镇',
    days: [-13],
    conditions: [0, 0, 0],
    remark: '仓库屋顶的光伏板，积灰比较厚，旁边有自来水。',
    amount: 150_000,
    moves: ['cancelled'],
  },
  {
    createdAt: [-12, '18:47:52'],
    itemName: '水稻飞防',
    quantities: [60, 1],
    site: '岗集镇',
    days: [-11],
    conditions: [0, 0, 0],
    remark: '明天下午就要下雨，希望上午能打完。',
    amount: 24_000,
    moves: ['timeout'],
  },
  {
    createdAt: [-9, '08:26:14'],
    itemName: '水稻飞防',
    quantities: [172, 2],
    site: '岗集镇',
    days: [-6, -5],
    conditions: [1, 1, 0],
    remark: '两块田中间隔着水渠，渠边的十几亩是别人家的，请不要打到。',
    workSceneImages: ['services/rice-1.svg', 'services/rice-2.svg'],
    acceptance: { pilot: '云帆植保队', acceptAt: [-9, '08:40:59'] },
    moves: ['progress', 'work_completed'],
    stages: [
      {
        id: 99n,
        createdAt: [-6, '18:05:27'],
        workLog: '86 亩',
        amount: 68_800,
      },
      { createdAt: [-5, '11:32:40'], workLog: '60 亩', amount: 48_000, answer: 'paid' },
      {
        createdAt: [-5, '17:48:03'],
        deletedAt: [-5, '17:51:36'],
        workLog: '26 亩',
        amount: 208_000,
      },
      { createdAt: [-5, '17:52:20'], workLog: '26 亩', amount: 20_800 },
      { createdAt: [-4, '09:10:15'], workLog: '补喷 6 亩', amount: 4_800, answer: 'rejected' },
    ],
  },
  {
    createdAt: [-4, '20:18:46'],
    itemName: '播种施肥',
    quantities: [240, 480],
    site: '岗集镇',
    days: [-1, 1],
    conditions: [1, 1, 1],
    remark: '稻子收割前套播紫云英，草籽已经堆在晒谷场。晚上可以住农场的客房。',
    workSceneImages: ['services/rice-1.svg'],
    amount: 240_000,
    acceptance: { pilot: '巢湖飞防月娥', acceptAt: [-4, '20:55:09'] },
    moves: ['progress'],
    stages: [{ createdAt: [-1, '17:36:52'], workLog: '80 亩', amount: 80_000 }],
  },
  {
    createdAt: [-2, '17:22:31'],
    itemName: '建材吊运',
    quantities: [3, 15, 1],
    site: '上派镇',
    days: [2],
    conditions: [1, 0, 0],
    remark: '彩钢瓦和檩条吊上仓库屋顶，一共三吨左右。',
    amount: 78_000,
    acceptance: { pilot: '飞手陈默', acceptAt: [-2, '17:40:03'], isUnsigned: true },
    moves: [],
  },
  {
    createdAt: [-1, '19:36:20'],
    itemName: '水稻飞防',
    quantities: [120, 1],
    site: '岗集镇',
    days: [1],
    conditions: [1, 1, 0],
    remark: '东边那块地先打，水车我备好。',
    workSceneImages: ['services/rice-2.svg'],
    amount: 114_000,
    acceptance: { pilot: '飞手陈默', acceptAt: [-1, '19:52:07'] },
    moves: [],
  },
];
