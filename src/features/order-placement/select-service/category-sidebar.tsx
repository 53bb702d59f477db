/*
 * Draws the category names as a column of tabs and marks the active one. It keeps no state: the
 * parent says which name is active, and a press hands the name back to it.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { gradient } from '@/platform/gradient';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, palette, spacing } from '@/ui/theme';

interface CategorySidebarProps {
  /**
   * Have to differ from one another, as a name is the key of its row, the mark of the active one
   * and what a press reports.
   */
  names: string[];
  activeName: string | undefined;
  onPress: (name: string) => void;
}

export function CategorySidebar({ names, activeName, onPress }: CategorySidebarProps) {
  // Pads the content and not the column, so the last row can scroll clear of the bottom inset
  // while the background still fills it.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={{ paddingBottom: bottom }}
      role="tablist"
      showsVerticalScrollIndicator={false}
      style={styles.sidebar}
    >
      {names.map((name) => {
        // The active row keeps its full opacity under a finger.
        const active = name === activeName;
        return (
          <PressArea
            aria-selected={active}
            key={name}
            onPress={() => onPress(name)}
            pressedOpacity={active ? 1 : undefined}
            role="tab"
            style={[styles.row, active && styles.activeRow]}
          >
            <Text style={[styles.name, active && styles.activeName]}>{name}</Text>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sidebar: { flex: 1, backgroundColor: firstLevelTheme.surfaceMuted },
  row: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  // Dark as far as a long name reaches.
  activeRow: gradient(
    `linear-gradient(to right, ${firstLevelTheme.chrome} 78%, rgba(17, 19, 24, 0))`,
  ),
  name: { ...pageText.secondary, textAlign: 'center' },
  activeName: { color: palette.white, fontWeight: '500' },
});
