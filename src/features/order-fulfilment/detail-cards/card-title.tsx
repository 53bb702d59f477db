/*
 * Draws a card's title with the heading role, so that a screen reader can announce it as a
 * heading.
 */
import { StyleSheet, Text } from 'react-native';
import { o } from '@/ui/order-tokens';
import { typography } from '@/ui/theme';

export function CardTitle({ text }: { text: string }) {
  return (
    <Text role="heading" style={styles.title}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { color: o.text, fontSize: typography.title, lineHeight: 24, fontWeight: '600' },
});
