/*
 * Draws an order page as three layers, in the order of its children: the hero at the back, the
 * clear bar over it, then the body. Hero and bar are absolute and take no room, so the body is
 * placed by its margin alone, which equals the header's height.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { o } from '@/ui/order-tokens';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { firstLevelTheme } from '@/ui/theme';
import { OrderHeroBackground } from './order-hero-background';
import { useOrderPageInsets } from './order-page-insets';

interface OrderPageShellProps {
  title: string;
  children: ReactNode;
  backgroundColor?: string;
  bodyStyle?: StyleProp<ViewStyle>;
  heroVariant?: 'image' | 'solid';
  /** How far the hero goes on behind the body, whose upper corners are round. */
  heroOverlap?: number;
  showBack?: boolean;
}

export function OrderPageShell({
  title,
  children,
  backgroundColor = o.pageBg,
  bodyStyle,
  heroVariant = 'image',
  heroOverlap = 0,
  showBack = true,
}: OrderPageShellProps) {
  // With a header of 100 and a `heroOverlap` of 20, the hero is 120 high while the body still
  // starts at 100, so 20 of the hero show behind its round corners.
  const { top } = useOrderPageInsets();
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={[styles.hero, { height: top + heroOverlap }]}>
        {heroVariant === 'image' ? <OrderHeroBackground /> : null}
      </View>
      <ClearNavBar showBack={showBack} style={styles.bar} title={title} />
      <View style={[styles.body, { marginTop: top }, bodyStyle]}>{children}</View>
    </View>
  );
}

/**
 * `bodyStyle` comes after the margin in the body's list, so a `marginTop` given there replaces it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  hero: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    backgroundColor: firstLevelTheme.chrome,
    pointerEvents: 'none',
  },
  body: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
