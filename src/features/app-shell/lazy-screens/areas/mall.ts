export { AccessoriesPage } from '@/features/mall/accessories/accessories-page';
export { SecondHandPage } from '@/features/mall/second-hand/second-hand-page';
