import { View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';

interface QuestionStepsProps {
  index: number;
  count: number;
  disabled?: boolean;
  paused?: boolean;
  onMove: (index: number) => void;
}

/** To the questions beside the one that shows. */
export function QuestionSteps({ index, count, disabled, paused, onMove }: QuestionStepsProps) {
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
          disabled={disabled || index === count - 1}
          label="下一题"
          onPress={() => onMove(index + 1)}
          paused={paused}
        />
      </View>
    </View>
  );
}
