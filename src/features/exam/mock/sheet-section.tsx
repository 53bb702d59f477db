import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { AnswerSheet } from './answer-sheet';
import type { PaperProps } from './exam-run';

/** How far the person has come in the paper, with the sheet that leads to each question. */
export function SheetSection({ run, stage: { questions }, view }: PaperProps) {
  const { index, choices, isSheetOpen, isBusy, isChecking } = view;
  return (
    <>
      <View style={[s.between, styles.row]}>
        <Text style={s.muted}>{`第 ${index + 1} / ${questions.length} 题`}</Text>
        <PressArea aria-expanded={isSheetOpen} onPress={run.toggleSheet} style={styles.button}>
          <Text style={styles.toggle}>{`答题卡 · 已答 ${choices.size}`}</Text>
        </PressArea>
      </View>
      {isSheetOpen && (
        <AnswerSheet
          choices={choices}
          disabled={isBusy || isChecking}
          index={index}
          onPick={run.pickQuestion}
          questions={questions}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // High enough for a finger, and no further from the rest than the texts need.
  row: { marginVertical: -spacing.sm },
  button: { minHeight: layout.minTouchTarget, justifyContent: 'center' },
  toggle: { ...pageText.caption, color: firstLevelTheme.accentPressed, fontWeight: '600' },
});
