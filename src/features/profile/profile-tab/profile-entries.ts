/*
 * Lists what the profile grids offer, in the order shown. The pilot's lists are built from the
 * user's, so an entry added to a user list appears in both.
 */
import Award from 'lucide-react-native/icons/award';
import Car from 'lucide-react-native/icons/car';
import Headset from 'lucide-react-native/icons/headset';
import IdCard from 'lucide-react-native/icons/id-card';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import Plane from 'lucide-react-native/icons/plane';
import QrCode from 'lucide-react-native/icons/qr-code';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Tag from 'lucide-react-native/icons/tag';
import Wallet from 'lucide-react-native/icons/wallet';
import type { IconProps } from '@/ui/icon';
import type { Picture } from '@/ui/images/group';
import type { ProfileKey } from './profile-nav';

export interface ProfileEntry {
  /**
   * Names the page to open and serves as the React key in the grid, so it may occur only once in a
   * list.
   */
  key: ProfileKey;
  icon: IconProps['icon'] | Picture;
  /** Takes the place of the page's own. */
  title?: string;
}

export const USER_MAIN_ENTRIES: ProfileEntry[] = [
  { key: 'myAccount', icon: Wallet },
  { key: 'myOrders', icon: ReceiptText },
  { key: 'realNameAuth', icon: ShieldCheck },
];

/**
 * Four entries, which fill one row of the pilot's grid.
 */
export const PILOT_MAIN_ENTRIES: ProfileEntry[] = [
  ...USER_MAIN_ENTRIES,
  { key: 'flyerCert', icon: Plane },
];

export const USER_SERVICE_ITEMS: ProfileEntry[] = [
  { key: 'addressManage', icon: MapPin },
  { key: 'stickerAd', icon: Car },
  { key: 'onlineService', icon: Headset },
  { key: 'feedback', icon: MessageCircleMore },
];

/**
 * One entry before the user's four and three after them make eight, two full rows of four. Another
 * user entry would start a third.
 */
export const PILOT_SERVICE_ITEMS: ProfileEntry[] = [
  { key: 'myOrderCode', icon: QrCode },
  ...USER_SERVICE_ITEMS,
  { key: 'jobQuote', icon: Tag },
  { key: 'homepageMaintain', icon: IdCard },
  { key: 'creatorIncentive', icon: Award },
];
