import { colors, radii } from '../homepage-theme';

/** Of what stands on the white below "我的报价". */
export const quoteFrame = {
  padding: 14,
  borderColor: colors.border,
  borderRadius: radii.md,
  borderWidth: 1,
  backgroundColor: colors.white,
} as const;
