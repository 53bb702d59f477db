import { fmtCount } from '@/ui/formats';

/** Whole ten thousands have no decimal. */
export const formatViewCount = (count: number): string =>
  count > 0 && count % 10_000 === 0 ? `${count / 10_000}万` : fmtCount(count);
