/*
 * Draws a short text, such as an unread count, in a red pill.
 */
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { palette } from '@/ui/theme';

interface BadgeProps {
  value: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const Badge = memo(({ value, containerStyle, textStyle }: BadgeProps) => (
  <View style={[styles.pill, containerStyle]}>
    <Text style={[styles.text, textStyle]}>{value}</Text>
  </View>
));

/**
 * As minWidth equals the height and the radius is half of it, one digit sits in a circle. The
 * padding leaves 16 - 8 = 8 for the text, and a wider one such as "99+" stretches the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#FF3742',
  },
  text: { color: palette.white, fontSize: 11, fontWeight: '600', lineHeight: 16 },
});
