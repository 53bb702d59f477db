import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

/** The words that lead into a shop. */
export const enterText = {
  ...pageText.caption,
  paddingHorizontal: spacing.sm,
  paddingVertical: spacing.xxs,
  borderColor: firstLevelTheme.info,
  borderRadius: radii.pill,
  borderWidth: 1,
  color: firstLevelTheme.info,
  fontWeight: '600',
} as const;
