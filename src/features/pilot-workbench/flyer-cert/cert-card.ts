/*
 * Gives the form's cards their common props and styles: a card gets the whole form and reports
 * only what changed.
 */
import { StyleSheet } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import type { CertFormState, ChangeCertForm } from './cert-form-state';

export interface CertCardProps {
  form: CertFormState;
  onChange: ChangeCertForm;
}

export const cardStyles = StyleSheet.create({
  card: { gap: spacing.md },
  hint: { ...pageText.caption, color: firstLevelTheme.textTertiary },
});
