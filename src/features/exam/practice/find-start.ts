import type { PracticePlan } from '@/services/api/caac';

/** The place at which a run begins: at the question that was asked for, else where the plan says. */
export function findStart({ ids, startIndex = 0 }: PracticePlan, questionId = ''): number {
  const asked = ids.indexOf(questionId);
  return asked < 0 ? Math.min(Math.max(startIndex, 0), ids.length - 1) : asked;
}
