import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commerce } from '@/ui/commerce';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';

interface OrderSectionProps {
  title?: string;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of the cards of an order's page, below its title. */
export function OrderSection({ title, style, children }: OrderSectionProps) {
  return (
    <View style={styles.section}>
      {title && <Heading style={styles.title} title={title} />}
      <View style={[styles.card, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.xxs },
  // Nearer to its own card than to the one above.
  title: { ...pageText.label, marginTop: spacing.xxs, fontWeight: '600' },
  card: { padding: 14, borderRadius: radii.md, backgroundColor: commerce.cardBg },
});
