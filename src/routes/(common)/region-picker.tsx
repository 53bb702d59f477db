export { RegionPickerPage as default } from '@/features/profile/region-picker/region-picker-page';
