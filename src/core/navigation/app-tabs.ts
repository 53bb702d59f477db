import type { AppRole } from '@/core/storage';

/** The tabs in the order of the bar, by the name of their route. */
export const APP_TABS = [
  { route: 'index', icon: 'home' },
  { route: 'circle', icon: 'circle' },
  { route: 'mall', icon: 'mall' },
  { route: 'message', icon: 'message' },
  { route: 'profile', icon: 'profile' },
] as const;

export type AppTab = (typeof APP_TABS)[number]['icon'];

const LABELS: Record<AppTab, string | Record<AppRole, string>> = {
  home: '首页',
  circle: { pilot: '飞手圈', user: '用户圈' },
  mall: '商城',
  message: '消息',
  profile: '我的',
};

export function getTabLabel(tab: AppTab, role: AppRole): string {
  const label = LABELS[tab];
  return typeof label === 'string' ? label : label[role];
}
