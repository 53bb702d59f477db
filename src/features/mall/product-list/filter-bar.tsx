/*
 * Draws the strip above the product list: on the left either the chosen tags or a title with the
 * total, on the right the button that opens the filter panel. It holds no choice of its own. The
 * tags come in as props and a press on one goes out through onRemove, so a tag goes away only when
 * the parent passes a shorter list. The number of tags decides the left side, the badge and the
 * spoken hint alike.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import type { FilterTag } from './filter-tags';

interface FilterBarProps {
  /**
   * Drawn in the order given. categoryKey and code together make the React key, since two filters
   * may use the same code, so no such pair may come twice.
   */
  tags: FilterTag[];
  /** None while it isn't known. */
  total?: number;
  /**
   * Gets the whole tag, as a code alone doesn't tell which filter it belongs to.
   */
  onRemove: (tag: FilterTag) => void;
  onOpen: () => void;
}

/** Says what the list below shows, and opens the choice. */
export function FilterBar({ tags, total, onRemove, onOpen }: FilterBarProps) {
  // The next tag moves under the finger.
  const removeOnce = useNavigationGuard();
  // With three tags the title and the total give way to them, the badge reads 3 and the hint says
  // 已选 3 项. With none the total is drawn, a 0 too, since it is tested against undefined and not
  // for truth.
  const count = tags.length;
  return (
    <View style={styles.bar}>
      {count > 0 ? (
        <ScrollView
          contentContainerStyle={styles.tags}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
        >
          {tags.map((tag) => (
            <PressArea
              aria-label={`移除筛选${tag.label}`}
              key={`${tag.categoryKey}-${tag.code}`}
              onPress={() => removeOnce(() => onRemove(tag))}
              style={styles.tagArea}
            >
              <View style={styles.tag}>
                <Text numberOfLines={1} style={styles.tagText}>
                  {tag.label}
                </Text>
                <Icon color={firstLevelTheme.textTertiary} icon={X} size={14} />
              </View>
            </PressArea>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.title}>
          <Heading title="全部机型" />
          {total !== undefined && <Text style={styles.total}>{total} 款商品</Text>}
        </View>
      )}
      <PressArea
        accessibilityHint={count > 0 ? `已选 ${count} 项` : undefined}
        aria-label="筛选场景选机商品"
        onPress={onOpen}
        style={styles.button}
      >
        <Icon color={firstLevelTheme.text} icon={SlidersHorizontal} size={16} />
        <Text style={pageText.label}>筛选</Text>
        {count > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </PressArea>
    </View>
  );
}

/**
 * The scroller and the title both take flex 1, so the button keeps its place at the right edge
 * whichever of them is drawn. A tag's pill may be 32 high, while the press area around it has the
 * least touch height.
 */
const styles = StyleSheet.create({
  bar: { minHeight: layout.minTouchTarget, flexDirection: 'row', alignItems: 'center' },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: spacing.xs,
    paddingLeft: layout.pagePadding,
  },
  // As high a line as the title's, which else would leave the middle.
  total: { ...pageText.footnote, lineHeight: 24 },
  scroller: { flex: 1 },
  tags: { gap: spacing.xs, paddingHorizontal: layout.pagePadding },
  tagArea: { minHeight: layout.minTouchTarget, justifyContent: 'center' },
  tag: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingRight: spacing.xs,
    paddingLeft: spacing.sm,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.pill,
    borderWidth: 1,
    backgroundColor: firstLevelTheme.surface,
  },
  tagText: { ...pageText.caption, maxWidth: 140, color: firstLevelTheme.text },
  button: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingRight: layout.pagePadding,
    paddingLeft: spacing.sm,
  },
  badge: {
    minWidth: 18,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.accent,
  },
  count: { color: firstLevelTheme.chromeText, fontSize: 11, fontWeight: '600' },
});
