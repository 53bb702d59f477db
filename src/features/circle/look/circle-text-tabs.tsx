import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { c, circleTypography } from './circle-tokens';

interface CircleTextTabsProps<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  activeKey: Key;
  onChange: (key: Key) => void;
  gap?: number;
  activeColor?: string;
  inactiveColor?: string;
  underlineColor?: string;
  /** The tabs share the whole width. */
  stretch?: boolean;
}

export function CircleTextTabs<Key extends string>({
  tabs,
  activeKey,
  onChange,
  gap = 12,
  activeColor = c.text,
  inactiveColor = c.textSec,
  underlineColor = activeColor,
  stretch = false,
}: CircleTextTabsProps<Key>) {
  return (
    <View role="tablist" style={[styles.row, stretch ? styles.wide : { gap }]}>
      {tabs.map(({ key, label }) => {
        const selected = key === activeKey;
        const look = selected ? circleTypography.tabActive : circleTypography.tabInactive;
        return (
          <PressArea
            aria-selected={selected}
            key={key}
            onPress={() => onChange(key)}
            pressedOpacity={0.68}
            role="tab"
            style={[styles.tab, stretch && styles.share]}
          >
            <Text style={[look, { color: selected ? activeColor : inactiveColor }]}>{label}</Text>
            <View style={[styles.line, selected && { backgroundColor: underlineColor }]} />
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wide: { width: '100%' },
  tab: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  share: { flex: 1 },
  line: { position: 'absolute', bottom: 4, width: 18, height: 2, borderRadius: 2 },
});
