import { StyleSheet, Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { ExamStage } from '@/services/api/caac';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout } from '@/ui/theme';
import { type ExamView, leadsOn } from './exam-run';

interface HandInButtonProps {
  stage: ExamStage;
  view: ExamView;
  onPress: () => void;
}

export function HandInButton({ stage, view, onPress }: HandInButtonProps) {
  const { isBusy, isChecking, submission } = view;
  const disabled = isBusy || isChecking;
  const title = isBusy ? '提交中' : submission ? '重试' : '交卷';
  return (
    <PressArea
      accessibilityHint={title}
      aria-label={leadsOn(stage) ? '提交理论试卷' : '提交整场考试'}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isBusy && s.disabled]}
    >
      <Text style={styles.title}>{title}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Three letters fit into the bar, also when they have grown.
  title: { color: firstLevelTheme.accentPressed, fontSize: 13, fontWeight: '600' },
});
