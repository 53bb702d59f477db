/*
 * Draws one column of the picker as a scrolling list with at most one marked row. The parent owns
 * the choice: a press only calls `onSelect`, and the mark moves once a new `selected` comes in.
 * Scrolling is kept apart from choosing, so the parent can mark a row the finger has just pressed
 * without the list jumping.
 */
import Check from 'lucide-react-native/icons/check';
import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface RegionColumnProps<Region> {
  title: string;
  /**
   * Left out, it counts as empty: the title stays, with no rows below it.
   */
  rows?: readonly Region[];
  /**
   * Has to be the very object that is in `rows`. It is found by identity, so an equal copy would
   * leave no row marked and nothing to scroll to.
   */
  selected: Region | undefined;
  onSelect: (row: Region) => void;
  /** Each new one moves the list to the selected row; none leaves it where the finger is. */
  reveal?: { animated: boolean };
}

/**
 * Used for the row style and the scroll target alike, so the two can't drift apart: the row at
 * index 5 starts at 5 * 48 = 240. Padding above the rows or gaps between them would have to be
 * added to that sum.
 */
const ROW_HEIGHT = 48;

export function RegionColumn<Region extends { name: string; gb: string }>({
  title,
  rows = [],
  selected,
  onSelect,
  reveal,
}: RegionColumnProps<Region>) {
  const list = useRef<ScrollView>(null);
  const selectedIndex = selected ? rows.indexOf(selected) : -1;

  useLayoutEffect(() => {
    // `reveal` is compared by identity, so a new object scrolls again even to the same row. One
    // built anew on every render would keep pulling the list back from where the finger left it.
    if (!reveal || selectedIndex < 0) return;
    // Phones lay the rows out only after this.
    const frame = requestAnimationFrame(() =>
      list.current?.scrollTo({ y: selectedIndex * ROW_HEIGHT, animated: reveal.animated }),
    );
    // Drops a scroll that is still waiting when a newer one replaces it or the column goes away.
    return () => cancelAnimationFrame(frame);
  }, [reveal, selectedIndex]);

  return (
    <View style={styles.column}>
      <Text style={styles.title}>{title}</Text>
      <ScrollView aria-label={title} ref={list} role="radiogroup" style={styles.list}>
        {rows.map((row, index) => {
          const chosen = index === selectedIndex;
          return (
            <PressArea
              aria-checked={chosen}
              key={row.gb}
              onPress={() => onSelect(row)}
              role="radio"
              style={[styles.row, chosen && styles.chosenRow]}
            >
              <Text numberOfLines={1} style={[styles.name, chosen && styles.chosenName]}>
                {row.name}
              </Text>
              {chosen && (
                <Icon color={firstLevelTheme.accent} icon={Check} size={14} strokeWidth={2.5} />
              )}
            </PressArea>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The fixed row height is what the scroll target counts on, so a name has to stay on one line;
 * `flex: 1` on it leaves room for the check mark.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: firstLevelTheme.border,
  },
  title: { ...pageText.footnote, paddingVertical: spacing.xs, paddingHorizontal: spacing.sm },
  list: { flex: 1 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    gap: spacing.xxs,
    alignItems: 'center',
    paddingLeft: spacing.sm,
    paddingRight: spacing.xs,
  },
  chosenRow: { backgroundColor: firstLevelTheme.accentSoft },
  name: { ...pageText.label, flex: 1 },
  chosenName: { color: firstLevelTheme.accentPressed, fontWeight: '700' },
});
