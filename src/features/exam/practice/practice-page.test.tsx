/*
 * Drives the practice page through a router with the service functions mocked and the clock faked,
 * so that waits can be crossed to the millisecond. `open` mounts the page beside an empty second
 * route, and `leave` and `comeBack` move between the two. What counts is what the screen shows,
 * which sounds are asked for and which answers are sent. The default plan has the questions 7, 8
 * and 9.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { ApiError } from '@/core/http';
import {
  fetchPracticePlan,
  fetchQuestions,
  removeWrongQuestion,
  sendPracticeAnswers,
} from '@/services/api/caac';
import { fakeQuestion } from '@/test/fake-question';
import { holdNextCall } from '@/test/hold-next-call';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press, settle } from '@/test/press';
import { PracticePage } from './practice-page';

jest.mock('@/services/api/caac');
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The inner function reads this one at render, when it has its value.
 */
const mockSounds = jest.fn();
jest.mock('@/features/exam/sounds/use-answer-sounds', () => ({
  useAnswerSounds: () => mockSounds,
}));

const fetchPlan = jest.mocked(fetchPracticePlan);
const fetchQuestion = jest.mocked(fetchQuestions);
const sendAnswers = jest.mocked(sendPracticeAnswers);
const removeWrong = jest.mocked(removeWrongQuestion);

/** The right answer of every question is B. */
const judge = (selectedLabel: string) => ({
  correct: selectedLabel === 'B',
  answerLabel: 'B',
  selectedLabel,
  explanation: '',
  inWrongBook: selectedLabel !== 'B',
});

beforeEach(() => {
  // This drops implementations as well as calls, so the defaults below have to be set again before
  // each test.
  jest.resetAllMocks();
  jest.useFakeTimers();
  logIn();
  fetchPlan.mockResolvedValue({ ids: ['7', '8', '9'], startIndex: 0 });
  // Only a query for a single question finds something; one without an id gets an empty list.
  fetchQuestion.mockImplementation(async (query) => {
    const list = 'questionId' in query ? [fakeQuestion(query.questionId)] : [];
    return { list, total: list.length };
  });
  sendAnswers.mockImplementation(async ([{ selectedLabel }]) => ({
    results: [judge(selectedLabel)],
  }));
});
afterEach(() => jest.useRealTimers());

