/*
 * Turns a table of cleaning drones into models for the shop. Each row ends its figures with a
 * short tuple, and `describe` makes from it the uses, the figures to choose by, the selling points
 * and the parameters. Whether a machine flies on a battery or on power from the ground follows
 * from the last figure alone.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * All are plain numbers, so two that change places still compile and only show up as wrong texts.
 * Leave out the last one for a tethered machine.
 */
type Cleaner = [
  heightM: number,
  waterL: number,
  pressureMpa: number,
  payloadKg: number,
  weightKg: number,
  batteryAh?: number,
];

// biome-ignore format: one model a line.
const CLEANERS: ModelRow<Cleaner>[] = [
  ['涤云', '晴窗 60', 58800, 3, 4, 'sturdy', 'white', 'blue', [60, 12, 8, 25, 24], '离墙一米五自己停住', '前面有雷达量着距离，阵风来了也碰不到玻璃。'],
  ['润檐', '瓦当 30', 32800, 4, 4, 'sturdy', 'slate', 'white', [30, 9, 4, 16, 18, 22], '老瓦也敢洗', '水压从一兆帕起调，青苔下来，瓦不动。'],
  ['涤云', '晴窗 100', 86800, 2, 6, 'sturdy', 'white', 'teal', [100, 14, 12, 35, 33], '三十层也洗得到', '水管分段减重，飞得越高，机器越不累。'],
  ['润檐', '飞檐 80', 69800, 2, 6, 'sturdy', 'slate', 'orange', [80, 12, 9, 30, 29], '清洗剂和清水一管走', '在遥控器上切换，不用落地换桶。'],
  ['涤云', '晴窗 40', '39800起', 5, 4, 'ring', 'white', 'yellow', [40, 10, 6, 18, 19, 24], '光伏板一排一排走', '沿着组件的边自己飞，一小时洗八百块。'],
  ['润檐', '瓦当 50', 46800, 0, 4, 'sturdy', 'slate', 'yellow', [50, 10, 6, 20, 22, 28], '喷杆能转一百八十度', '屋檐底下和窗台背面也冲得到。'],
  ['涤云', '晴窗 150', '面议', 1, 8, 'sturdy', 'white', 'red', [150, 16, 16, 45, 44], '超高层专用', '配地面卷盘和两名技师的三天培训。'],
  ['润檐', '飞檐 120', 96000, 1, 8, 'sturdy', 'slate', 'teal', [120, 15, 13, 40, 38], '断水断电会慢慢降', '机上留着一块应急电池，够它稳稳落地。'],
];

export const CLEANING = modelsOf(
  {
    type: '清洗无人机',
    // 晴窗 60 has no sixth figure: it is tethered, and 60 / 3.3 rounds to 18 floors. 瓦当 30 ends in
    // 22, so it gets a battery of 22 Ah and 9 floors.
    describe: ([heightM, waterL, pressureMpa, payloadKg, weightKg, batteryAh]) => ({
      scenarios: ['cleaning'],
      load: 'lance',
      figures: {
        energyMode: batteryAh ? 'battery' : 'tethered',
        payloadWeight: payloadKg,
        batteryCapacity: batteryAh,
      },
      points: [
        [`洗到 ${heightM} 米高`, `大约 ${Math.round(heightM / 3.3)} 层楼，水管从地面跟上去。`],
        batteryAh
          ? ['电池十八分钟一换', '不用拉电线，院子里的小活儿到了就能开工。']
          : ['不用换电池', '地面供电，开工以后能一直洗到收工。'],
        ['带张照片来', '把墙面拍给店里看，用什么药、多大压力，先替您试一块。'],
      ],
      parameters: [
        ['作业高度', `${heightM} 米`],
        ['出水量', `${waterL} 升/分钟`],
        ['最高水压', `${pressureMpa} 兆帕`],
        ['最大载重', `${payloadKg} 公斤`],
        ['供电方式', batteryAh ? `电池，${batteryAh} 安时` : '地面系留供电'],
        ['机身重量', `${weightKg} 公斤`],
        ['抗风能力', '5 级'],
        ['防护等级', 'IP56'],
      ],
    }),
  },
  CLEANERS,
);
