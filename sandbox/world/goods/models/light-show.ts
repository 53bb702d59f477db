/*
 * Makes the models of show drones from LIGHTS as the module loads. describe receives the nested
 * figures of a row from modelsOf and returns texts, scenario and load; modelsOf adds the type, the
 * look and the row's own selling point, which comes first.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * Unpacked by position in describe. The weight is in grams here, where the other trades count in
 * kilograms: 620 is shown as 620 克.
 */
type Light = [
  flightMin: number,
  lumens: number,
  perCase: number,
  batteryAh: number,
  weightG: number,
];

// biome-ignore format: one model a line.
const LIGHTS: ModelRow<Light>[] = [
  ['岸翎', '灯河 2', '2680起', 600, 4, 'ring', 'white', 'navy', [26, 900, 20, 5, 620], '散场自己回箱', '按编号落回各自的格子，一百架十分钟收完。'],
  ['萤阵', '流萤 1', '1999起', 240, 4, 'ring', 'silver', 'lime', [18, 500, 12, 3, 380], '操场上就能演', '校庆、婚礼和村晚用的小编队，五十架起租也行。'],
  ['岸翎', '灯河 3', 3980, 300, 4, 'ring', 'white', 'yellow', [30, 1600, 16, 6, 780], '三公里外还很亮', '江边和体育场的大场面用它，小雨不停演。'],
  ['萤阵', '流萤 2', 2480, 0, 4, 'ring', 'silver', 'blue', [22, 700, 12, 4, 450], '画一笔就会排队形', '在平板上画图案，软件自己算好谁飞到哪里。'],
  ['岸翎', '灯河 烟花版', '面议', 80, 4, 'ring', 'graphite', 'red', [20, 1200, 10, 6, 950], '带冷焰火', '温度低、不落火星，燃放手续由我们一起办。'],
];

export const LIGHT_SHOW = modelsOf(
  {
    type: '表演无人机',
    // No payloadWeight is among the figures, since these carry lights and no cargo; the row has no
    // such number either.
    describe: ([flightMin, lumens, perCase, batteryAh, weightG]) => ({
      scenarios: ['light_show'],
      load: 'lights',
      figures: { energyMode: 'battery', batteryCapacity: batteryAh },
      points: [
        [`一场 ${flightMin} 分钟`, '升空、变阵和返航都算在里面。'],
        [`${perCase} 架一箱`, '箱子就是充电柜，拉到现场插上电就行。'],
        ['图案和音乐有人帮', '买满一百架，送三套现成的节目和一次现场陪演。'],
      ],
      parameters: [
        ['最长航时', `${flightMin} 分钟`],
        ['灯光亮度', `${lumens} 流明`],
        ['每箱数量', `${perCase} 架`],
        ['电池容量', `${batteryAh} 安时`],
        ['机身重量', `${weightG} 克`],
        ['定位精度', '2 厘米'],
        ['抗风能力', '5 级'],
      ],
    }),
  },
  LIGHTS,
);
