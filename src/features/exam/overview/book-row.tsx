/*
 * Shows one question of a book as two separate targets: the text opens it, and a button below
 * takes it out. Only the person's own book has that button and the personal count; the other book
 * shows figures of all users. The row reports ids to its parent and keeps no state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { CaacQuestion } from '@/services/api/caac';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface BookRowProps {
  mode: 'wrong' | 'difficult';
  /** Its place in the whole book. */
  number: number;
  question: CaacQuestion;
  /** The question that is being taken out, if there is one. */
  removingId: string;
  onOpen: (questionId: string) => void;
  onRemove: (questionId: string) => void;
}

/**
 * A running removal locks the button in each row, but only the row with that id says 正在移出…, so
 * removals can't overlap from here.
 */
export function BookRow({ mode, number, question, removingId, onOpen, onRemove }: BookRowProps) {
  // wrongRate is printed as it comes, with a percent sign added, so it has to be a percentage
  // already and not a fraction.
  const { questionId, stem, categoryName, wrongCount, attemptCount, wrongRate } = question;
  // The remove button lies beside the text's press area, not inside it, so pressing it doesn't
  // open the question as well. Its hint is the stem because the label is the same in each row. A
  // missing userWrongCount reads as 0.
  return (
    <View style={[s.card, styles.row]}>
      <PressArea
        onPress={() => onOpen(questionId)}
        pressedOpacity={s.pressed.opacity}
        style={styles.text}
      >
        <Text style={s.body}>{`${number}. ${stem}`}</Text>
        <Text style={s.muted}>
          {mode === 'wrong'
            ? `我做错 ${question.userWrongCount ?? 0} 次`
            : `全站答错 ${wrongCount} 次 / 作答 ${attemptCount} 次 · 答错概率 ${wrongRate}%`}
        </Text>
        {Boolean(categoryName) && <Text style={s.muted}>{categoryName}</Text>}
      </PressArea>
      {mode === 'wrong' && (
        <PressArea
          accessibilityHint={stem}
          disabled={Boolean(removingId)}
          onPress={() => onRemove(questionId)}
          pressedOpacity={s.pressed.opacity}
          style={styles.remove}
        >
          <Text style={styles.removeText}>
            {questionId === removingId ? '正在移出…' : '移出错题库'}
          </Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * The card's own bottom padding moves into the text area, which makes that space pressable and
 * lets the button reach the card's edge. s.muted is flattened because only a plain object can be
 * spread; the colour after it wins.
 */
const styles = StyleSheet.create({
  row: { gap: 0, paddingBottom: 0 },
  text: { gap: spacing.xxs, paddingBottom: spacing.sm },
  remove: {
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopColor: firstLevelTheme.border,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  removeText: { ...StyleSheet.flatten(s.muted), color: firstLevelTheme.accent },
});
