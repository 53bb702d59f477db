/*
 * Gives a dialog's message one centred look, built on the page's body text.
 */
import { StyleSheet } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export const dialogStyles = StyleSheet.create({
  text: { ...pageText.body, paddingVertical: spacing.xs, textAlign: 'center' },
});
