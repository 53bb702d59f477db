import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

const CATEGORIES = [
  { key: 'work', label: '作业' },
  { key: 'mall', label: '购物' },
  { key: 'school', label: '飞校' },
] as const;

export type OrderCategory = (typeof CATEGORIES)[number]['key'];

interface OrderCategorySwitchProps {
  activeKey: OrderCategory;
  /** Also called for the marked category. */
  onChange: (key: OrderCategory) => void;
}

export function OrderCategorySwitch({ activeKey, onChange }: OrderCategorySwitchProps) {
  return (
    <View role="tablist" style={styles.track}>
      {CATEGORIES.map(({ key, label }) => {
        const active = key === activeKey;
        return (
          <PressArea
            aria-selected={active}
            hitSlop={TOUCH_MARGIN}
            key={key}
            onPress={() => onChange(key)}
            role="tab"
            style={[styles.segment, active && styles.activeSegment]}
          >
            <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const TOUCH_MARGIN = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: spacing.xxs,
    marginTop: spacing.sm,
    marginHorizontal: layout.pagePadding,
    marginBottom: spacing.xxs,
    padding: spacing.xxs,
    borderRadius: 10,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  segment: {
    flex: 1,
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sm,
  },
  activeSegment: { backgroundColor: firstLevelTheme.chrome },
  label: { ...pageText.secondary, fontWeight: '500' },
  activeLabel: { color: firstLevelTheme.chromeText, fontWeight: '600' },
});
