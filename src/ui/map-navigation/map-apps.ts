/*
 * Lists the map apps with their labels, colours and icons, and picks those to offer.
 */
import Apple from 'lucide-react-native/icons/apple';
import Compass from 'lucide-react-native/icons/compass';
import FoldedMap from 'lucide-react-native/icons/map';
import Navigation from 'lucide-react-native/icons/navigation';

/** In the order in which they are offered. */
export const MAP_APP_OPTIONS = [
  { key: 'apple', label: '苹果地图', color: '#000000', icon: Apple, iosOnly: true },
  { key: 'amap', label: '高德地图', color: '#0091FF', icon: Navigation, iosOnly: false },
  { key: 'baidu', label: '百度地图', color: '#3385FF', icon: FoldedMap, iosOnly: false },
  { key: 'tencent', label: '腾讯地图', color: '#4CAF50', icon: Compass, iosOnly: false },
] as const;

/**
 * Derived from the list, so a new entry widens this type by itself.
 */
export type MapAppKey = (typeof MAP_APP_OPTIONS)[number]['key'];

/**
 * Drops entries marked `iosOnly`, which leaves `amap`, `baidu` and `tencent` in that order.
 */
export function getMapOptions() {
  return MAP_APP_OPTIONS.filter((option) => !option.iosOnly);
}
