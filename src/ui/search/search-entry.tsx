/*
 * Draws a bar that resembles a search field but is a single press area: nothing can be typed here,
 * and a press opens the given page. The icon and the text are display only.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, Text } from 'react-native';
import type { Page } from '@/core/navigation/route-params';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

interface SearchEntryProps {
  /**
   * Shown on one line and cut off when too long; it also serves as the spoken label unless another
   * is given.
   */
  text: string;
  /** In place of the text, for screen readers. */
  spokenText?: string;
  /**
   * The whole destination, parameters included, is chosen by the caller.
   */
  page: Page;
}

/** Looks like a field on dark ground, and leads to the page that has one. */
export function SearchEntry({ text, spokenText = text, page }: SearchEntryProps) {
  // Opening goes through this hook, not straight to the router, so that quick repeated presses do
  // not stack the same page.
  const openOnce = useOpenOnce();
  return (
    <PressArea
      aria-label={spokenText}
      onPress={() => openOnce(page)}
      pressedColor={firstLevelTheme.chromeElevated}
      style={styles.bar}
    >
      <Icon color={firstLevelTheme.chromeTextSecondary} icon={Search} size={18} />
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </PressArea>
  );
}

/**
 * The height is a minimum, so the bar can grow with larger text.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chromeMuted,
  },
  text: {
    flexShrink: 1,
    color: firstLevelTheme.chromeTextTertiary,
    fontSize: typography.secondary,
    lineHeight: 20,
  },
});
