import { request } from '@/core/http';
import { listOf, optional, recordOf, toNumber, toText } from './fields';

/** How far somebody has come in a bank of questions, or in a topic of the bank "special". */
const toProgressItem = recordOf({
  /** "theory", "special" or "comprehensive". */
  bank: toText,
  /** Only topics have these two. */
  categoryId: optional(toText),
  categoryName: optional(toText),
  /** Different questions practised. */
  answered: toNumber,
  total: toNumber,
  /** Percent of the questions practised, and of these the percent that was right at the last try. */
  coverage: toNumber,
  accuracy: toNumber,
  /** Questions in the person's book of wrong ones; only banks have it. */
  wrongTotal: toNumber,
});

export type ProgressItem = ReturnType<typeof toProgressItem>;

const toCaacDashboard = recordOf({
  /** Of passing the theory exam. */
  estimate: recordOf({
    /** Percent; none before enough questions are practised. */
    probability: optional(toNumber),
    sampleSize: toNumber,
    minSample: toNumber,
    description: toText,
  }),
  banks: listOf(toProgressItem),
  categories: listOf(toProgressItem),
});

export type CaacDashboard = ReturnType<typeof toCaacDashboard>;

export async function fetchCaacDashboard(): Promise<CaacDashboard> {
  return toCaacDashboard(await send('dashboard'));
}

const send = (call: string, data: object = {}) =>
  request(`/api/v1/caac/${call}`, { method: 'POST', data, showLoading: false });
