import { Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { useSettled } from '@/features/exam/use-settled';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { leadsOn, type PaperProps } from './exam-run';

/** Asks whether to hand in the stage. Not an alert: the clock may close it. */
export function HandInDialog({ run, stage, view }: PaperProps) {
  // The second half of a double press on what opens it comes down beside the card.
  const isSettled = useSettled();
  const open = stage.questions.length - view.choices.size;
  const state = open > 0 ? `还有 ${open} 题未作答，将按错误计分。` : '本场题目已全部作答。';
  const { title, next, confirm } = leadsOn(stage)
    ? {
        title: '提交理论试卷？',
        next: '提交后进入综合问答，理论答案不可再修改。',
        confirm: '提交并继续',
      }
    : { title: '确认交卷？', next: '提交后结束本场考试。', confirm: '确认交卷' };

  return (
    <DialogWindow label="交卷" locked={!isSettled} onClose={run.goOn}>
      <DialogCard
        outlined
        primary={{ title: confirm, onPress: () => run.handIn() }}
        secondary={{ title: '继续答题', onPress: run.goOn }}
        title={title}
      >
        <Text style={s.body}>{`${state}\n${next}`}</Text>
      </DialogCard>
    </DialogWindow>
  );
}
