/*
 * Drives an `ExamRun` through whole exams with mocked server calls and fake time. Each test opens
 * the run, starts a stage, then lets choices, clock and late answers meet in a certain order, and
 * reads the outcome from the view and from what was sent. Nothing moves on by itself: timers fire
 * only through `settle`, and a held call answers only when the test says so.
 */
import { ApiError } from '@/core/http';
import type { AnswerResult, ExamResult, ExamStage } from '@/services/api/caac';
import { holdNextCall } from '@/test/hold-next-call';
import { ExamRun } from './exam-run';

const verdict = (correct: boolean) => ({ correct, answerLabel: 'A' }) as AnswerResult;
/** The server may send more than is read. */
const PASSED = { passed: true, ticket: 'ticket of comprehensive' } as unknown as ExamResult;

/** Ten seconds for two questions, by a clock that differs from this one. */
function makeStage(bank: 'theory' | 'comprehensive', change: object = {}) {
  // Only the difference counts: 5,010,000 - 5,000,000 leaves 10,000 ms from the moment the stage
  // arrives, whatever the fake clock says.
  return {
    examId: '7',
    bank,
    ticket: `ticket of ${bank}`,
    questions: [{ questionId: '1' }, { questionId: '2' }],
    rule: { comprehensiveCount: 2 },
    serverTime: 5_000_000,
    deadline: 5_010_000,
    ...change,
  } as ExamStage;
}

const calls = {
  startExam: jest.fn(),
  checkExamAnswer: jest.fn(),
  advanceExam: jest.fn(),
  submitExam: jest.fn(),
};
const tell = jest.fn();
let run: ExamRun;
let leave: () => void;

/**
 * The async variant also lets promise callbacks run between timers, which the steps after an
 * awaited call need.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const forever = () => new Promise<never>(() => {});

async function begin(stage = makeStage('theory')) {
  calls.startExam.mockResolvedValue(stage);
  await run.start('bvlos');
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  // Wrong by default, because `choose` waits on a timer after a right verdict, and a test that
  // awaits it would hang. The defaults have to follow the reset, which drops them.
  calls.checkExamAnswer.mockResolvedValue(verdict(false));
  calls.advanceExam.mockResolvedValue(makeStage('comprehensive'));
  calls.submitExam.mockResolvedValue(PASSED);
  run = new ExamRun(calls);
  // Without this, `start` returns at once.
  leave = run.open();
});

afterEach(() => leave());

/**
 * Question ids follow the places, so `chosen('C', 'A')` answers question 1 with C and question 2
 * with A. Open questions are left out, so no labels give an empty list.
 */
const chosen = (...labels: string[]) => ({
  ticket: 'ticket of theory',
  answers: labels.map((selectedLabel, place) => ({ questionId: String(place + 1), selectedLabel })),
});

describe('at the end of the time the clock hands in', () => {
  test.each<[string, () => unknown, string[]]>([
    ['an empty paper', () => {}, []],
    ['a judged answer', () => run.choose('B', tell), ['B']],
    [
      'an answer that is being judged',
      () => {
        // The choice is stored before the server is asked, so it counts though no verdict ever
        // comes.
        calls.checkExamAnswer.mockImplementation(forever);
        run.choose('C', tell);
      },
      ['C'],
    ],
    [
      'an answer whose judging has failed, by its first choice',
      async () => {
        calls.checkExamAnswer.mockRejectedValue(new ApiError(0, '网络异常'));
        await run.choose('C', tell);
        expect(run.getView()).toMatchObject({ checkError: '网络异常', isChecking: false });
        // Another label only repeats the judging: the stored C is sent again, not B.
        await run.choose('B', tell);
        expect(calls.checkExamAnswer.mock.lastCall).toEqual(['ticket of theory', '1', 'C']);
      },
      ['C'],
    ],
    [
      'a paper through which the person has gone on',
      async () => {
        await run.choose('C', tell);
        run.showQuestion(1);
        await run.choose('A', tell);
      },
      ['C', 'A'],
    ],
  ])('%s', async (_, act, labels) => {
    await begin();
    await act();
    // The clock ticks each second. At the ninth tick time is left; at the tenth the end is reached
    // exactly, and that already counts as over.
    await settle(9000);
    expect(calls.advanceExam).not.toHaveBeenCalled();
    await settle(1000);
    expect(calls.advanceExam.mock.calls).toEqual([[chosen(...labels)]]);
    expect(run.getView()).toMatchObject({ stage: { bank: 'comprehensive' }, choices: new Map() });
  });

  test('at once when the app comes back too late', async () => {
    await begin();
    // Moves the date without firing the interval, so only the focus event can cause the hand-in.
    jest.setSystemTime(Date.now() + 60_000);
    window.dispatchEvent(new Event('focus'));
    expect(calls.advanceExam).toHaveBeenCalledTimes(1);
  });

  test('a paper that came without any time, in which nothing can be chosen', async () => {
    // The end equals the moment of arrival, so the paper is locked at once, yet it is handed in
    // only at the first tick, a second later.
    await begin(makeStage('theory', { deadline: 0, serverTime: 0 }));
    await run.choose('A', tell);
    expect(calls.checkExamAnswer).not.toHaveBeenCalled();
    expect(calls.advanceExam).not.toHaveBeenCalled();
    await settle(1000);
    expect(calls.advanceExam.mock.calls).toEqual([[chosen()]]);
  });
});

