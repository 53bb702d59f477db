/*
 * Runs mock exams over HTTP, while their state stays in world.exams. Starting gives a stage with a
 * ticket, and the client sends that ticket back to check single answers and to hand in the paper.
 * Advancing and submitting share handIn, whose result is either the next stage or the final
 * outcome, told apart by the property `ticket`. Failed exams can be listed and opened again
 * afterwards, in the same shape that submitting returns.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { findByPhone, readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { EXAM_RULES } from '../world/exam/exam-rules';
import type { ExamOutcome, Stage } from '../world/exam/exams';
import type { Question } from '../world/exam/question-bank';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { cutRows, readQuestion, readRows, toQuestion } from './caac-questions';

export function registerCaacExams(router: ApiRouter, world: World, tryCalls: TryCalls) {
  const { practice, exams } = world;

  router.post('/api/v1/caac/exam/rules', () => ({ rules: EXAM_RULES }));

  // The deadline travels with serverTime, so that the time left can be worked out even where the
  // client's clock is off.
  const toStage = ({ exam, bank, ticket, questions, deadline }: Stage) => ({
    examId: exam.id,
    bank,
    ticket,
    questions: questions.map((question) => toQuestion(practice, exam.account, question)),
    rule: exam.rule,
    deadline,
    serverTime: Date.now(),
  });

  // Questions are rendered anew for each request, so their counts are those of now, while answers
  // and scores come from the outcome.
  const toResult = (account: Account, outcome: ExamOutcome) => ({
    rule: outcome.rule,
    completedAt: outcome.completedAt,
    passed: outcome.passed,
    saved: !outcome.passed,
    stages: outcome.stages.map((stage) => ({
      ...stage,
      questions: stage.questions.map(({ question, answer }) => ({
        question: toQuestion(practice, account, question),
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
    // The stage's bank is spread in last and wins over a bank named in the body, so the id is
    // looked up where the stage took its questions from.
    const question = readQuestion({ ...body, bank: stage.bank });
    // Compares objects, not ids: it relies on the stage holding the very objects that readQuestion
    // finds.
    if (!stage.questions.includes(question)) throw new Refusal('试卷里没有这道题');
    const verdict = exams.check(stage, question, readText(body.selectedLabel));
    if (!verdict) throw new Refusal('本科目已经结束，不能再作答');
    return verdict;
  });

  // A question that the bank doesn't know refuses the whole paper, but one that exists and isn't
  // on this stage's paper is dropped silently. If a question comes twice, the Map keeps the later
  // label. Without an array of answers the paper counts as empty.
  function handIn(account: Account, body: Fields) {
    const stage = readStage(account, body);
    const choices = readRows(body.answers).map((answer): [Question, string] => [
      readQuestion({ ...answer, bank: stage.bank }),
      readText(answer.selectedLabel),
    ]);
    return exams.handIn(stage, new Map(choices.filter(([one]) => stage.questions.includes(one))));
  }

  router.post('/api/v1/caac/exam/advance', ({ account, body }) => {
    // Only handing in tells whether another stage follows, so it comes before the check. The
    // refusal doesn't undo it; submitting with the same ticket then gets the outcome.
    const next = handIn(account, body);
    if (!('ticket' in next)) throw new Refusal('这是最后一个科目，请直接交卷');
    return toStage(next);
  });

  router.post('/api/v1/caac/exam/submit', ({ account, body }) => {
    const outcome = handIn(account, body);
    if ('ticket' in outcome) throw new Refusal('还有一个科目没有完成');
    return toResult(account, outcome);
  });

  // Unanswered questions count as wrong: 5 questions with 3 correct and 5 with none make 2 + 5 =
  // 7. An exam of one stage has null for its comprehensiveScore.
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
    // The search covers only this account's failed exams, and compares ids as text, so a number
    // and its digits match.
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
      // This only marks the account; no exam begins until the person starts one.
      exams.shortDue.add(findByPhone(world, body.phone));
    },
  );
}
