export { JobQuoteAddPage } from '@/features/pilot-workbench/quotes/job-quote-add-page';
export { JobQuoteEditPage } from '@/features/pilot-workbench/quotes/job-quote-edit-page';
export { JobQuotePage } from '@/features/pilot-workbench/quotes/job-quote-page';
