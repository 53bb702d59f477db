/*
 * Draws a pill with a search icon and a prompt, which is one single button. Nothing is typed or
 * kept here, so the search page is opened by its bare path, without parameters.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, Text } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

/** Looks like a field, and leads to the page that has one. */
export function SearchBar() {
  const openOnce = useOpenOnce();
  return (
    <PressArea
      aria-label="搜索品牌、机型或配件"
      onPress={() => openOnce(MALL_ROUTES.searchResult.path)}
      pressedColor={firstLevelTheme.chromeElevated}
      style={styles.bar}
    >
      <Icon color={firstLevelTheme.chromeTextSecondary} icon={Search} size={18} />
      <Text numberOfLines={1} style={styles.text}>
        搜索品牌、机型、配件
      </Text>
    </PressArea>
  );
}

/**
 * `minHeight` lets the bar grow with a larger system font, where a fixed height would cut the
 * text. `flexShrink` makes a long prompt end in an ellipsis instead of running out of the pill.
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
