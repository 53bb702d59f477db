import type { StoreItemType } from '@/services/api/store';

/** What the page calls each kind of goods. */
export const ITEM_KINDS: Record<StoreItemType, string> = {
  agricultural: '农资服务',
  repair: '维修服务',
  school: '飞校课程',
};
