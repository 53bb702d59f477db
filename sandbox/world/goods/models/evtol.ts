/*
 * Turns a table of crewed and cargo aircraft into catalogue models while the module loads. Each
 * row in CRAFTS carries the columns shared by all trades plus a nested tuple of its own figures;
 * modelsOf passes that tuple to describe, then joins the resulting texts and figures with the
 * row's brand, price, look and title.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * Matched by position: rows and the destructuring in describe must keep this order. All are
 * numbers, so two swapped figures would still compile.
 */
type Craft = [
  seats: number,
  payloadKg: number,
  rangeKm: number,
  speedKmh: number,
  weightKg: number,
];

// biome-ignore format: one model a line.
const CRAFTS: ModelRow<Craft>[] = [
  ['穹渡', '一苇 2', '196万起', 1, '6×2', 'ring', 'white', 'blue', [2, 200, 40, 90, 520], '两个人看湖看山', '景区固定航线用，乘客不用会开，地面有人看着。'],
  ['穹渡', '一苇 1', '128万起', 2, '4×2', 'ring', 'white', 'slate', [1, 110, 30, 80, 340], '一个人的通勤', '先在模拟舱里坐二十个小时，再到空地上飞第一次。'],
  ['穹渡', '长渡 4', '面议', 0, 8, 'sturdy', 'navy', 'silver', [4, 400, 90, 130, 1600], '合肥到巢湖半小时', '接受意向预订，交付时间以取证进度为准。'],
  ['穹渡', '长渡 货运版', '面议', 1, 8, 'sturdy', 'navy', 'orange', [0, 450, 100, 130, 1500], '一次拉走九百斤', '座椅全部拆掉，机舱拿来装货，海岛和山区用得上。'],
];

export const EVTOL = modelsOf(
  {
    type: '电动飞行器',
    // Zero seats means a freighter: [0, 450, …] also gets the 'logistics' scenario and 无，全部载货,
    // while [2, 200, …] shows 2 座.
    describe: ([seats, payloadKg, rangeKm, speedKmh, weightKg]) => ({
      scenarios: seats ? ['evtol'] : ['evtol', 'logistics'],
      load: 'cabin',
      figures: { energyMode: 'battery', payloadWeight: payloadKg },
      points: [
        [`航程 ${rangeKm} 公里`, `每小时飞 ${speedKmh} 公里，落地时还留着三成电。`],
        ['坏了也落得下来', '任意两个旋翼停转仍能平稳降落，另有整机降落伞。'],
        ['先来坐一坐', '滨湖的店里有一比一座舱，周末请提前一天预约。'],
      ],
      parameters: [
        ['座位', seats ? `${seats} 座` : '无，全部载货'],
        ['最大载重', `${payloadKg} 公斤`],
        ['最大航程', `${rangeKm} 公里`],
        ['巡航速度', `${speedKmh} 公里/小时`],
        ['动力方式', '电池'],
        ['机身重量', `${weightKg} 公斤`],
        ['充电时间', '60 分钟'],
      ],
    }),
  },
  CRAFTS,
);
