import { StyleSheet } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

/** What all pages of the trainer share for blocks of their own. */
export const s = StyleSheet.create({
  card: {
    gap: spacing.md,
    padding: spacing.md,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surface,
  },
  title: { color: firstLevelTheme.text, fontSize: typography.display, fontWeight: '600' },
  heading: { color: firstLevelTheme.text, fontSize: 17, fontWeight: '700' },
  body: pageText.body,
  muted: pageText.caption,
  accent: { color: firstLevelTheme.accent },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  between: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
  flex: { flex: 1 },
  statsRow: { flexDirection: 'row' },
  pressed: { opacity: 0.72 },
  disabled: { opacity: 0.35 },
  empty: { alignItems: 'center', gap: spacing.md, paddingVertical: 36 },
});
