import { isFields } from '@/services/api/fields';
import { type QuoteLadderRow, toQuoteLadderRow } from '@/services/api/pilot-quote';

/** A step of a price ladder, which may come as its JSON text. */
export function parseRule(step: QuoteLadderRow | string): QuoteLadderRow | undefined {
  if (typeof step !== 'string') return step;
  try {
    const row = JSON.parse(step);
    return isFields(row) ? toQuoteLadderRow(row) : undefined;
  } catch {
    return undefined;
  }
}
