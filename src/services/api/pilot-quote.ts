import { ApiError, isValidNumericId, pilotRequest, toIdString } from '@/core/http';
import { listOf, partial, recordOf, toNumber, toNumberOrText, toText } from './fields';

/** One step of a price ladder: what a unit costs within a range of quantities. */
export const toQuoteLadderRow = recordOf(
  partial({
    min: toNumber,
    max: toNumber,
    unit: toText,
    /** Yuan. */
    price: toNumber,
  }),
);

/** How a pilot charges for one kind of work, without the price ladder, which has several forms. */
export const QUOTE_CONDITIONS = partial({
  id: toNumberOrText,
  /** 1 spraying, 2 lifting, 3 cleaning. */
  quoteType: toNumber,
  templateName: toText,
  /** Crops of a spraying, materials of a cleaning. */
  cropName: toText,
  heightDiffMin: toNumber,
  heightDiffMax: toNumber,
  distanceMin: toNumber,
  distanceMax: toNumber,
  remark: toText,
});

const toPilotQuote = recordOf({ ...QUOTE_CONDITIONS, quoteRule: listOf(toQuoteLadderRow) });

const toQuoteList = recordOf({ list: listOf(toPilotQuote) });

export type QuoteLadderRow = ReturnType<typeof toQuoteLadderRow>;
/** A price template of a pilot. */
export type PilotQuote = ReturnType<typeof toPilotQuote>;

/** What is sent of a template. */
export interface PilotQuoteBody {
  quoteType: number;
  templateName: string;
  cropName?: string;
  heightDiffMin: number;
  heightDiffMax: number;
  distanceMin: number;
  distanceMax: number;
  /** JSON text of the price ladder. */
  quoteRule?: string;
  remark?: string;
}

export async function fetchPilotQuoteList(filter: { quoteType?: number } = {}) {
  const url = '/api/v1/user/pilotQuote/list';
  return toQuoteList(await pilotRequest(url, { method: 'POST', data: filter, showLoading: false }));
}

export async function createPilotQuote(quote: PilotQuoteBody): Promise<void> {
  await pilotRequest('/api/v1/user/pilotQuote/create', { method: 'POST', data: quote });
}

export async function updatePilotQuote(quote: PilotQuoteBody & { id: string }): Promise<void> {
  const { id, ...rest } = quote;
  await pilotRequest('/api/v1/user/pilotQuote/update', {
    method: 'POST',
    data: toJsonWithId(id, rest),
  });
}

export async function deletePilotQuote({ id }: { id: string }): Promise<void> {
  await pilotRequest('/api/v1/user/pilotQuote/delete', { method: 'POST', data: toJsonWithId(id) });
}

/** The server takes the id as a number, but a number of this language would round a long one. */
function toJsonWithId(id: string, rest: object = {}): string {
  if (!isValidNumericId(id)) throw new ApiError(0, '报价模板不存在');
  const members = JSON.stringify(rest).slice(1);
  return `{"id":${toIdString(id)}${members === '}' ? '' : ','}${members}`;
}
