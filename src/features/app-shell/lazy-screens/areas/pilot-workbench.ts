export { FlyerCertPage } from '@/features/pilot-workbench/flyer-cert/flyer-cert-page';
export { ProfileIntroPage } from '@/features/pilot-workbench/homepage/profile-intro-page';
export { PendingOrderDetailPage } from '@/features/pilot-workbench/open-order/pending-order-detail-page';
export { PendingOrderHallPage } from '@/features/pilot-workbench/order-hall/pending-order-hall-page';
export { JobQuoteAddPage } from '@/features/pilot-workbench/quotes/job-quote-add-page';
export { JobQuoteEditPage } from '@/features/pilot-workbench/quotes/job-quote-edit-page';
export { JobQuotePage } from '@/features/pilot-workbench/quotes/job-quote-page';
