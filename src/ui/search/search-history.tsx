/*
 * Shows the searched keywords as bubbles in the order of the list it is given, or an empty state
 * when there are none. A press on a bubble hands its keyword to the caller; while editing, the
 * bubbles carry remove buttons instead. The list and the editing mode live in the hook result that
 * the caller passes in, and presses here change them through its functions.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Trash from 'lucide-react-native/icons/trash-2';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { Heading } from '@/ui/heading';
import { IconButton } from '@/ui/icon-button';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { NoSearchHistory } from './no-search-history';
import type { useSearchHistory } from './use-search-history';

interface SearchHistoryProps {
  /**
   * Passed in rather than obtained by calling the hook here: each call of the hook has its own
   * state, so a keyword added through another one would not show up in this list.
   */
  searches: ReturnType<typeof useSearchHistory>;
  /** The bin lets single keywords be removed, in place of clearing them all at once. */
  editable?: boolean;
  /**
   * Choosing does not move the keyword to the front here; that takes the hook's `add`.
   */
  onChoose: (keyword: string) => void;
}

/** Fills a search page with what was searched before, to be searched again at a press. */
export function SearchHistory({ searches, editable = false, onChoose }: SearchHistoryProps) {
  // `remove` looks its position up in this same `history`, so sorting or filtering the keywords
  // before drawing them would take away the wrong one. They also serve as React keys and have to
  // be distinct; `addHistory` drops an equal older entry for that.
  const { history: keywords, editing, remove, clearAll, toggleEditing } = searches;
  // Both put another button under the finger.
  const toggleOnce = useNavigationGuard(DOUBLE_PRESS_MS);
  // With A, B and C, removing A moves B to its place, where the second press of a double press
  // would remove B too.
  const removeOnce = useNavigationGuard(DOUBLE_PRESS_MS);
  const toggle = () => toggleOnce(toggleEditing);
  // Has to stay below the hooks, since React needs the same hooks at every render, also at the one
  // after the last keyword has gone.
  if (keywords.length === 0) return <NoSearchHistory />;
  return (
    <ScrollView contentContainerStyle={styles.section} keyboardShouldPersistTaps="handled">
      <View style={styles.head}>
        <Heading title="搜索历史" />
        {editing ? (
          <PressArea hitSlop={spacing.xs} onPress={toggle} style={styles.done}>
            <Text style={pageText.label}>完成</Text>
          </PressArea>
        ) : (
          <IconButton
            color={firstLevelTheme.textSecondary}
            icon={Trash}
            label={editable ? '编辑搜索历史' : '清空搜索历史'}
            onPress={editable ? toggle : clearAll}
            size={18}
            style={styles.bin}
          />
        )}
      </View>
      <View style={styles.bubbles}>
        {keywords.map((keyword, position) =>
          editing ? (
            <View key={keyword} style={[styles.bubble, styles.edited]}>
              <Keyword text={keyword} />
              <IconButton
                color={firstLevelTheme.textTertiary}
                hitSlop={spacing.xxs}
                icon={CircleX}
                label={`删除${keyword}`}
                onPress={withoutKeyboard(() => removeOnce(() => remove(position)))}
                size={16}
                style={styles.remove}
              />
            </View>
          ) : (
            <PressArea
              hitSlop={spacing.xxs}
              key={keyword}
              onPress={withoutKeyboard(() => onChoose(keyword))}
              style={styles.bubble}
            >
              <Keyword text={keyword} />
            </PressArea>
          ),
        )}
      </View>
      {editing && (
        <PressArea onPress={clearAll} style={styles.clear}>
          <Text style={styles.clearText}>清除全部历史</Text>
        </PressArea>
      )}
    </ScrollView>
  );
}

/**
 * Kept to one line and, by its style, allowed to shrink, so a long keyword is cut off instead of
 * pushing the remove button out of the bubble.
 */
function Keyword({ text }: { text: string }) {
  return (
    <Text numberOfLines={1} style={styles.keyword}>
      {text}
    </Text>
  );
}

/**
 * Also the least width and height of the remove button, so bubbles keep their height when editing
 * starts.
 */
const BUBBLE_HEIGHT = 36;

/**
 * `edited` drops the right padding because the remove button, at least 36 wide around a picture of
 * 16, brings blank space of its own.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: layout.pagePadding, paddingVertical: spacing.xs },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Its picture, not its larger touch area, ends where the bubbles do.
  bin: { marginRight: -15 },
  done: { minHeight: layout.minTouchTarget, justifyContent: 'center' },
  bubbles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  bubble: {
    maxWidth: '100%',
    height: BUBBLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  edited: { paddingRight: 0 },
  keyword: { ...pageText.label, flexShrink: 1 },
  remove: { minWidth: BUBBLE_HEIGHT, minHeight: BUBBLE_HEIGHT },
  clear: { minHeight: layout.minTouchTarget, alignSelf: 'center', justifyContent: 'center' },
  clearText: { ...pageText.secondary, textDecorationLine: 'underline' },
});
