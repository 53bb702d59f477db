/*
 * Shows service tags as chips, in two ways. Read-only, it draws the `selected` ones as plain
 * views. Editable, it draws all of `tags` as checkboxes in their own order, marks those selected
 * and reports a press through `onToggle`. The caller keeps the selection.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { colors, typography } from '../homepage-theme';

interface ServiceTagGridProps {
  /** What can be chosen. */
  tags?: readonly string[];
  /** In the order in which it was chosen. What `tags` doesn't offer has no chip to edit. */
  selected: readonly string[];
  /**
   * Without it, `tags` and `onToggle` have no effect.
   */
  editable?: boolean;
  onToggle?: (tag: string) => void;
}

export function ServiceTagGrid({
  tags = [],
  selected,
  editable = false,
  onToggle,
}: ServiceTagGridProps) {
  // Drawn from `selected` alone, so a tag that the editor doesn't offer still appears here.
  if (!editable) {
    return (
      <View style={styles.grid}>
        {selected.map((tag) => (
          <View key={tag} style={[styles.chip, styles.chosen]}>
            <Text style={[styles.text, styles.chosenText]}>{tag}</Text>
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={styles.grid}>
      {tags.map((tag) => {
        const chosen = selected.includes(tag);
        return (
          <PressArea
            aria-checked={chosen}
            hitSlop={HALF_GAP}
            key={tag}
            onPress={() => onToggle?.(tag)}
            role="checkbox"
            style={[styles.chip, styles.pressable, chosen && styles.chosen]}
          >
            <Text style={[styles.text, chosen && styles.chosenText]}>{tag}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * Chips stand twice this apart, which is 10, and each takes presses up to 5 beyond its edge. The
 * areas of neighbours thus meet in the middle without overlapping.
 */
const HALF_GAP = 5;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 2 * HALF_GAP },
  chip: {
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: colors.tagBg,
  },
  // Thumbs need more than the text's height.
  pressable: { minHeight: 38 },
  chosen: { backgroundColor: colors.tagActive },
  text: { color: colors.textSec, fontSize: typography.small, lineHeight: 18 },
  chosenText: { color: colors.white, fontWeight: '600' },
});
