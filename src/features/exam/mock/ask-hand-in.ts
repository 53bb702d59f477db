import { showAlert } from '@/platform/alert';
import { type ExamRun, leadsOn } from './exam-run';

/** Asks whether to hand in the stage that is answered. */
export function askHandIn(run: ExamRun) {
  const { stage, choices, isBusy, isChecking } = run.getView();
  if (!stage || isBusy || isChecking) return;

  const open = stage.questions.length - choices.size;
  const state = open > 0 ? `还有 ${open} 题未作答，将按错误计分。` : '本场题目已全部作答。';
  const { title, next, confirm } = leadsOn(stage)
    ? {
        title: '提交理论试卷？',
        next: '提交后进入综合问答，理论答案不可再修改。',
        confirm: '提交并继续',
      }
    : { title: '确认交卷？', next: '提交后结束本场考试。', confirm: '确认交卷' };

  showAlert(title, `${state}\n${next}`, [
    { text: '继续答题', style: 'cancel' },
    {
      text: confirm,
      onPress() {
        // The clock may have handed it in meanwhile, and another stage may show.
        if (run.getView().stage === stage) run.handIn();
      },
    },
  ]);
}
