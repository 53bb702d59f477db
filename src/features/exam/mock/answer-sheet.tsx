import { memo, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ExamStage } from '@/services/api/caac';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import type { ExamView } from './exam-run';

interface AnswerSheetProps extends Pick<ExamStage, 'questions'>, Pick<ExamView, 'choices'> {
  /** Of the question that shows. */
  index: number;
  disabled: boolean;
  onPick: (index: number) => void;
}

const COLUMNS = 7;
const ROW_HEIGHT = 48;

/** All questions of the paper by their numbers. It scrolls by itself, so that the question stays near. */
export const AnswerSheet = memo(function AnswerSheet({
  questions,
  choices,
  index,
  disabled,
  onPick,
}: AnswerSheetProps) {
  const scroller = useRef<ScrollView>(null);
  const row = Math.floor(index / COLUMNS);

  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: (row - 1) * ROW_HEIGHT, animated: false });
  }, [row]);

  return (
    <ScrollView nestedScrollEnabled ref={scroller} style={styles.sheet}>
      {/* Blocked as a whole: to draw a hundred buttons anew would hold up each verdict. */}
      <View
        aria-disabled={disabled}
        aria-label="答题卡"
        // Phones would leave it out while it isn't blocked, and move all buttons at each change.
        collapsable={false}
        role="group"
        style={[styles.cells, disabled && styles.blocked]}
      >
        {questions.map(({ questionId }, place) => (
          <Cell
            isAnswered={choices.has(questionId)}
            isShown={place === index}
            key={questionId}
            onPick={onPick}
            place={place}
          />
        ))}
      </View>
    </ScrollView>
  );
});

interface CellProps {
  place: number;
  isAnswered: boolean;
  isShown: boolean;
  onPick: (index: number) => void;
}

const Cell = memo(function Cell({ place, isAnswered, isShown, onPick }: CellProps) {
  const number = place + 1;
  return (
    <PressArea
      aria-current={isShown}
      aria-label={`第${number}题，${isAnswered ? '已答' : '未答'}`}
      onPress={() => onPick(place)}
      style={styles.place}
    >
      <View style={[styles.cell, isAnswered && styles.answered, isShown && styles.shown]}>
        <Text
          maxFontSizeMultiplier={1.15}
          style={[pageText.label, isAnswered && styles.answeredNumber]}
        >
          {number}
        </Text>
      </View>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    maxHeight: 4.5 * ROW_HEIGHT,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surface,
  },
  cells: { flexDirection: 'row', flexWrap: 'wrap', padding: spacing.xxs },
  blocked: { pointerEvents: 'none' },
  // A little less than its share: where phones round that up, the last of a row would fall into the next.
  place: { width: `${99.9 / COLUMNS}%`, height: ROW_HEIGHT, padding: spacing.xxs },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: 'transparent',
    borderRadius: radii.xs,
    borderWidth: 2,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  answered: { backgroundColor: firstLevelTheme.accentSoft },
  answeredNumber: { color: firstLevelTheme.accentPressed, fontWeight: '600' },
  shown: { borderColor: firstLevelTheme.accent },
});
