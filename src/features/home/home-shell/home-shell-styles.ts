/*
 * Holds the styles that the header, the banner area and the content sheet of a home share. They
 * fit together as layers: a dark root and header, a dark band for the banners, and a light sheet
 * pushed up over the band's lower edge. `pressed` is also read for its plain opacity value.
 */
import { StyleSheet } from 'react-native';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

/**
 * `contentRadius` is used for the corners, for the extra padding below the banners and for the
 * sheet's negative margin. These have to change together: with a radius of 16, the band grows by
 * 16 and the sheet covers 16, which leaves `spacing.sm` visible.
 */
const { chrome, chromeText, chromeTextSecondary, surface, contentRadius } = firstLevelTheme;

/** What both homes are laid out with. */
export const homeShellStyles = StyleSheet.create({
  root: { flex: 1, backgroundColor: chrome },
  header: { paddingHorizontal: layout.pagePadding, backgroundColor: chrome },
  headerTopRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  locationRow: {
    minHeight: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
  },
  locationText: {
    flexShrink: 1,
    color: chromeText,
    fontSize: typography.section,
    fontWeight: '700',
  },
  locationPin: { width: 16, height: 16 },
  versionPill: {
    minWidth: 72,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.xxs,
  },
  versionText: { color: chromeTextSecondary, fontSize: typography.secondary },
  versionPin: { width: 16, height: 16 },
  scroll: { backgroundColor: surface },
  scrollContent: { flexGrow: 1 },
  // The sheet below covers the last part of it, so that it shows behind the round corners.
  hero: {
    gap: spacing.sm,
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingBottom: spacing.sm + contentRadius,
    backgroundColor: chrome,
  },
  heroBanner: { borderRadius: contentRadius, overflow: 'hidden' },
  heroNotice: { minHeight: 44 },
  contentSheet: {
    minHeight: 360,
    marginTop: -contentRadius,
    borderTopLeftRadius: contentRadius,
    borderTopRightRadius: contentRadius,
    backgroundColor: surface,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
});
