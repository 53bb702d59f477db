export { AddressManageIndex as default } from '@/features/profile/address-book/address-manage-index';
