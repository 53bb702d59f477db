import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface HorizontalOrderTabsProps {
  tabs: readonly { key: string; label: string }[];
  /** May be that of no tab. */
  activeKey: string;
  /** Also called for the marked tab. */
  onChange: (key: string) => void;
}

export function HorizontalOrderTabs({ tabs, activeKey, onChange }: HorizontalOrderTabsProps) {
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={styles.row}
      decelerationRate="fast"
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {tabs.map(({ key, label }) => {
        const active = key === activeKey;
        return (
          <PressArea
            aria-selected={active}
            key={key}
            onPress={() => onChange(key)}
            pressedOpacity={0.6}
            role="tab"
            style={styles.tab}
          >
            <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
            <View style={[styles.bar, active && styles.activeBar]} />
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, minHeight: 50, backgroundColor: commerce.cardBg },
  row: { gap: spacing.xxs, paddingHorizontal: spacing.sm },
  tab: {
    minWidth: 44,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  label: { ...pageText.label, color: firstLevelTheme.textTertiary },
  activeLabel: { color: firstLevelTheme.text, fontWeight: '600' },
  bar: { position: 'absolute', bottom: 0, width: 18, height: 3, borderRadius: 2 },
  activeBar: { backgroundColor: firstLevelTheme.text },
});
