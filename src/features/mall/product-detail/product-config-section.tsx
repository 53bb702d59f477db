/*
 * Shows the shop's main parameters as a grid of two columns below a heading. Where `onMorePress`
 * is given, the whole heading becomes a button to the full list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import { RowArrow } from '@/ui/form/row-arrow';
import { Heading } from '@/ui/heading';
import { PressArea } from '@/ui/press-area';
import { ProductBlock } from '@/ui/product-page/product-block';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

const TITLE = '核心参数';

interface ProductConfigSectionProps {
  params: { label: string; value: string }[];
  /** Leads to the other ones. */
  onMorePress?: () => void;
}

/** The parameters to be known at first sight, in two columns. */
export function ProductConfigSection({ params, onMorePress }: ProductConfigSectionProps) {
  // A pair needs both parts, so 喷幅 with the value " " is dropped. This comes before the grid is
  // drawn, as the columns are counted from the index of what remains.
  const filled = params.filter(({ label, value }) => label.trim() && value.trim());
  // With nothing filled the block still stays if it leads on, since its heading is the way to the
  // full list.
  if (filled.length === 0 && !onMorePress) return null;
  return (
    <ProductBlock>
      {onMorePress ? (
        <PressArea aria-label="查看全部商品参数" onPress={onMorePress} style={styles.header}>
          <Heading style={styles.title} title={TITLE} />
          <Text style={pageText.caption}>全部参数</Text>
          <RowArrow />
        </PressArea>
      ) : (
        <Heading title={TITLE} />
      )}
      {filled.length > 0 && (
        <View style={styles.grid}>
          {filled.map(({ label, value }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a shop may name two of them alike.
            <View key={index} style={[styles.cell, index % 2 === 0 && styles.left]}>
              <Text numberOfLines={1} style={pageText.footnote}>
                {label}
              </Text>
              <Text numberOfLines={growLines(1)} style={styles.value}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      )}
    </ProductBlock>
  );
}

/**
 * Cells of half the width wrap after every second one. Indexes 0, 2 and so on are on the left and
 * draw the line between the columns; with three parameters the last cell still has its line,
 * beside an empty half.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    // As high as a heading that can't be pressed.
    marginVertical: -spacing.sm,
  },
  title: { flex: 1 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.content,
  },
  cell: {
    width: '50%',
    minHeight: 58,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
  },
  left: {
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: firstLevelTheme.borderStrong,
  },
  value: { ...pageText.label, fontWeight: '600' },
});
