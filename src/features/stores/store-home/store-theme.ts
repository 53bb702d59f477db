import { firstLevelTheme } from '@/ui/theme';

/** A dark head above light shelves. */
export const storeTheme = {
  accent: firstLevelTheme.accent,
  accentSoft: firstLevelTheme.accentSoft,
  canvas: firstLevelTheme.content,
  chrome: firstLevelTheme.chrome,
  chromeDivider: firstLevelTheme.chromeBorder,
  chromeMuted: firstLevelTheme.chromeTextSecondary,
  chromePressed: firstLevelTheme.chromeMuted,
  chromeRaised: firstLevelTheme.chromeElevated,
  chromeText: firstLevelTheme.chromeText,
  divider: firstLevelTheme.border,
  ink: firstLevelTheme.text,
  muted: firstLevelTheme.textSecondary,
  placeholder: firstLevelTheme.surfaceMuted,
  pressed: '#F7F7F5',
  surface: firstLevelTheme.surface,
  tertiary: firstLevelTheme.textTertiary,
} as const;
