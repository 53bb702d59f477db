import type { Price } from './models/model';

/** One that has worked before. */
export type UsedRow = readonly [
  model: string,
  year: number,
  hours: number,
  cycles: number,
  price: Price,
  /** How it looks. */
  state: keyof typeof WEAR,
  history: string,
  repairs: string,
];

export const WEAR = { 九五新: 1, 九成新: 1, 八成新: 2, 七成新: 3 } as const;

/** By the shop that sells them. */
// biome-ignore format: one machine a line.
export const USED_MACHINES: Record<string, UsedRow[]> = {
  云翼无人机维修站: [
    ['H40', 2025, 186, 140, 21800, '九成新', '肥西一位种粮大户的备用机，打过一季水稻，一季小麦。', '没有大修过，入秋前换了两个喷头和全部药管。'],
    ['CH-50', 2024, 402, 310, 18600, '八成新', '飞防队的主力机，两季下来每天都出工。', '换过右后电机和一根机臂，换下来的旧件还在店里，可以看。'],
  ],
  皖中飞防装备行: [
    ['G16', 2023, 265, 280, '面议', '七成新', '果园里用了三年，主人换了大药箱的，拿它抵了一部分钱。', '水泵去年换新，脚架碰弯过，已经校直。'],
  ],
  拓岭重载无人机专营店: [
    ['X50', 2025, 95, 88, 33500, '九五新', '做演示用的，多数时候吊的是沙袋。', '没有修过，吊索按规定换新。'],
  ],
};
