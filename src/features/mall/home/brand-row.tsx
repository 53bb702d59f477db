/*
 * Draws the two kinds of row that a list of brands is made of: a brand that can be pressed, and
 * the initial that heads a group. Both have the page padding at their sides, so logos and initials
 * start on the same line. Neither keeps any state.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { MerchantLogo } from '@/ui/merchant-row/merchant-logo';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import type { Brand } from './brands';

interface BrandRowProps {
  brand: Brand;
  /**
   * Gets the brand itself, so that one function can serve all rows of a list.
   */
  onPress: (brand: Brand) => void;
  logoSize?: number;
  style?: StyleProp<ViewStyle>;
}

export function BrandRow({ brand, onPress, logoSize = 36, style }: BrandRowProps) {
  return (
    <PressArea
      aria-label={`查看${brand.name}品牌`}
      onPress={() => onPress(brand)}
      pressedColor={firstLevelTheme.surfaceMuted}
      style={[styles.row, style]}
    >
      <MerchantLogo logo={brand.logoUrl} logoSize={logoSize} name={brand.name} />
      <Text numberOfLines={1} style={styles.name}>
        {brand.name}
      </Text>
      <Icon color={firstLevelTheme.textTertiary} icon={ChevronRight} size={16} />
    </PressArea>
  );
}

export function InitialRow({ initial }: { initial: string }) {
  return <Heading style={styles.initial} title={initial} />;
}

/**
 * `flex: 1` gives the name the width between logo and chevron, which holds the chevron at the
 * right edge and cuts a long name off before it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: layout.pagePadding,
  },
  name: { ...pageText.body, flex: 1 },
  initial: {
    ...pageText.caption,
    fontWeight: '600',
    paddingHorizontal: layout.pagePadding,
    paddingVertical: spacing.xxs,
    backgroundColor: firstLevelTheme.content,
  },
});
