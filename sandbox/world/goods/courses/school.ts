import type { Lesson } from '../looks';
import type { GoodsRow } from '../spare-parts';

export interface CourseRow {
  /** The stock is the free places. */
  goods: GoodsRow<Lesson>;
  /** Each "when：what". */
  plan: string[];
  /** What the fee covers, and what it doesn't. */
  fee: string;
  extra: string;
  /** Names a clip in `world/goods/clips`. */
  video?: string;
}

export interface School {
  /** How it takes its vouchers, and when it gives the money back. */
  rules: readonly [usage: string, refund: string];
  courses: CourseRow[];
}
