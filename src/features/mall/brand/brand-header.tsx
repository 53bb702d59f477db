import Info from 'lucide-react-native/icons/info';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAppHeight } from '@/platform/app-frame';
import { CoverPicture } from '@/ui/cover-picture';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

interface BrandHeaderProps {
  /**
   * Also gives the logo's label and, as its first character, the logo's placeholder. Array.from
   * splits by code point, so a character made of two UTF-16 units isn't cut in half.
   */
  name: string;
  /** A key or an address; may be empty. */
  logo: string;
  /** None while it isn't known. */
  onSaleCount?: number;
  /**
   * Undefined, empty and blank texts all end in the same line saying that there is no
   * introduction.
   */
  description?: string;
  isUnfolded: boolean;
  /**
   * Called for folding as well as unfolding, so the parent has to flip its own state.
   */
  onUnfold: () => void;
}

export function BrandHeader({
  name,
  logo,
  onSaleCount,
  description,
  isUnfolded,
  onUnfold,
}: BrandHeaderProps) {
  // A long introduction leaves the machines their place.
  const maxHeight = 0.4 * useAppHeight();
  // The count is compared with undefined, so a known 0 is still shown. With an app height of 800
  // the introduction gets at most 320 and scrolls within that.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <CoverPicture
          address={resolveImageUrl(logo)}
          label={`${name}品牌标识`}
          placeholder={<Text style={pageText.section}>{Array.from(name)[0]}</Text>}
          style={styles.logo}
          transition={160}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} role="heading" style={pageText.section}>
            {name}
          </Text>
          <Text style={pageText.caption}>
            全部机型{onSaleCount !== undefined && ` · ${onSaleCount} 款在售`}
          </Text>
        </View>
        <PressArea
          aria-expanded={isUnfolded}
          aria-label={isUnfolded ? '收起品牌介绍' : '查看品牌介绍'}
          onPress={onUnfold}
          style={styles.unfold}
        >
          {isUnfolded ? (
            <View style={styles.disc}>
              <View style={styles.ringOutside}>
                <Icon color={firstLevelTheme.surface} icon={Info} size={28} />
              </View>
            </View>
          ) : (
            <Icon color={firstLevelTheme.textSecondary} icon={Info} />
          )}
        </PressArea>
      </View>
      {isUnfolded && (
        <ScrollView contentContainerStyle={styles.introduction} style={{ maxHeight }}>
          <Text style={pageText.title}>品牌介绍</Text>
          <Text style={pageText.secondary}>{description?.trim() || '暂无品牌介绍'}</Text>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The icon of the unfolded state is 28 wide and its margin of -2 takes 2 off each side, so the
 * disc around it measures 24 and its hidden overflow cuts off the rest. Changing the size or the
 * margin alone changes the disc, too.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: firstLevelTheme.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: layout.pagePadding,
  },
  logo: {
    width: 52,
    height: 52,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  texts: { flex: 1 },
  unfold: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    // The icon ends where the machines below do.
    marginRight: -spacing.sm,
  },
  disc: { overflow: 'hidden', borderRadius: radii.pill, backgroundColor: firstLevelTheme.text },
  // Else it would show as a line along the edge of the disc.
  ringOutside: { margin: -2 },
  introduction: {
    gap: spacing.xxs,
    paddingBottom: spacing.md,
    paddingHorizontal: layout.pagePadding,
  },
});
