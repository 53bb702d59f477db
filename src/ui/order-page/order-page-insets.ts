import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { o } from '@/ui/order-tokens';
import { heroFrame } from '@/ui/page-frame/hero-frame';
import { layout } from '@/ui/theme';

/** The status bar's area and one bar row. */
export function getOrderHeaderHeight(topInset: number): number {
  return topInset + layout.headerHeight;
}

export function getOrderHeroHeight(topInset: number): number {
  return Math.max(
    (o.designContentTop * heroFrame.width) / o.designWidth,
    0.18 * heroFrame.height,
    getOrderHeaderHeight(topInset) + 12,
  );
}

export function getOrderContentTopGap(topInset: number): number {
  return Math.max(0, getOrderHeroHeight(topInset) - getOrderHeaderHeight(topInset));
}

/** Where the scroll content of an order page starts, and the space to leave at its end. */
export function useOrderPageInsets(extraBottom = 0) {
  const insets = useSafeAreaInsets();
  return {
    top: getOrderHeaderHeight(insets.top),
    bottom: insets.bottom + extraBottom,
    safeBottom: insets.bottom,
  };
}
