/*
 * Wraps its children in a padded, rounded card; `style` comes last, so a caller can override the
 * card's own padding, corners or ground.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { o } from './order-tokens';
import { layout } from './theme';

interface SectionCardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function SectionCard({ children, style }: SectionCardProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { padding: layout.cardPadding, borderRadius: o.cardRadius, backgroundColor: o.cardBg },
});
