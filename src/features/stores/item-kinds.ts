import Leaf from 'lucide-react-native/icons/leaf';
import School from 'lucide-react-native/icons/school';
import Wrench from 'lucide-react-native/icons/wrench';
import type { StoreItemType } from '@/services/api/store';

/** The kinds of goods that have their page at the shop. */
export const ITEM_KINDS = {
  agricultural: { name: '农资服务', icon: Leaf },
  repair: { name: '维修服务', icon: Wrench },
  school: { name: '飞校课程', icon: School },
} satisfies Record<StoreItemType, object>;

export const isStoreItemType = (type = ''): type is StoreItemType =>
  Object.hasOwn(ITEM_KINDS, type);
