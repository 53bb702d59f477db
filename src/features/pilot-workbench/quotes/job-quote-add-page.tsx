/*
 * Opens the quote form with no initial values, for the kind of work in the route.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { QuoteFormPage } from './quote-form-page';

export function JobQuoteAddPage() {
  const { quoteType } = useRouteParams<'/profile/job-quote-add'>();
  return <QuoteFormPage quoteType={quoteType} title="新增报价模板" />;
}
