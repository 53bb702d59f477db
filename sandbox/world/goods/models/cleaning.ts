import { type ModelRow, modelsOf } from './model';

type Cleaner = [heightM: number, waterL: number, payloadKg: number, weightKg: number];

// biome-ignore format: one model a line.
const CLEANERS: ModelRow<Cleaner>[] = [
  ['涤云', 'D60', 58800, 2, 4, 'sturdy', 'white', 'blue', [60, 12, 25, 24], '离墙一米五自动停住', '前面有雷达量着距离，阵风来了也碰不到玻璃。'],
];

export const CLEANING_MODELS = modelsOf(CLEANERS, ([heightM, waterL, payloadKg, weightKg]) => ({
  what: `清洗无人机 ${heightM} 米`,
  scenarios: ['cleaning'],
  load: 'hose',
  figures: { energyMode: 'tethered', payloadWeight: payloadKg },
  points: [
    [`洗到 ${heightM} 米高`, `大约 ${Math.round(heightM / 3.3)} 层楼，水管和电线从地面跟上去。`],
    ['不用换电池', '地面供电，开工以后能一直洗到收工。'],
  ],
  parameters: [
    ['作业高度', `${heightM} m`],
    ['出水量', `${waterL} L/min`],
    ['最大载重', `${payloadKg} kg`],
    ['供电方式', '地面系留供电'],
    ['机身重量', `${weightKg} kg`],
  ],
}));