test('a hand-in that fails is sent again as it was, and only by the person', async () => {
  const before = run.getView();
  await begin();
  await run.choose('B', tell);
  calls.advanceExam.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  // The clock stops before it hands in, so fifty more seconds bring no second try.
  await settle(60_000);
  expect(calls.advanceExam).toHaveBeenCalledTimes(1);
  expect(run.getView()).toMatchObject({ stageError: '网络异常', isBusy: false });

  // Moving through the paper still works, but the kept submission blocks new choices. The second
  // hand-in therefore carries B alone again.
  run.showQuestion(1);
  await run.choose('A', tell);
  expect(calls.checkExamAnswer).toHaveBeenCalledTimes(1);
  await run.handIn();
  expect(calls.advanceExam.mock.calls).toEqual([[chosen('B')], [chosen('B')]]);
  expect(run.getView()).toMatchObject({ stage: { bank: 'comprehensive' }, stageError: '' });

  // The first call marks the run as busy before it waits, so the second returns without sending.
  await Promise.all([run.handIn(), run.handIn()]);
  expect(calls.submitExam).toHaveBeenCalledTimes(1);
  expect(run.getView()).toEqual({ ...before, result: PASSED });
});

test('a right answer stays for a moment, then the next question shows, and at last the sheet', async () => {
  calls.checkExamAnswer.mockResolvedValue(verdict(true));
  await begin();
  // Not awaited, since it ends only after time that the test has yet to let pass.
  run.choose('A', tell);
  await settle(499);
  expect(run.getView()).toMatchObject({ index: 0, isChecking: true });
  // Both are ignored while the right answer still shows, which is why `tell` hears two verdicts
  // and not three.
  run.showQuestion(1);
  run.choose('B', tell);
  await settle(1);
  expect(run.getView()).toMatchObject({ index: 1, isChecking: false, isSheetOpen: false });
  run.choose('A', tell);
  await settle(500);
  expect(run.getView()).toMatchObject({ index: 1, isSheetOpen: true });
  expect(tell.mock.calls).toEqual([[true], [true]]);
});

// Each case brings the run to a waiting point and returns the step that lets the late event happen
// after the exam was left.
test.each<[string, () => Promise<() => unknown>]>([
  [
    'the start',
    async () => {
      const answer = holdNextCall(calls.startExam);
      run.start('vlos');
      return () => answer(makeStage('theory'));
    },
  ],
  [
    'a verdict',
    async () => {
      await begin();
      const answer = holdNextCall(calls.checkExamAnswer);
      run.choose('A', tell);
      return () => answer(verdict(true));
    },
  ],
  [
    'a hand-in',
    async () => {
      await begin();
      const answer = holdNextCall(calls.advanceExam);
      run.handIn();
      return () => answer(makeStage('comprehensive'));
    },
  ],
  [
    'the clock',
    async () => {
      await begin();
      return () => settle(20_000);
    },
  ],
])('%s comes too late for an exam that was left', async (_, act) => {
  const before = run.getView();
  const finish = await act();
  leave();
  // Open again, so being closed can't be what holds the late answer back; the raised counters have
  // to do it.
  run.open();
  await finish();
  await settle(1000);
  expect(run.getView()).toEqual(before);
  expect(tell).not.toHaveBeenCalled();
  expect(calls.submitExam).not.toHaveBeenCalled();
});

test('a verdict that comes after the hand-in is dropped, and a left screen starts nothing', async () => {
  await begin();
  const answer = holdNextCall(calls.checkExamAnswer);
  const failure = holdNextCall(calls.advanceExam);
  run.choose('A', tell);
  // Makes the pending verdict worthless. The hand-in then fails, so the same stage stays and would
  // show a verdict that had slipped in.
  run.handIn();
  answer(verdict(true));
  failure(Promise.reject(new ApiError(0, '网络异常')));
  await settle(1000);
  expect(run.getView()).toMatchObject({ index: 0, verdicts: new Map(), isChecking: false });

  leave();
  await run.start('vlos');
  // The one call is from `begin`.
  expect(calls.startExam).toHaveBeenCalledTimes(1);
});
