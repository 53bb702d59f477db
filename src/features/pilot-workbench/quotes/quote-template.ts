/*
 * Prepares a fetched template for its two uses: as display texts for the card, and as route
 * parameters for the edit page. The parameters carry the raw values, with the ladder packed into
 * one JSON string.
 */
import { toIdString } from '@/core/http';
import type { ParamsOf } from '@/core/navigation/route-params';
import type { PilotQuote, QuoteLadderRow } from '@/services/api/pilot-quote';
import { formatCondition } from './format-condition';

/** A template as its card shows it. */
export type QuoteTemplateView = ReturnType<typeof mapToTemplate>;

export function mapToTemplate(quote: PilotQuote) {
  return {
    name: quote.templateName,
    condition: formatCondition(quote) || '暂无条件',
    ladder: formatLadder(quote.quoteRule),
    remark: quote.remark,
  };
}

/**
 * Missing numbers count as 0. A step from 0 to 100 with unit 吨 and price 12.5 gives "0-100 吨" and
 * "12.50 元/吨".
 */
export const formatLadder = (rows: QuoteLadderRow[]) =>
  rows.map(({ min = 0, max = 0, unit = '', price = 0 }) => ({
    range: `${min}-${max} ${unit}`,
    price: `${price.toFixed(2)} 元/${unit}`,
  }));

/** Hands the template to the page that changes it. */
export const toEditParams = (quote: PilotQuote): ParamsOf<'/profile/job-quote-edit'> => ({
  id: toIdString(quote.id),
  quoteType: quote.quoteType,
  templateName: quote.templateName,
  cropName: quote.cropName,
  heightDiffMin: quote.heightDiffMin,
  heightDiffMax: quote.heightDiffMax,
  distanceMin: quote.distanceMin,
  distanceMax: quote.distanceMax,
  remark: quote.remark,
  quoteRule: JSON.stringify(quote.quoteRule),
});
