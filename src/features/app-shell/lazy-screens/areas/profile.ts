export { AddressManageIndex } from '@/features/profile/address-book/address-manage-index';
export { ContentReportPage } from '@/features/profile/content-report/content-report-page';
export { FeedbackPage } from '@/features/profile/feedback/feedback-page';
export { PilotProfilePage } from '@/features/profile/profile-tab/pilot-profile-page';
export { UserProfilePage } from '@/features/profile/profile-tab/user-profile-page';
export { RealNameAuthPage } from '@/features/profile/real-name-auth/real-name-auth-page';
export { RegionPickerPage } from '@/features/profile/region-picker/region-picker-page';
export { SettingsPage } from '@/features/profile/settings/settings-page';
