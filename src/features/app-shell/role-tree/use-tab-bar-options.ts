import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { layout, lightTheme, spacing } from '@/ui/theme';

/** The router puts this much inside each item. */
const ITEM_PADDING = 5;

/** Measures and colours of the bar, which floats over the screens. */
export function useTabBarOptions() {
  const { bottom } = useSafeAreaInsets();
  return {
    tabBarActiveTintColor: lightTheme.text,
    tabBarInactiveTintColor: lightTheme.textTertiary,
    // The bar doesn't grow with its letters. The router itself holds these on iPhones only.
    tabBarAllowFontScaling: false,
    tabBarHideOnKeyboard: true,
    tabBarLabelPosition: 'below-icon' as const,
    tabBarStyle: [
      styles.bar,
      { height: layout.tabBarHeight + bottom, paddingBottom: Math.max(spacing.xs, bottom) },
    ],
    tabBarItemStyle: styles.item,
    tabBarIconStyle: styles.icon,
    tabBarLabelStyle: [
      styles.label,
      { marginBottom: (bottom > 0 ? 1 : spacing.xxs) - ITEM_PADDING },
    ],
  };
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    paddingHorizontal: spacing.xs,
    paddingTop: spacing.xxs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(28,29,32,0.06)',
    backgroundColor: 'transparent',
    elevation: 0,
    shadowOpacity: 0,
  },
  item: { minHeight: layout.minTouchTarget, marginHorizontal: 2 },
  icon: { width: 24, height: 24, marginTop: spacing.xxs - ITEM_PADDING, marginBottom: 2 },
  label: { fontSize: 11, fontWeight: '600', lineHeight: 14 },
});
