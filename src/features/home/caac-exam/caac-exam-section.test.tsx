/*
 * Renders the exam section inside a small set of routes and compares the texts of its buttons with
 * what the mocked dashboard says. Holding an answer back shows the waiting state, and going to
 * another page and back shows the reload. Expected numbers follow from the bank builders at the
 * top.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { type CaacDashboard, fetchCaacDashboard, type ProgressItem } from '@/services/api/caac';
import { holdNextCall } from '@/test/hold-next-call';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { CaacExamSection } from './caac-exam-section';

jest.mock('@/services/api/caac');

const fetchDashboard = jest.mocked(fetchCaacDashboard);
/**
 * A spy without a replacement still calls the real push, so pages do open.
 */
const opened = jest.spyOn(router, 'push');

const ITEM = { answered: 0, total: 600, coverage: 0, accuracy: 0, wrongTotal: 0 };
/**
 * The wrong answers add up to 3 + 2 + 1 = 6. `theory` comes last in its spread and so can override
 * any value of that bank.
 */
const toBanks = (theory: Partial<ProgressItem> = {}): ProgressItem[] => [
  { ...ITEM, bank: 'theory', wrongTotal: 3, ...theory },
  { ...ITEM, bank: 'special', wrongTotal: 2 },
  { ...ITEM, bank: 'comprehensive', answered: 36, total: 120, wrongTotal: 1 },
];
/**
 * Without a probability there is no estimate to show. The two categories are what '2 个专项' counts.
 */
const toDashboard = (banks: ProgressItem[], probability?: number): CaacDashboard => ({
  estimate: { probability, sampleSize: 150, minSample: 100, description: '' },
  banks,
  categories: [ITEM, ITEM].map((item) => ({ ...item, bank: 'special' })),
});

beforeEach(() => {
  jest.clearAllMocks();
  logIn();
});

async function openSection() {
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': CaacExamSection,
    './caac/[feature].tsx': () => null,
  });
  await act(async () => {});
}

/**
 * Every entry of the section is a button, so this gives the whole section in its order on the
 * page.
 */
const shownTexts = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

/**
 * The buttons before any answer: unknown numbers are dashes, never zeros.
 */
const WAITING = [
  '顺序练习正在读取学习进度…开始练习',
  '练题进度—练习后查看通过率估计与各类目进度',
  '专项练习— 个专项 · 独立进度',
  '模拟考试按执照等级 · 随机组卷',
  '综合问答— / — 题',
  '错题库— 题',
  '易错题全站答错统计',
  '语音包',
];

// The cases cover the edges: no answers yet, some, all of them, and a dashboard without banks. An
// estimate of 0% must still be shown as one, and an empty bank list gives 0 mistakes but dashes
// for the missing bank.
test.each<[string, CaacDashboard, string[]]>([
  [
    'a beginner',
    toDashboard(toBanks()),
    [
      '顺序练习共 600 题 · 已练 0 题开始练习',
      '练题进度0%练习后查看通过率估计与各类目进度',
      '专项练习2 个专项 · 独立进度',
      '综合问答36 / 120 题',
      '错题库6 题',
    ],
  ],
  [
    'somebody in the midst of it',
    toDashboard(toBanks({ answered: 150, coverage: 25 }), 72.5),
    [
      '顺序练习共 600 题 · 已练 150 题继续练习',
      '练题进度25%超视距理论通过率估计 72.5% · 查看估算依据',
    ],
  ],
  [
    'somebody who has practised all',
    toDashboard(toBanks({ answered: 600, coverage: 100 }), 0),
    [
      '顺序练习共 600 题 · 已练 600 题重新练习',
      '练题进度100%超视距理论通过率估计 0% · 查看估算依据',
    ],
  ],
  [
    'an exam without questions',
    toDashboard([]),
    ['顺序练习理论考试题库开始练习', WAITING[1], '综合问答— / — 题', '错题库0 题'],
  ],
])('%s reads the own progress', async (_, dashboard, texts) => {
  const answer = holdNextCall(fetchDashboard);
  await openSection();
  expect(shownTexts()).toEqual(WAITING);
  await act(async () => answer(dashboard));
  // Only the texts that matter to the case are listed; other buttons may differ from them.
  expect(shownTexts()).toEqual(expect.arrayContaining(texts));
});

test('the progress is asked for again after a failure and on every return', async () => {
  fetchDashboard.mockRejectedValueOnce(new ApiError(500, '服务异常'));
  await openSection();
  // The error is a button too and comes third, below the two cards. The first card stops saying
  // that it reads the progress, and the dashes stay.
  expect(shownTexts()).toEqual(
    WAITING.toSpliced(2, 0, '服务异常 · 点击重试').with(0, '顺序练习理论考试题库开始练习'),
  );
  fetchDashboard.mockResolvedValueOnce(toDashboard(toBanks()));
  await press(/点击重试/);
  expect(shownTexts()).toContain('错题库6 题');

  // Any other page would do; it is opened only to return from it.
  await press(/^模拟考试/);
  const answer = holdNextCall(fetchDashboard);
  await act(async () => router.back());
  // After the return the old numbers give way to the waiting texts until the new answer is there.
  expect(shownTexts()).toEqual(WAITING);
  await act(async () => answer(toDashboard([])));
  expect(shownTexts()).toContain('错题库0 题');
});

test('an answer that arrives after the return counts too', async () => {
  fetchDashboard.mockResolvedValue(toDashboard(toBanks()));
  await openSection();
  fetchDashboard.mockResolvedValue(toDashboard(toBanks({ wrongTotal: 4 })));
  // This act is not awaited, so the old sum of 6 still stands while the new answer is on its way.
  act(() => noteChange('learning'));
  expect(shownTexts()).toContain('错题库6 题');
  await act(async () => {});
  // Theory now has 4 wrong answers instead of 3, and 4 + 2 + 1 = 7.
  expect(shownTexts()).toContain('错题库7 题');
});

test('of two presses in a row only the first opens its page', async () => {
  fetchDashboard.mockResolvedValue(toDashboard([]));
  await openSection();
  const [sequential, progress] = screen.getAllByRole('button');
  // Both clicks happen in one act, before the first navigation can take the buttons away.
  await act(async () => {
    fireEvent.click(sequential);
    fireEvent.click(progress);
  });
  expect(opened.mock.calls).toEqual([
    [{ pathname: '/caac/[feature]', params: { feature: 'sequential' } }],
  ]);
});
