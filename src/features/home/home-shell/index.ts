/** The pieces that both homes show. */
export { AnnouncementNotice } from '@/features/home/announcements/announcement-notice';
export { NoticeBar } from '@/features/home/announcements/notice-bar';
export { useAnnouncements } from '@/features/home/announcements/use-announcements';
export { CaacExamSection } from '@/features/home/caac-exam/caac-exam-section';
export { NewsListItem } from '@/features/home/news/news-list-item';
export { NewsSection } from '@/features/home/news/news-section';
export { BannerCarousel, BannerTagId, resolveHomeBannerTagId } from '@/ui/banner-carousel';
export { MainTabsRow } from './main-tabs-row';
