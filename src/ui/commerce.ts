/*
 * Gathers colours and measures under one name, most of them taken from `firstLevelTheme`, so that
 * a change there carries over.
 */
import { firstLevelTheme } from './theme';

/**
 * `as const` makes the entries read-only to the type checker.
 */
export const commerce = {
  pageBg: firstLevelTheme.content,
  cardBg: firstLevelTheme.surface,
  cardRadius: 14,
  cardGap: 10,
  pagePadding: 16,
  text: firstLevelTheme.text,
  textSecondary: firstLevelTheme.textSecondary,
  textMuted: firstLevelTheme.textTertiary,
  accentCopy: '#39C5BB',
  accentCopyBg: '#EAF8F7',
  border: firstLevelTheme.borderStrong,
  footerBorder: firstLevelTheme.border,
  control: firstLevelTheme.chrome,
  controlText: firstLevelTheme.chromeText,
  surfaceMuted: firstLevelTheme.surfaceMuted,
} as const;
