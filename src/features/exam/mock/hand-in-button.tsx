/*
 * Puts the hand-in control of a stage into one pressable whose press goes to run.ask, and reads
 * its wording and its lock from the view.
 */
import { StyleSheet, Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout } from '@/ui/theme';
import { leadsOn, type PaperProps } from './exam-run';

export function HandInButton({ run, stage, view }: PaperProps) {
  const { isBusy, isChecking, submission } = view;
  // A judging answer locks the button without changing its look; only isBusy also dims it.
  const disabled = isBusy || isChecking;
  // isBusy comes first, so a second attempt reads 提交中 although a submission is already there; 重试
  // returns if that attempt ends with the submission still kept.
  const title = isBusy ? '提交中' : submission ? '重试' : '交卷';
  return (
    <PressArea
      accessibilityHint={title}
      aria-label={leadsOn(stage) ? '提交理论试卷' : '提交整场考试'}
      disabled={disabled}
      onPress={run.ask}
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
