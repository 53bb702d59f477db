import { View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { useSettled } from '@/features/exam/use-settled';

interface QuestionStepsProps {
  index: number;
  count: number;
  disabled?: boolean;
  paused?: boolean;
  /** For a run that ends: the last question's button says so, and leads to the place after it. */
  endLabel?: string;
  onMove: (index: number) => void;
}

/** To the questions beside the one that shows. */
export function QuestionSteps({
  index,
  count,
  disabled,
  paused,
  endLabel,
  onMove,
}: QuestionStepsProps) {
  const isLast = index === count - 1;
  const isSettled = useSettled(isLast);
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
        <CaacButton
          disabled={disabled || (isLast && !endLabel)}
          label={(isLast && endLabel) || '下一题'}
          onPress={() => onMove(index + 1)}
          paused={paused || (isLast && !isSettled)}
        />
      </View>
    </View>
  );
}
