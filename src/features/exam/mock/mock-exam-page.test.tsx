/*
 * Plays one mock exam from the rules to the final hand-in, with the API mocked and fake timers.
 * The first stage has two questions and ends by the clock while its dialog is open; the second has
 * none and is handed in by pressing. In between, presses that come too early have to be without
 * effect.
 */
import { act, screen } from '@testing-library/react';
import {
  advanceExam,
  checkExamAnswer,
  type ExamStage,
  fetchExamRules,
  startExam,
  submitExam,
} from '@/services/api/caac';
import { fakeQuestion } from '@/test/fake-question';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press, settle } from '@/test/press';
import { MockExamPage } from './mock-exam-page';

jest.mock('@/services/api/caac');

/**
 * theorySeconds is 90 so that the card has to show a fraction: 90 / 60 gives 1.5 分钟.
 */
const RULE = {
  level: 'vlos',
  name: '超视距驾驶员',
  theoryCount: 80,
  theorySeconds: 90,
  theoryPassScore: 80,
  theoryPassCount: 64,
  comprehensiveCount: 20,
  comprehensiveSeconds: 1200,
  comprehensivePassCount: 16,
} as const;

/**
 * The ticket equals the bank, so the last assertion can tell which stage was handed in.
 */
const makeStage = (bank: ExamStage['bank'], questions: ExamStage['questions']): ExamStage => ({
  examId: '7',
  bank,
  ticket: bank,
  questions,
  rule: RULE,
  serverTime: 0,
  deadline: 3000,
});

test('the question whether to hand in the first stage goes with it, and the second one may be empty', async () => {
  jest.useFakeTimers();
  jest.mocked(fetchExamRules).mockResolvedValue({ rules: [RULE] });
  jest.mocked(startExam).mockResolvedValue(makeStage('theory', ['1', '2'].map(fakeQuestion)));
  jest.mocked(advanceExam).mockResolvedValue(makeStage('comprehensive', []));
  // This promise never settles, so the page stays at the hand-in and needs no result.
  jest.mocked(submitExam).mockReturnValue(new Promise(() => {}));
  logIn();

  await act(async () => openRoutes('/', { './index.tsx': MockExamPage }));
  expect(screen.getByText('80 题 · 1.5 分钟 · 80 分及格')).toBeTruthy();
  await press('开始考试');
  // As the second half of a double press does.
  await press('A，选项A', 'radio');
  await press('下一题');
  expect(checkExamAnswer).not.toHaveBeenCalled();
  expect(screen.getByText('第 1 / 2 题')).toBeTruthy();
  await press('提交理论试卷');
  // As the second half of a double press does here too.
  await press('关闭交卷弹窗');
  expect(screen.getByText(/^还有 2 题未作答，将按错误计分。/)).toBeTruthy();
  // Nobody answers the dialog: the waiting alone brings the second stage, whose deadline has the
  // same distance from serverTime.
  for (let second = 0; second < 3; second += 1) await settle();

  expect(screen.getByText('超视距驾驶员 · 第 2/2 科')).toBeTruthy();
  expect(screen.getByText(/^本科目没有题目/)).toBeTruthy();
  expect(screen.queryByText('提交并继续')).toBeNull();

  await press('提交整场考试');
  await press('确认交卷');
  // One call in all: the first stage went through advanceExam, and the empty one sends an empty
  // list of answers.
  expect(jest.mocked(submitExam).mock.calls).toEqual([[{ ticket: 'comprehensive', answers: [] }]]);
});
