import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { findByPhone, readCount, readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { EXAM_RULES } from '../world/exam/exam-rules';
import type { ExamOutcome, Stage } from '../world/exam/exams';
import {
  type Bank,
  findQuestion,
  QUESTIONS,
  type Question,
  TOPICS,
} from '../world/exam/question-bank';
import type { Account } from '../world/people';
import type { World } from '../world/world';

/** Fewer theory questions say too little about the exam. */
const MIN_SAMPLE = 60;
/** So many of the questions that people get wrong most are worth a list. */
const DIFFICULT_COUNT = 50;

export function registerCaac(router: ApiRouter, world: World, tryCalls: TryCalls) {
  const { practice, exams } = world;

  router.post('/api/v1/caac/dashboard', ({ account }) => {
    const { practised, wrongBook } = practice.learnerOf(account);

    function toProgress(bank: Bank, questions = QUESTIONS[bank]) {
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
      return [...wrongBook].filter((question) => question.bank === bank).toReversed();
    }
    if (mode !== 'difficult') return QUESTIONS[bank];
    const countWrong = (question: Question) => practice.tallyOf(question).wrong;
    return QUESTIONS[bank]
      .filter(countWrong)
      .toSorted((one, other) => countWrong(other) - countWrong(one))
      .slice(0, DIFFICULT_COUNT);
  }

  function toQuestion(account: Account, question: Question) {
    const { practised, wrongBook, wrongCounts } = practice.learnerOf(account);
    const { attempts, wrong } = practice.tallyOf(question);
    return {
      questionId: question.id,
      stem: question.stem,
      options: question.options,
      categoryName: question.categoryName,
      answered: practised.has(question),
      inWrongBook: wrongBook.has(question),
      wrongCount: wrong,
      attemptCount: attempts,
      wrongRate: toPercent(wrong, attempts),
      userWrongCount: wrongCounts.get(question) ?? 0,
    };
  }

  router.post('/api/v1/caac/questions', ({ account, body }) => {
    const bank = readBank(body);
    const { questionId, mode } = body;
    const found = questionId
      ? [findQuestion(bank, questionId) ?? []].flat()
      : listQuestions(account, bank, mode);
    return cutRows(found, body, (question) => toQuestion(account, question));
  });

  router.post('/api/v1/caac/plan', ({ account, body }) => {
    const { categoryId, mode, resume } = body;
    const all = listQuestions(account, readBank(body), mode);
    const questions = categoryId ? ofCategory(all, Number(categoryId)) : all;
    const { practised } = practice.learnerOf(account);
    const next = resume ? questions.findIndex((question) => !practised.has(question)) : 0;
    // Who has practised all begins again.
    return { ids: questions.map(({ id }) => id), startIndex: Math.max(0, next) };
  });

  router.post('/api/v1/caac/answers', ({ account, body }) => {
    const answers = readRows(body.answers).map((answer) => ({
      question: readQuestion(answer),
      label: readText(answer.selectedLabel),
      requestId: readText(answer.requestId),
    }));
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

  router.post('/api/v1/caac/exam/rules', () => ({ rules: EXAM_RULES }));

  const toStage = ({ exam, bank, ticket, questions, deadline }: Stage) => ({
    examId: exam.id,
    bank,
    ticket,
    questions: questions.map((question) => toQuestion(exam.account, question)),
    rule: exam.rule,
    deadline,
    serverTime: Date.now(),
  });

  const toResult = (account: Account, outcome: ExamOutcome) => ({
    rule: outcome.rule,
    completedAt: outcome.completedAt,
    passed: outcome.passed,
    saved: !outcome.passed,
    stages: outcome.stages.map((stage) => ({
      ...stage,
      questions: stage.questions.map(({ question, answer }) => ({
        question: toQuestion(account, question),
        answer,
      })),
    })),
  });

  router.post('/api/v1/caac/exam/start', ({ account, body }) => {
    const stage = exams.start(account, readText(body.level));
    if (!stage) throw new Refusal('请选择执照等级');
    return toStage(stage);
  });

  function readStage(account: Account, { ticket }: Fields): Stage {
    const stage = exams.find(account, ticket);
    if (!stage) throw new Refusal('本场考试不存在，请重新开始');
    return stage;
  }

  router.post('/api/v1/caac/exam/answer', ({ account, body }) => {
    const stage = readStage(account, body);
    const question = readQuestion({ ...body, bank: stage.bank });
    if (!stage.questions.includes(question)) throw new Refusal('试卷里没有这道题');
    const verdict = exams.check(stage, question, readText(body.selectedLabel));
    if (!verdict) throw new Refusal('本科目已经结束，不能再作答');
    return verdict;
  });

  function handIn(account: Account, body: Fields) {
    const stage = readStage(account, body);
    const choices = readRows(body.answers).map((answer): [Question, string] => [
      readQuestion({ ...answer, bank: stage.bank }),
      readText(answer.selectedLabel),
    ]);
    return exams.handIn(stage, new Map(choices.filter(([one]) => stage.questions.includes(one))));
  }

  router.post('/api/v1/caac/exam/advance', ({ account, body }) => {
    const next = handIn(account, body);
    if (!('ticket' in next)) throw new Refusal('这是最后一个科目，请直接交卷');
    return toStage(next);
  });

  router.post('/api/v1/caac/exam/submit', ({ account, body }) => {
    const outcome = handIn(account, body);
    if ('ticket' in outcome) throw new Refusal('还有一个科目没有完成');
    return toResult(account, outcome);
  });

  router.post('/api/v1/caac/exam/failed', ({ account, body }) =>
    cutRows(exams.failedOf(account), body, ({ examId, rule, completedAt, stages }) => ({
      examId,
      licenseLevel: rule.level,
      theoryScore: stages[0].score,
      comprehensiveScore: stages[1]?.score ?? null,
      completedAt,
      wrongCount: stages.reduce(
        (sum, { questions, correct }) => sum + questions.length - correct,
        0,
      ),
    })),
  );

  router.post('/api/v1/caac/exam/detail', ({ account, body }) => {
    const paper = exams
      .failedOf(account)
      .find(({ examId }) => String(examId) === String(body.examId));
    if (!paper) throw new Refusal('试卷不存在');
    return toResult(account, paper);
  });

  tryCalls.add(
    'exam/short',
    "Somebody's next mock exam has five questions in each stage, and half a minute for them",
    { phone: world.ready.user.phone },
    ({ body }) => {
      exams.shortDue.add(findByPhone(world, body.phone));
    },
  );
}

const ofCategory = (questions: readonly Question[], id: number) =>
  questions.filter(({ categoryId }) => categoryId === id);

function readBank({ bank }: Fields): Bank {
  const name = readText(bank);
  if (!Object.hasOwn(QUESTIONS, name)) throw new Refusal('题库不存在');
  return name as Bank;
}

function readQuestion(fields: Fields): Question {
  const question = findQuestion(readBank(fields), fields.questionId);
  if (!question) throw new Refusal('题目不存在');
  return question;
}

const readRows = (value: unknown): Fields[] => (Array.isArray(value) ? value : []);

/** The rows from `offset` on, as the trainer pages them. */
export function cutRows<Row>(
  rows: readonly Row[],
  { offset, limit }: Fields,
  show: (row: Row) => object,
) {
  const start = Number(offset ?? 0) || 0;
  const list = rows.slice(start, start + readCount(limit, 20));
  return { list: list.map(show), total: rows.length };
}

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

/** With one decimal. */
const toPercent = (part: number, whole: number) =>
  whole ? Math.round((part / whole) * 1000) / 10 : 0;
