/*
 * Moves one question back or forward by giving the run the index next to the current one.
 */
import { View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import type { PaperProps } from './exam-run';

/** To the questions beside the one that shows. */
export function PaperSteps({ run, stage, view }: PaperProps) {
  const { index, isBusy, isChecking } = view;
  // Both directions wait while the run is busy or an answer is being judged. The ends close one
  // each: of 2 questions, index 0 closes 上一题 and index 1 closes 下一题.
  const isWaiting = isBusy || isChecking;
  return (
    <View style={s.row}>
      <View style={s.flex}>
        <CaacButton
          disabled={isWaiting || index === 0}
          label="上一题"
          onPress={() => run.showQuestion(index - 1)}
          secondary
        />
      </View>
      <View style={s.flex}>
        <CaacButton
          disabled={isWaiting || index === stage.questions.length - 1}
          label="下一题"
          onPress={() => run.showQuestion(index + 1)}
        />
      </View>
    </View>
  );
}
