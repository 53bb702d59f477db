/*
 * Holds one secondary text style with a fixed line height.
 */
import { StyleSheet } from 'react-native';
import { lightTheme, typography } from '@/ui/theme';

export const consentStyles = StyleSheet.create({
  text: { color: lightTheme.textSecondary, fontSize: typography.secondary, lineHeight: 22 },
});
