/*
 * Holds the circle's colours, sizes, text styles, fixed texts and tab lists in one place. Colours
 * are named by their use and taken from the app theme, so two names may share one value and still
 * be changed apart. The key types are derived from the tab lists, which makes the lists the single
 * source for both.
 */
import { StyleSheet } from 'react-native';
import type { AppRole } from '@/core/storage';
import { firstLevelTheme } from '@/ui/theme';

/** What the colours mean in the circle. */
export const c = {
  /** The dark ground behind the banner. */
  shell: firstLevelTheme.chrome,
  shellBorder: firstLevelTheme.chromeBorder,
  bg: firstLevelTheme.content,
  card: firstLevelTheme.surface,
  sectionCard: firstLevelTheme.surface,
  cardMuted: firstLevelTheme.surfaceRaised,
  /** Where a picture is still to come. */
  placeholder: firstLevelTheme.surfaceMuted,
  divider: firstLevelTheme.border,
  border: firstLevelTheme.border,
  text: firstLevelTheme.text,
  textSec: firstLevelTheme.textSecondary,
  link: firstLevelTheme.textSecondary,
  textInverse: firstLevelTheme.chromeText,
  textInverseMuted: firstLevelTheme.chromeTextSecondary,
  orange: firstLevelTheme.accent,
  price: firstLevelTheme.accent,
} as const;

/**
 * Plain numbers rather than styles, so that they can serve in calculations and as default values
 * too, as `sectionGap` does in `CircleSection`.
 */
export const circleLayout = {
  pagePadding: 16,
  whitePanelRadius: firstLevelTheme.contentRadius,
  bannerToPanelGap: 16,
  sectionGap: 12,
  rankingSectionGap: 20,
  sectionHeaderMb: 14,
  /** Between the columns, and between the cards of one. */
  feedColumnGap: 10,
  feedCardRadius: 8,
  podiumAvatar: 40,
  podiumCylinderW: 74,
  podiumFirstH: 72,
  podiumSecondH: 56,
  podiumThirdH: 56,
} as const;

/**
 * `tabActive` and `tabInactive` share font size and line height and differ only in weight, so
 * choosing a tab doesn't change the height of its text.
 */
export const circleTypography = StyleSheet.create({
  sectionTitle: { fontSize: 16, fontWeight: '700', lineHeight: 22 },
  link: { fontSize: 13, lineHeight: 18 },
  body: { fontSize: 13, lineHeight: 18 },
  tabActive: { fontSize: 15, fontWeight: '600', lineHeight: 21 },
  tabInactive: { fontSize: 15, fontWeight: '400', lineHeight: 21 },
  podiumAmount: { fontSize: 14, fontWeight: '700', lineHeight: 18 },
  podiumName: { fontSize: 12, lineHeight: 17 },
});

export const CIRCLE_COPY = {
  orderRankingTitleUser: '用户作业订单排行榜',
  orderRankingTitlePilot: '飞手作业订单排行榜',
  viewMore: '查看更多',
} as const;

/**
 * Any role other than `pilot` gets the user's title, a role added later included.
 */
export const getOrderRankingTitle = (role: AppRole): string =>
  role === 'pilot' ? CIRCLE_COPY.orderRankingTitlePilot : CIRCLE_COPY.orderRankingTitleUser;

/**
 * `as const` keeps the keys as literals; without it `FeedTab` would widen to `string`.
 */
export const FEED_TABS = [
  { key: 'recommend', label: '推荐' },
  { key: 'local', label: '同城' },
] as const;

export type FeedTab = (typeof FEED_TABS)[number]['key'];

export const NEARBY_TABS = [
  { key: 'store', label: '农资店' },
  { key: 'school', label: '飞校' },
  { key: 'repair', label: '维修点' },
] as const;

/**
 * Comes to `'store' | 'school' | 'repair'`. `NEARBY_KINDS` has to cover this type, so a tab added
 * above doesn't compile until it has an entry there.
 */
export type NearbyKind = (typeof NEARBY_TABS)[number]['key'];
