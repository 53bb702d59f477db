/** Raw colours; screens take them by way of a theme below where one has the meaning. */
export const palette = {
  black: '#121216',
  ink: '#1B1D22',
  gray900: '#2B2E34',
  gray700: '#60646C',
  gray500: '#8D9199',
  gray300: '#D7D9DE',
  gray200: '#E7E9ED',
  gray100: '#F0F1F3',
  gray50: '#F6F7F8',
  blue: '#2979FF',
  orange: '#F97316',
  orangeSoft: '#FFF1E8',
  red: '#E5484D',
  green: '#2E9B61',
  white: '#FFFFFF',
} as const;

/** Dialogs, forms and shared components on light ground. */
export const lightTheme = {
  background: palette.gray50,
  border: palette.gray200,
  danger: palette.red,
  primary: palette.ink,
  primaryPressed: palette.black,
  surface: palette.white,
  surfaceMuted: palette.gray100,
  text: palette.ink,
  textSecondary: palette.gray700,
  textTertiary: palette.gray500,
  warning: palette.orange,
} as const;

/** Overlays and bars on dark ground. */
export const darkTheme = {
  background: '#0D0D0F',
  border: '#2B2C31',
  surface: '#18191D',
  surfaceMuted: '#212228',
  text: '#F7F7F8',
  textSecondary: '#B6B7BD',
  textTertiary: '#7C7E86',
} as const;

/** The main pages: dark bars around a light content area. */
export const firstLevelTheme = {
  chrome: '#111318',
  chromeElevated: '#191C22',
  chromeMuted: '#232832',
  chromeBorder: 'rgba(255,255,255,0.08)',
  chromeText: '#F6F7F9',
  chromeTextSecondary: '#B4BAC4',
  chromeTextTertiary: '#8C949F',
  content: '#F5F5F3',
  surface: '#FFFFFF',
  surfaceRaised: '#FFFFFF',
  surfaceMuted: '#F0F0ED',
  border: '#E6E6E2',
  borderStrong: '#D8D8D3',
  text: '#1C1D20',
  textSecondary: '#5F636A',
  textTertiary: '#787D85',
  accent: '#C9652A',
  accentPressed: '#AA501E',
  accentSoft: '#F4ECE6',
  info: '#356FD6',
  success: '#2E8B61',
  danger: '#D84F55',
  contentRadius: 12,
} as const;

/** Pages that are dark as a whole. */
export const colors = {
  background: darkTheme.background,
  backgroundMuted: palette.black,
  border: darkTheme.border,
  card: darkTheme.surface,
  cardMuted: '#15161A',
  danger: lightTheme.danger,
  iconDefault: darkTheme.textSecondary,
  overlay: 'rgba(255, 255, 255, 0.04)',
  primary: palette.black,
  primaryPressed: '#08080A',
  primarySoft: palette.gray200,
  success: palette.green,
  surface: darkTheme.surface,
  surfaceElevated: darkTheme.surfaceMuted,
  tabActive: darkTheme.text,
  tabInactive: darkTheme.textTertiary,
  text: darkTheme.text,
  textSecondary: darkTheme.textSecondary,
  textTertiary: darkTheme.textTertiary,
  warning: lightTheme.warning,
} as const;

/**
 * Steps for padding and gaps. The toast looks take md (16) at the sides and sm (12) above and
 * below, so a change here resizes them too.
 */
export const spacing = { xxs: 4, xs: 8, sm: 12, md: 16, lg: 24, xl: 32, xxl: 40 } as const;

/**
 * Both toast boxes take md. The main pages' contentRadius is also 12 but is written out on its
 * own, so the two change separately. A pill's 9999 exceeds half the height of ordinary boxes,
 * which leaves their ends fully round.
 */
export const radii = { xs: 6, sm: 8, md: 12, lg: 16, xl: 20, pill: 9999 } as const;

/**
 * Font sizes alone; the line heights that go with them stand in createTextStyles, such as 28 for
 * display's 20. Raise a size and its line height needs a look as well. The label style has no
 * entry of its own and uses secondary, so changing that 14 moves both.
 */
export const typography = {
  footnote: 12,
  caption: 13,
  secondary: 14,
  body: 15,
  title: 16,
  section: 18,
  display: 20,
} as const;

/**
 * Lengths, except for bannerAspectRatio, which is a plain ratio. The two paddings equal spacing.md
 * but do not refer to it, so changing one leaves the other as it was.
 */
export const layout = {
  bannerAspectRatio: 2.5,
  cardPadding: 16,
  headerHeight: 56,
  minTouchTarget: 48,
  moduleGap: 20,
  pagePadding: 16,
  tabBarHeight: 56,
} as const;
