/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import {
  advanceExam,
  type Bank,
  checkExamAnswer,
  type ExamStage,
  fetchCaacDashboard,
  fetchExamDetail,
  fetchFailedExams,
  fetchQuestions,
  type LicenseLevel,
  sendPracticeAnswers,
  startExam,
  submitExam,
} from '@/services/api/caac';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { findQuestion } from '../world/exam/question-bank';

let sandbox: Sandbox;

// Each test gets services of its own, so exams and wrong books don't carry over.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  // Somebody who has practised nothing yet.
  logIn(sandbox, sandbox.world.accounts[3]);
});

afterEach(async () => {
  // Some tests pin Date.now; without this the next one would begin with a stopped clock.
  jest.restoreAllMocks();
  await sandbox.close();
});

/**
 * The mark has to be set before the exam starts, since it is the start that picks it up and gives
 * five questions and half a minute.
 */
async function startShort(level: LicenseLevel) {
  const { phone } = sandbox.world.accounts[3];
  await request('/try/exam/short', { method: 'POST', data: { phone } });
  return startExam(level);
}

/** Answers all questions, the first ones wrongly. */
const answer = ({ ticket, bank, questions }: ExamStage, wrong = 0) => ({
  ticket,
  answers: questions.map(({ questionId, options }, place) => {
    // The label comes from the server's own bank, because the questions sent to the app don't
    // include it.
    const right = findQuestion(bank, questionId)?.answerLabel ?? '';
    const other = options.find(({ label }) => label !== right)?.label ?? '';
    // With wrong = 2 and five questions, places 0 and 1 get another label and places 2 to 4 the
    // right one, which scores 60.
    return { questionId, selectedLabel: place < wrong ? other : right };
  }),
});

/**
 * The numbers come in the dashboard's order: theory, special, comprehensive.
 */
const countWrong = async () =>
  (await fetchCaacDashboard()).banks.map(({ wrongTotal }) => wrongTotal);

const findOne = async (bank: Bank, questionId: string) =>
  (await fetchQuestions({ bank, questionId, limit: 1 })).list[0];

// A paper that is 5 seconds late still counts in full. One that is 60 seconds late is ignored, and
// only the answer checked while the stage ran remains.
test.each([
  ['some seconds', 5, 5],
  ['a minute', 60, 1],
])('a paper that comes %s late', async (_, seconds, correct) => {
  const stage = await startShort('vlos');
  const paper = answer(stage);
  const [{ questionId, selectedLabel }] = paper.answers;
  // Checked before the clock is moved, so the server already holds this one answer whatever
  // happens to the paper.
  await checkExamAnswer(stage.ticket, questionId, selectedLabel);

  const end = stage.deadline + seconds * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(end);
  const { stages } = await submitExam(paper);
  expect(stages).toMatchObject([{ correct, unanswered: 5 - correct }]);
});

test('a failed exam of two stages is handed in twice, and counts once', async () => {
  const theory = await startShort('bvlos');
  const paper = answer(theory, 2);
  // The first answer is wrong and the third is right; the two are followed through to the wrong
  // book at the end.
  const [slip, , known] = paper.answers;
  // The tally may already hold answers of others, so the later expectations add 1 to these numbers
  // instead of naming fixed ones.
  const before = await findOne('theory', slip.questionId);
  const verdict = await checkExamAnswer(theory.ticket, slip.questionId, slip.selectedLabel);
  expect(verdict).toMatchObject({ correct: false, selectedLabel: slip.selectedLabel });

  // The first choice counts, and so does the first paper.
  const corrected = { ...paper, answers: [answer(theory).answers[0], ...paper.answers.slice(1)] };
  const second = await advanceExam(corrected);
  // The time of the second one begins when its paper arrives, which may take more than one try.
  const now = second.serverTime + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  // This paper is entirely right, yet it leads to the same second stage with a fresh half minute.
  // The result below still has 3 correct, so the first paper stood.
  const again = await advanceExam(answer(theory));
  expect(again).toEqual({ ...second, serverTime: now, deadline: now + 30_000 });
  await expect(submitExam(paper)).rejects.toThrow('还有一个科目');
  // Two theory answers are wrong by now, but the wrong books stay empty until the whole exam has
  // ended.
  expect(await countWrong()).toEqual([0, 0, 0]);

  const empty = { ticket: second.ticket, answers: [] };
  const result = await submitExam(empty);
  expect(result).toMatchObject({
    passed: false,
    saved: true,
    stages: [
      { bank: 'theory', correct: 3, unanswered: 0, score: 60 },
      { bank: 'comprehensive', correct: 0, unanswered: second.questions.length, score: 0 },
    ],
  });
  // Submitting again gives the same result, and the list of failed exams below still has a single
  // entry.
  expect(await submitExam(empty)).toEqual(result);
  await expect(checkExamAnswer(second.ticket, second.questions[0].questionId, 'A')).rejects.toThrow(
    '已经结束',
  );

  const { list, total } = await fetchFailedExams();
  expect([total, list[0].wrongCount]).toEqual([1, 2 + second.questions.length]);
  expect(await fetchExamDetail(list[0].examId)).toEqual(result);

  // The 2 wrong theory answers and all the unanswered questions of the second stage have entered
  // the wrong books.
  expect(await countWrong()).toEqual([2, 0, second.questions.length]);
  expect(await findOne('theory', slip.questionId)).toMatchObject({
    inWrongBook: true,
    userWrongCount: 1,
    wrongCount: before.wrongCount + 1,
    attemptCount: before.attemptCount + 1,
  });
  expect(await findOne('theory', known.questionId)).toMatchObject({ inWrongBook: false });
  // The attemptCount was read when the second stage opened. It is expected unchanged: an
  // unanswered question enters the wrong book without counting as an attempt.
  const { questionId, attemptCount } = second.questions[0];
  expect(await findOne('comprehensive', questionId)).toMatchObject({
    inWrongBook: true,
    attemptCount,
  });
});

test('an exam that was passed is only shown', async () => {
  const stage = await startShort('vlos');
  // One wrong answer of five still passes, so the slip must show up neither in the failed exams
  // nor in the wrong book.
  const result = await submitExam(answer(stage, 1));
  expect(result).toMatchObject({ passed: true, saved: false });
  expect((await fetchFailedExams()).total).toBe(0);
  expect(await countWrong()).toEqual([0, 0, 0]);
});

test('an answer of practice that is sent again under its name counts once', async () => {
  const { list } = await fetchQuestions({ bank: 'special', mode: 'normal', offset: 0, limit: 20 });
  const { questionId, attemptCount, options } = list[0];
  const right = findQuestion('special', questionId)?.answerLabel;
  const selectedLabel = options.find(({ label }) => label !== right)?.label ?? '';
  const send = (requestId: string) =>
    sendPracticeAnswers([{ bank: 'special', questionId, selectedLabel, requestId }]);
  const first = await send('one');
  expect(first.results).toMatchObject([{ correct: false, inWrongBook: true }]);
  // The same requestId returns the first result and adds nothing to the counts.
  expect(await send('one')).toEqual(first);
  expect(await findOne('special', questionId)).toMatchObject({
    userWrongCount: 1,
    attemptCount: attemptCount + 1,
  });
  // A new requestId makes the same choice a new attempt, so the count of this person rises to 2.
  await send('two');
  expect(await findOne('special', questionId)).toMatchObject({ userWrongCount: 2 });
});
