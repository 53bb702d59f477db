export { type BannerItem, BannerTagId } from '@/services/api/ad-banner';
export { BannerCarousel } from './banner-carousel';
export { resolveHomeBannerTagId } from './banner-positions';
