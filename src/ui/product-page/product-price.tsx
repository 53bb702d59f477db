/*
 * Shows a price that is already worded, in digits of equal width so that amounts line up.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

interface ProductPriceProps {
  /** Worded, as "¥7680". */
  price: string;
  /**
   * Comes after the price's own style, so its values win.
   */
  style?: StyleProp<TextStyle>;
}

export const ProductPrice = ({ price, style }: ProductPriceProps) => (
  <Text style={[styles.price, style]}>{price}</Text>
);

const styles = StyleSheet.create({
  price: {
    color: firstLevelTheme.danger,
    fontSize: 24,
    fontWeight: '700',
    lineHeight: 32,
    fontVariant: ['tabular-nums'],
  },
});
