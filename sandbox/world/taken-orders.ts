import type { FirstOrder, FirstStage, Moment } from './first-orders';
import type { OrderStatus } from './order-status';
import type { Nickname } from './people';

type BillRow = [
  createdAt: Moment,
  workLog: string,
  yuan: number,
  /** "abandoned" by the pilot; the others are the user's. */
  answer?: 'confirmed' | 'rejected' | 'paid' | 'abandoned',
];

type Row = [
  createdAt: Moment,
  /** On the same day. */
  acceptedAt: string,
  customer: Nickname,
  itemName: string,
  quantities: number[],
  /** From today. */
  day: number,
  steps: OrderStatus[],
  remark: string,
  bills?: BillRow[],
];

const ENDED: OrderStatus[] = ['progress', 'work_completed'];

// biome-ignore format: one order a line, and one bill.
const ROWS: Row[] = [
  [[-83, '09:12:30'], '09:40:11', '禾丰农场老许', '水稻飞防', [300, 2], -81, ENDED, '防二化螟的药已经买好。', [
    [[-80, '18:20:05'], '300 亩', 2250, 'paid'],
  ]],
  [[-79, '19:25:44'], '20:03:27', '青禾合作社小孟', '水稻飞防', [90, 1], -77, ENDED, '', [
    [[-77, '11:05:18'], '90 亩', 855, 'paid'],
  ]],
  [[-76, '08:02:13'], '08:15:40', '禾丰农场老许', '建材吊运', [6, 25, 1], -74, ENDED, '水塔的砖和水泥。', [
    [[-74, '16:48:32'], '6 吨', 1260, 'paid'],
  ]],
  [[-73, '17:36:09'], '18:20:54', '郭梅的稻虾田', '播种施肥', [180, 1600], -70, ENDED, '分蘖肥，请避开虾沟。', [
    [[-70, '15:10:47'], '180 亩', 1980, 'paid'],
  ]],
  [[-58, '12:14:26'], '12:31:02', '禾丰农场老许', '水稻飞防', [190, 2], -56, ENDED, '', [
    [[-56, '18:01:39'], '100 亩', 950, 'paid'],
    [[-55, '10:22:15'], '90 亩', 8550, 'abandoned'],
    [[-55, '10:25:48'], '90 亩', 855, 'paid'],
  ]],
  [[-41, '20:45:58'], '21:07:33', '宁姐的茶山', '山地果蔬吊运', [3, 160], -38, ENDED, '', [
    [[-38, '17:30:20'], '3 吨', 630, 'paid'],
  ]],
  [[-33, '07:19:42'], '07:58:16', '青禾合作社小孟', '水稻飞防', [140, 1], -31, ['cancelled'], '下雨改期的话提前说一声。'],
  [[-20, '16:55:07'], '17:12:49', '郭梅的稻虾田', '水稻飞防', [130, 2], -18, ENDED, '', [
    [[-18, '18:40:11'], '70 亩', 665, 'paid'],
    [[-17, '12:08:36'], '60 亩', 570, 'confirmed'],
  ]],
  [[-8, '09:31:25'], '09:44:58', '禾丰农场老许', '果园精细喷洒', [150, 3, 4], -5, ['progress'], '从东头的桃园开始，地头有三相电。', [
    [[-5, '18:12:04'], '40 亩', 1120, 'paid'],
    [[-4, '18:26:51'], '38 亩', 1064, 'confirmed'],
    [[-3, '17:59:13'], '35 亩', 9800, 'abandoned'],
    [[-3, '18:02:40'], '35 亩', 1080, 'rejected'],
    [[-2, '18:15:22'], '30 亩', 840],
    [[-1, '17:47:09'], '7 亩，补喷 5 亩', 196],
  ]],
  [[-8, '19:08:17'], '19:33:41', '宁姐的茶山', '建材吊运', [5, 190, 2], -6, ['progress'], '装卸我这边安排两个人。', [
    [[-6, '16:20:58'], '2 吨', 420],
  ]],
  [[-7, '13:20:30'], '13:46:12', '青禾合作社小孟', '播种施肥', [200, 1000], -1, ['progress'], '晚稻补一遍粒肥，肥料放在育秧棚里。'],
  [[-3, '11:42:36'], '12:05:20', '郭梅的稻虾田', '水稻飞防', [160, 1], 1, [], ''],
];

/** What the ready pilot has taken from several customers. */
export const TAKEN_ORDERS: FirstOrder[] = ROWS.map(
  ([createdAt, time, customer, itemName, quantities, day, moves, remark, bills = []]) => ({
    ...{ createdAt, customer, itemName, quantities, moves, remark },
    days: [day],
    conditions: [1, 0, 0],
    acceptance: { pilot: '飞手陈默', acceptAt: [createdAt[0], time] },
    stages: bills.map(toStage),
    // The latest one waits for its review.
    isEvaluated: createdAt[0] < -41,
  }),
);

function toStage([createdAt, workLog, yuan, answer]: BillRow): FirstStage {
  const stage = { createdAt, workLog, amount: yuan * 100 };
  return answer === 'abandoned' ? { ...stage, deletedAt: createdAt } : { ...stage, answer };
}
