/*
 * Serves practice: a dashboard of progress, lists of questions, a plan of ids to work through, the
 * recording of answers and the removal from the wrong book. What somebody has done lives in
 * world.practice, and these handlers keep nothing between calls. Lists and plans both come from
 * listQuestions, so that what is shown and what is practised follow one order. Answers go in
 * through practice.answer, and the next dashboard counts them.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import { type Bank, QUESTIONS, type Question, TOPICS } from '../world/exam/question-bank';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { cutRows, readBank, readQuestion, readRows, toPercent, toQuestion } from './caac-questions';

/** Fewer theory questions say too little about the exam. */
const MIN_SAMPLE = 60;
/** So many of the questions that people get wrong most are worth a list. */
const DIFFICULT_COUNT = 50;

export function registerCaac(router: ApiRouter, { practice }: World) {
  router.post('/api/v1/caac/dashboard', ({ account }) => {
    const { practised, wrongBook } = practice.learnerOf(account);

    // Covers a whole bank unless a part of it is given, as the categories do with the special one.
    function toProgress(bank: Bank, questions = QUESTIONS[bank]) {
      // A question not practised yet yields an empty array, which flatMap drops, while a wrong
      // answer stays in as false. Of true, false and nothing, two are answered and the accuracy is
      // 50.
      const answers = questions.flatMap((question) => practised.get(question) ?? []);
      const right = answers.filter(Boolean).length;
      return {
        bank,
        answered: answers.length,
        total: questions.length,
        coverage: toPercent(answers.length, questions.length),
        accuracy: toPercent(right, answers.length),
        wrongTotal: questions.filter((question) => wrongBook.has(question)).length,
      };
    }

    const theory = toProgress('theory');
    return {
      estimate: toEstimate(theory),
      banks: [theory, toProgress('special'), toProgress('comprehensive')],
      categories: TOPICS.map(({ id, name }) => ({
        ...toProgress('special', ofCategory(QUESTIONS.special, id)),
        categoryId: id,
        categoryName: name,
      })),
    };
  });

  /** In the order in which they show and are practised. */
  function listQuestions(account: Account, bank: Bank, mode: unknown): readonly Question[] {
    if (mode === 'wrong') {
      const { wrongBook } = practice.learnerOf(account);
      // The wrong book keeps the order in which questions were added, so reversing puts the latest
      // first. Spreading makes a copy, and the book itself stays as it is.
      return [...wrongBook].filter((question) => question.bank === bank).toReversed();
    }
    // A mode that is neither "wrong" nor "difficult", or none, gives the whole bank in its own
    // order.
    if (mode !== 'difficult') return QUESTIONS[bank];
    const countWrong = (question: Question) => practice.tallyOf(question).wrong;
    // The count doubles as the filter: 0 is falsy, so questions nobody got wrong drop out even if
    // the list stays short. The sort is stable, and equal counts keep the order of the bank.
    return QUESTIONS[bank]
      .filter(countWrong)
      .toSorted((one, other) => countWrong(other) - countWrong(one))
      .slice(0, DIFFICULT_COUNT);
  }

  router.post('/api/v1/caac/questions', ({ account, body }) => {
    const bank = readBank(body);
    const { questionId, mode } = body;
    // A questionId takes precedence over the mode. An unknown one gives an empty list, not a
    // refusal.
    const found = questionId
      ? QUESTIONS[bank].filter(({ id }) => id === questionId)
      : listQuestions(account, bank, mode);
    return cutRows(found, body, (question) => toQuestion(practice, account, question));
  });

  router.post('/api/v1/caac/plan', ({ account, body }) => {
    const { categoryId, mode, resume } = body;
    const all = listQuestions(account, readBank(body), mode);
    const questions = categoryId ? ofCategory(all, Number(categoryId)) : all;
    const { practised } = practice.learnerOf(account);
    // Resuming looks for the first question without an answer, right or wrong. If there is none,
    // findIndex gives -1, which Math.max below turns into 0.
    const next = resume ? questions.findIndex((question) => !practised.has(question)) : 0;
    // Who has practised all begins again.
    return { ids: questions.map(({ id }) => id), startIndex: Math.max(0, next) };
  });

  router.post('/api/v1/caac/answers', ({ account, body }) => {
    // The whole batch is read and checked before any answer is recorded, so one bad row refuses
    // all of them and nothing is half counted.
    const answers = readRows(body.answers).map((answer) => ({
      question: readQuestion(answer),
      label: readText(answer.selectedLabel),
      requestId: readText(answer.requestId),
    }));
    // The requestId is what lets an answer that is sent again count once, so an empty one can't be
    // accepted.
    if (!answers.every(({ requestId }) => requestId)) throw new Refusal('作答编号不能为空');
    return {
      results: answers.map(({ question, label, requestId }) =>
        practice.answer(account, question, label, requestId),
      ),
    };
  });

  router.post('/api/v1/caac/wrong/remove', ({ account, body }) => {
    practice.learnerOf(account).wrongBook.delete(readQuestion(body));
  });
}

const ofCategory = (questions: readonly Question[], id: number) =>
  questions.filter(({ categoryId }) => categoryId === id);

/**
 * The accuracy covers answered questions only, and coverage brings in the rest: accuracy 80 and
 * coverage 50 give 64 + 10 = 74. Below the minimum sample the probability is null, while
 * sampleSize and minSample still tell how much is missing.
 */
const toEstimate = ({
  answered,
  coverage,
  accuracy,
}: Record<'answered' | 'coverage' | 'accuracy', number>) => ({
  probability: answered < MIN_SAMPLE ? null : Math.round(0.8 * accuracy + 0.2 * coverage),
  sampleSize: answered,
  minSample: MIN_SAMPLE,
  description: '按顺序练习的覆盖率和最近作答的正确率估算，仅供参考，不代表实际考试结果。',
});
