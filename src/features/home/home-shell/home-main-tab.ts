/** What a home shows below its banners. */
export type HomeMainTab = 'discover' | 'caac' | 'news';
