/*
 * Fills the quote form from the route's parameters, so that it needs no load: the bounds become
 * numbers and the ladder is read from its JSON text.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { jsonListOf } from '@/services/api/fields';
import { toQuoteLadderRow } from '@/services/api/pilot-quote';
import { parseNum } from './parse-num';
import { QuoteFormPage } from './quote-form-page';

const toLadder = jsonListOf(toQuoteLadderRow);

export function JobQuoteEditPage() {
  // The id stays a text, since 1873922456132732833 would lose digits as a number. A bound that is
  // missing or unreadable, such as "x", becomes 0.
  const { id, quoteType, templateName, cropName, remark, quoteRule, ...ranges } =
    useRouteParams<'/profile/job-quote-edit'>();
  return (
    <QuoteFormPage
      id={id}
      initial={{
        templateName,
        cropName,
        remark,
        heightDiffMin: parseNum(ranges.heightDiffMin) ?? 0,
        heightDiffMax: parseNum(ranges.heightDiffMax) ?? 0,
        distanceMin: parseNum(ranges.distanceMin) ?? 0,
        distanceMax: parseNum(ranges.distanceMax) ?? 0,
        quoteRule: toLadder(quoteRule),
      }}
      quoteType={quoteType}
      title="编辑报价模板"
    />
  );
}
