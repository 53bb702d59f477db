import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { o } from '@/ui/order-tokens';

interface FooterFrameProps {
  /** The safe area below the bar. */
  bottomInset: number;
  children: ReactNode;
}

/** A row of buttons over the lower edge of an order's page. */
export const FooterFrame = ({ bottomInset, children }: FooterFrameProps) => (
  <View style={[styles.bar, { paddingBottom: Math.max(bottomInset, LEAST_BOTTOM) }]}>
    {children}
  </View>
);

const LEAST_BOTTOM = 8;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: o.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: o.border,
    backgroundColor: o.cardBg,
  },
});
