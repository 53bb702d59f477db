export { AccessoriesPage } from '@/features/mall/accessories/accessories-page';
export { BrandDetailPage } from '@/features/mall/brand/brand-detail-page';
export { MallFeedbackPage } from '@/features/mall/feedback/mall-feedback-page';
export { MallPage } from '@/features/mall/home/mall-page';
export { ProductDetailPage } from '@/features/mall/product-detail/product-detail-page';
export { ProductListPage } from '@/features/mall/product-list/product-list-page';
export { SecondHandPage } from '@/features/mall/second-hand/second-hand-page';
export { SparePartDetailPage } from '@/features/mall/spare-part-detail/spare-part-detail-page';
