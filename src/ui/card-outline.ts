import { firstLevelTheme } from './theme';

/** The edge of a card that stands on ground of its own colour. */
export const cardOutline = {
  borderColor: firstLevelTheme.border,
  borderRadius: firstLevelTheme.contentRadius,
  borderWidth: 1,
} as const;
