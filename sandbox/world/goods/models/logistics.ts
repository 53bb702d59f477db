/*
 * Produces the models of delivery drones from CARRIERS while loading. Battery and hybrid machines
 * share one table and one describe; the optional last entry of a row's figures tells them apart,
 * and modelsOf merges what describe returns with the row's common columns.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * hybrid comes last so that battery rows can leave it out. The others are plain numbers whose
 * order must match the rows and describe.
 */
type Carrier = [
  payloadKg: number,
  rangeKm: number,
  boxL: number,
  batteryAh: number,
  weightKg: number,
  hybrid?: 'hybrid',
];

// biome-ignore format: one model a line.
const CARRIERS: ModelRow<Carrier>[] = [
  ['驿雁', '加急 10', 52800, 4, 6, 'sturdy', 'white', 'red', [10, 18, 40, 28, 16], '汤不洒，药不摇', '货箱装在减震架上，路上的温度和晃动都有记录。'],
  ['驿雁', '八百里 50', '面议', 1, '4×2', 'sturdy', 'red', 'white', [50, 120, 180, 12, 78, 'hybrid'], '县城之间当天往返', '油电混动，逆风也有一百公里，适合送件和血样。'],
  ['驿雁', '加急 5', 28800, 6, 4, 'ring', 'white', 'orange', [5, 12, 20, 18, 8.5], '落在窗台大的地方', '认得地上的二维码，停得准到一个巴掌。'],
  ['31度', '早班 15', 48600, 3, 4, 'sturdy', 'graphite', 'white', [15, 15, 60, 30, 19], '菜从地里直接到店', '六十升保温箱，早上五点的菜六点就上架。'],
  ['驿雁', '加急 20', 69800, 2, 6, 'sturdy', 'red', 'yellow', [20, 20, 80, 38, 24], '到了自己卸货', '箱底会开，悬着放下去，不用人接。'],
  ['驿雁', '八百里 30', 168000, 0, 8, 'sturdy', 'red', 'silver', [30, 90, 120, 10, 56, 'hybrid'], '下雪天也送得到', '桨叶和机臂带除冰，山里封路的时候最用得上。'],
];

export const LOGISTICS = modelsOf(
  {
    type: '物流无人机',
    // A missing hybrid is undefined, so ?? falls back to 'battery' and the label reads 电池. For 八百里
    // 50 the entry 'hybrid' becomes the energyMode itself, and the label reads 油电混动.
    describe: ([payloadKg, rangeKm, boxL, batteryAh, weightKg, hybrid]) => ({
      scenarios: ['logistics'],
      load: 'box',
      figures: {
        energyMode: hybrid ?? 'battery',
        payloadWeight: payloadKg,
        batteryCapacity: batteryAh,
      },
      points: [
        [`送 ${rangeKm} 公里`, `装满 ${payloadKg} 公斤也能到，回程的余量已经留好。`],
        [`${boxL} 升货箱`, '拆下来就能洗，锁扣两道，半路不会开。'],
        ['航线一起帮您办', '起降点怎么选、空域怎么报，店里有人陪着跑。'],
      ],
      parameters: [
        ['最大载重', `${payloadKg} 公斤`],
        ['满载航程', `${rangeKm} 公里`],
        ['货箱容积', `${boxL} 升`],
        ['动力方式', hybrid ? '油电混动' : '电池'],
        ['电池容量', `${batteryAh} 安时`],
        ['机身重量', `${weightKg} 公斤`],
        ['抗风能力', '6 级'],
        ['防护等级', 'IP55'],
      ],
    }),
  },
  CARRIERS,
);
