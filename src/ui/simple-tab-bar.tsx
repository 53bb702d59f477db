/*
 * Draws a row of tabs and reports which one is pressed. It keeps no state: a press only calls
 * `onTabChange`, and the selection moves once the caller passes the new key as `activeTab`. The
 * variant picks one of two style sheets, which are laid over the shared styles.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from './press-area';
import { firstLevelTheme, lightTheme, radii, spacing, typography } from './theme';

/**
 * `Key` lets the callback receive the caller's own union of keys instead of any string. The keys
 * have to be distinct, as they identify the tabs for React and decide the selection.
 */
interface SimpleTabBarProps<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  activeTab: Key;
  onTabChange: (key: Key) => void;
  variant?: 'light' | 'brand';
}

export function SimpleTabBar<Key extends string>({
  tabs,
  activeTab,
  onTabChange,
  variant = 'light',
}: SimpleTabBarProps<Key>) {
  // Both sheets need the same five style names, since the drawing below doesn't know which one it
  // has.
  const look = variant === 'brand' ? brand : light;
  return (
    <View role="tablist" style={look.strip}>
      {tabs.map(({ key, label }) => {
        const selected = key === activeTab;
        return (
          <PressArea
            aria-selected={selected}
            key={key}
            onPress={() => onTabChange(key)}
            pressedOpacity={0.65}
            role="tab"
            style={[styles.tab, look.tab, selected && look.selectedTab]}
          >
            <Text style={[styles.label, look.label, selected && look.selectedLabel]}>{label}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * Comes first in the style arrays, so a look can override it, and the selected styles override
 * both: a label's weight goes from 500 to 700. `flex: 1` keeps the tabs equally wide despite the
 * bolder label.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
  },
  label: { fontSize: typography.secondary, fontWeight: '500' },
});

const light = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: spacing.xxs,
    padding: spacing.xxs,
    borderRadius: radii.md,
    backgroundColor: lightTheme.surfaceMuted,
  },
  tab: { borderRadius: radii.sm },
  selectedTab: { backgroundColor: lightTheme.surface },
  label: { color: lightTheme.textSecondary },
  selectedLabel: { color: lightTheme.text, fontWeight: '700' },
});

const brand = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  // The line is there under every tab, or a label would move when its tab is selected.
  tab: { borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selectedTab: { borderBottomColor: firstLevelTheme.text },
  label: { color: firstLevelTheme.textTertiary },
  selectedLabel: { color: firstLevelTheme.text, fontWeight: '700' },
});
