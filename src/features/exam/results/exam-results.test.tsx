/*
 * Checks exam results as a reader meets them: stepping, filtering, changing stage and coming back.
 * Most of it renders ExamResults with results built here; the last test goes through ExamPaperPage
 * and routes, with fetchExamDetail mocked. An empty label in a stage stands for a question without
 * an answer.
 */
import { act, render, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { type ExamResult, type ExamStageResult, fetchExamDetail } from '@/services/api/caac';
import { fakeQuestion } from '@/test/fake-question';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { ExamPaperPage } from './exam-paper-page';
import { ExamResults } from './exam-results';

jest.mock('@/services/api/caac');

/** With the labels that were chosen; A is always right. */
const stage = (bank: ExamStageResult['bank'], labels: string[]): ExamStageResult => ({
  bank,
  score: 92.5,
  maxScore: 100,
  passed: false,
  correct: labels.filter((label) => label === 'A').length,
  unanswered: labels.filter((label) => !label).length,
  questions: labels.map((selectedLabel, place) => ({
    question: { ...fakeQuestion(String(place)), stem: `${bank} ${place + 1}` },
    answer: {
      correct: selectedLabel === 'A',
      answerLabel: 'A',
      selectedLabel,
      explanation: '',
      inWrongBook: true,
    },
  })),
});

/**
 * Only the rule's name is filled in, hence the cast. A failed, saved paper without stages is what
 * each test starts from.
 */
const makeResult = (change: Partial<ExamResult>): ExamResult => ({
  rule: { name: '超视距驾驶员' } as ExamResult['rule'],
  completedAt: '2026-09-12 00:05:09',
  passed: false,
  saved: true,
  stages: [],
  ...change,
});

const show = (result: Partial<ExamResult>) =>
  render(
    <SafeArea>
      <ExamResults onBack={jest.fn()} result={makeResult(result)} />
    </SafeArea>,
  );

const seen = (text: string | RegExp) => expect(screen.getByText(text)).toBeTruthy();

test('all questions of a paper can be read, or only the wrong ones of each stage', async () => {
  // Theory gets one right, one wrong and one unanswered question; comprehensive has nothing wrong,
  // so its filtered list is empty.
  show({ stages: [stage('theory', ['A', 'B', '']), stage('comprehensive', ['A', 'A'])] });
  seen('理论机考 92.5 / 100 分 · 未通过');
  seen('答对 1 题 · 未答 1 题');
  await press('下一题');
  seen('第 2 / 3 题');
  seen('theory 2');

  // The second question was showing. The filter leaves two, B and the unanswered one, and goes
  // back to the first of them.
  await press('只看错题', 'checkbox');
  seen('第 1 / 2 题');
  await press('下一题');
  seen('未作答');
  // The answers built above have inWrongBook true, yet the note must stay away, because
  // PaperBrowser overrides it.
  expect(screen.queryByText(/已在对应错题库中/)).toBeNull();

  // The filter outlives the change of stage, which is why this one shows the empty text.
  await press('综合问答', 'tab');
  seen('该科目没有错题');
  await press('只看错题', 'checkbox');
  seen('第 1 / 2 题');
});

// The first time lies just after midnight, where the hour must read 00. The second can't be read
// as a time, so it is expected to appear as it came.
test.each([
  ['2026-09-12 00:05:09', '超视距驾驶员 · 2026/9/12 00:05:09'],
  ['九月十二日', '超视距驾驶员 · 九月十二日'],
])('a paper without stages still has its verdict, and the time "%s"', (completedAt, line) => {
  show({ completedAt });
  seen('考试未通过');
  seen(line);
  expect(screen.queryByRole('tab')).toBeNull();
});

test('whoever comes back to a paper finds the question they were reading', async () => {
  logIn();
  const paper = makeResult({ stages: [stage('theory', ['A', 'B'])] });
  // A second request would never settle, so on the way back the paper has to come from what was
  // already there.
  jest
    .mocked(fetchExamDetail)
    .mockResolvedValueOnce(paper)
    .mockReturnValue(new Promise(() => {}));
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': () => <ExamPaperPage examId="7" />,
    './message.tsx': () => null,
  });
  // Lets the first request settle, so that the paper is there before the press.
  await act(async () => {});
  await press('下一题');
  await act(async () => router.push('/message'));
  await act(async () => router.back());
  seen('第 2 / 2 题');
});
