export { AddressManageIndex } from '@/features/profile/address-book/address-manage-index';
export { RegionPickerPage } from '@/features/profile/region-picker/region-picker-page';
