export { AccessoriesPage } from '@/features/mall/accessories/accessories-page';
export { MallFeedbackPage } from '@/features/mall/feedback/mall-feedback-page';
export { MallPage } from '@/features/mall/home/mall-page';
export { SecondHandPage } from '@/features/mall/second-hand/second-hand-page';