async function open(props: Partial<Parameters<typeof PracticePage>[0]> = {}) {
  await act(async () =>
    openRoutes('/', {
      './_layout.tsx': Stack,
      './index.tsx': () => <PracticePage bank="theory" mode="normal" {...props} />,
      './other.tsx': () => null,
    }),
  );
  await settle();
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Finds an option by the start of its spoken label, such as `B，`, so the text and verdict behind
 * it don't matter.
 */
const choose = (label: string) => press(new RegExp(`^${label}，`), 'radio');
const leave = () => act(async () => router.push('/other'));
async function comeBack() {
  await act(async () => router.back());
  await settle();
}
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const isBlocked = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
/**
 * The answer of each call in the order of sending, including the calls that failed.
 */
const sentAnswers = () => sendAnswers.mock.calls.map(([[answer]]) => answer);

// The place is held between 0 and 2: 3 becomes 2, which is question 9, and -1 becomes 0, which is
// question 7. Question 5 isn't in the plan, so the plan's place 1 counts.
test.each<[string, startIndex: number | undefined, questionId: string | undefined, stem: string]>([
  ['where the plan says', 1, undefined, '题目8'],
  ['at the question that was asked for', 1, '9', '题目9'],
  ['where the plan says without that question', 1, '5', '题目8'],
  ['at the first one without a word of the plan', undefined, undefined, '题目7'],
  ['at the last one for a place behind it', 3, undefined, '题目9'],
  ['at the first one for a place before it', -1, undefined, '题目7'],
])('a run starts %s', async (_, startIndex, questionId, stem) => {
  fetchPlan.mockResolvedValue({ ids: ['7', '8', '9'], startIndex });
  await open({ questionId });
  expect(shows(stem)).toBe(true);
});

test('a right answer leads on after a moment, a wrong one waits, and the end counts them', async () => {
  await open();
  await choose('B');
  expect(mockSounds).toHaveBeenLastCalledWith(true);
  expect(isBlocked('下一题')).toBe(true);
  // The move comes at 500 ms, so at 499 the first question must still be there.
  await pass(499);
  expect(shows('题目7')).toBe(true);
  await pass(1);
  // Both are meant for the first question, and a little late.
  await press('下一题');
  await choose('B');
  expect(shows('题目8') && sentAnswers().length === 1).toBe(true);
  await settle();
  await choose('A');
  expect(mockSounds).toHaveBeenLastCalledWith(false);
  await pass(1000);
  expect(shows('题目8') && shows('在错题库中')).toBe(true);

  await press('移出错题库');
  await press('重新作答本题');
  expect(shows('已练过')).toBe(true);
  await choose('B');
  // The B just chosen was dropped, because answering anew keeps the page busy for a moment. The
  // two sends are B for question 7 and A for question 8.
  expect(sentAnswers()).toHaveLength(2);
  await settle();
  await choose('C');
  await press('下一题');
  await settle();
  await choose('B');
  expect(shows('本轮练习结束')).toBe(false);
  await pass(500);
  expect(shows('本轮练习结束')).toBe(true);
  // The later C replaces A for question 8, so it counts once: 3 answered, 2 right, and 66.7 rounds
  // to 67%.
  expect(['3', '2', '67%'].every(shows)).toBe(true);
  // B, A, C and B make four sends. Answering anew is a new answer with its own id, not a repeat.
  expect(new Set(sentAnswers().map(({ requestId }) => requestId)).size).toBe(4);
});

test('an answer without a verdict is sent again as it was, also after the page was left', async () => {
  await open();
  sendAnswers.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await choose('A');
  expect(shows('网络异常') && isBlocked('下一题')).toBe(true);
  // An answer without a verdict closes the options, so this B is never sent.
  await choose('B');
  sendAnswers.mockResolvedValueOnce({ results: [] });
  await press('重试判题');
  expect(shows('未收到判题结果，请重试')).toBe(true);

  const answer = holdNextCall(sendAnswers);
  await press('重试判题');
  await leave();
  await comeBack();
  await act(async () => answer({ results: [judge('A')] }));
  // The verdict came for a visit that was over, so it is dropped without a sound and the answer
  // can still be sent again.
  expect(mockSounds).not.toHaveBeenCalled();
  await press('重试判题');
  expect(shows('回答错误') && !isBlocked('下一题')).toBe(true);

  const [first, ...others] = sentAnswers();
  expect(first).toMatchObject({ bank: 'theory', questionId: '7', selectedLabel: 'A' });
  // The whole answer is compared, so the request id has to be the same in all four sends.
  expect(others).toEqual([first, first, first]);
});

test('nothing moves on behind another page', async () => {
  await open();
  await choose('B');
  await leave();
  // Longer than the 500 ms after which a right answer would have led on.
  await pass(1000);
  await comeBack();
  expect(shows('题目7') && shows('回答正确')).toBe(true);
  await press('下一题');
  expect(shows('题目8')).toBe(true);
});

test('a question goes out of the wrong book once the server has done it', async () => {
  const question = { ...fakeQuestion('7'), inWrongBook: true };
  fetchQuestion.mockResolvedValue({ list: [question], total: 1 });
  await open({ mode: 'wrong' });
  // `toEqual` overlooks the undefined `categoryId`. The second argument is true only in the mode
  // `normal`.
  expect(fetchPlan.mock.calls).toEqual([[{ bank: 'theory', mode: 'wrong' }, false]]);
  removeWrong.mockRejectedValueOnce(new ApiError(500, '服务异常'));
  await press('移出错题库');
  expect(shows('服务异常') && shows('在错题库中')).toBe(true);
  await press('移出错题库');
  expect(removeWrong).toHaveBeenLastCalledWith('theory', '7');
  expect(shows('服务异常') || shows('在错题库中') || shows('移出错题库')).toBe(false);
  // No answer was given here, so without the mark of the book the question counts as not
  // practised.
  expect(shows('未练过')).toBe(true);
});

test('the last question stays for a short wait, and can no longer be answered', async () => {
  await open();
  // Keeps the second question on its way while the clock runs.
  const answer = holdNextCall(fetchQuestion);
  await press('下一题');
  await choose('A');
  expect(shows('题目7')).toBe(true);
  await pass(400);
  expect(shows('题目7')).toBe(false);
  expect(shows('正在加载题库…')).toBe(true);
  await act(async () => answer({ list: [], total: 0 }));
  expect(shows('题目已停用，请返回重新进入练习')).toBe(true);
  await press('重新加载');
  expect(shows('题目8')).toBe(true);
  expect(sendAnswers).not.toHaveBeenCalled();
});

test('a plan that failed is asked for again at the return, and then kept', async () => {
  fetchPlan.mockRejectedValueOnce(new ApiError(500, '服务异常'));
  await open();
  expect(shows('服务异常')).toBe(true);
  // The first return finds no plan and asks again, the second finds one and keeps it, which makes
  // two calls with the one at the start.
  for (let visit = 0; visit < 2; visit += 1) {
    await leave();
    await comeBack();
    expect(shows('题目7')).toBe(true);
  }
  expect(fetchPlan).toHaveBeenCalledTimes(2);
});
