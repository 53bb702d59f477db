/*
 * Puts the step back and the step on side by side and hands the wanted place to `onMove`. At the
 * first question the step back is disabled.
 */
import { View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { EndButton } from './end-button';

interface RunFooterProps {
  index: number;
  /** Of the questions of the run. */
  count: number;
  disabled: boolean;
  paused: boolean;
  /** The place after the last question ends the run. */
  onMove: (index: number) => void;
}

/** Leads from question to question. */
export function RunFooter({ index, count, disabled, paused, onMove }: RunFooterProps) {
  const isLast = index === count - 1;
  // With 3 questions this changes at index 2. Another component in the same place is mounted
  // afresh by React, so the pause inside `EndButton` starts when the last question comes up.
  const NextButton = isLast ? EndButton : CaacButton;
  return (
    <View style={s.row}>
      <View style={s.flex}>
        <CaacButton
          disabled={disabled || index === 0}
          label="上一题"
          onPress={() => onMove(index - 1)}
          paused={paused}
          secondary
        />
      </View>
      <View style={s.flex}>
        <NextButton
          disabled={disabled}
          label={isLast ? '结束本轮' : '下一题'}
          onPress={() => onMove(index + 1)}
          paused={paused}
        />
      </View>
    </View>
  );
}
