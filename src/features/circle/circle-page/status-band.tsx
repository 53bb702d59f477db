import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleTextTabs } from '@/features/circle/look/circle-text-tabs';
import { c, circleLayout, FEED_TABS, type FeedTab } from '@/features/circle/look/circle-tokens';
import { type MotionValue, MotionView, useMotionStyle } from '@/platform/motion';

interface StatusBandProps {
  /** How far the page is scrolled. */
  offset: MotionValue<number>;
  isPinned: boolean;
  activeTab: FeedTab;
  onTabChange: (tab: FeedTab) => void;
}

/** The page is fully covered after that way at the latest. */
const MIN_FADE_DISTANCE = 24;
export const PINNED_TABS_HEIGHT = 52;

/** Keeps what scrolls below the system's status bar out of it, and holds the tabs while they are pinned. */
export function StatusBand({ offset, isPinned, activeTab, onTabChange }: StatusBandProps) {
  const { top } = useSafeAreaInsets();
  const fade = useMotionStyle(() => {
    'worklet';
    return { opacity: Math.min(1, offset.value / Math.max(top, MIN_FADE_DISTANCE)) };
  });
  if (!isPinned)
    return <MotionView motion={fade} style={[styles.band, styles.bare, { height: top }]} />;
  return (
    <View
      style={[styles.band, styles.pinned, { paddingTop: top, minHeight: top + PINNED_TABS_HEIGHT }]}
    >
      <CircleTextTabs activeKey={activeTab} onChange={onTabChange} onDark tabs={FEED_TABS} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: c.shell },
  bare: { pointerEvents: 'none' },
  pinned: {
    justifyContent: 'center',
    paddingHorizontal: circleLayout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: c.shellBorder,
  },
});
