import { dateTimeText } from '../date-time-text';
import type { NextId } from '../ids';
import type { Account } from '../people';
import { randomToken } from '../random-token';
import { chanceOf } from './chance';
import { EXAM_RULES, type ExamRule, shorten } from './exam-rules';
import { judge, type Practice, type Verdict } from './practice';
import { QUESTIONS, type Question } from './question-bank';

interface Exam {
  id: bigint;
  account: Account;
  rule: ExamRule;
  /** Those that were handed out, the first one first. */
  stages: Stage[];
  outcome?: ExamOutcome;
}

export interface Stage {
  exam: Exam;
  bank: 'theory' | 'comprehensive';
  ticket: string;
  questions: readonly Question[];
  seconds: number;
  /** Milliseconds since 1970. */
  deadline: number;
  /** The first ones, as far as they came in time. */
  choices: Map<Question, string>;
  isHandedIn: boolean;
}

export interface ExamOutcome {
  examId: bigint;
  rule: ExamRule;
  completedAt: string;
  passed: boolean;
  stages: StageOutcome[];
}

interface StageOutcome {
  bank: Stage['bank'];
  score: number;
  maxScore: number;
  passed: boolean;
  correct: number;
  unanswered: number;
  questions: { question: Question; answer: Verdict }[];
}

/** Phones count the time from when the paper has arrived, so what they hand in at its end comes late. */
const LATE_MS = 30_000;
const MAX_SCORE = 100;

/** The mock exams. Of those that were finished, the failed ones are kept. */
export class Exams {
  /** By their tickets. */
  private readonly stages = new Map<string, Stage>();
  /** The latest first. */
  private readonly failed: { account: Account; outcome: ExamOutcome }[] = [];
  /** Whose next exam is short. */
  readonly shortDue = new Set<Account>();

  constructor(
    private readonly practice: Practice,
    private readonly nextId: NextId,
  ) {}

  /** The seed decides which questions it has. */
  start(
    account: Account,
    level: string,
    seed = randomToken(),
    now = Date.now(),
  ): Stage | undefined {
    const rule = EXAM_RULES.find((one) => one.level === level);
    if (!rule) return undefined;
    const isShort = this.shortDue.delete(account);
    const id = this.nextId('exams');
    const exam = { id, account, rule: isShort ? shorten(rule) : rule, stages: [] };
    return this.open(exam, 'theory', seed, now);
  }

  private open(exam: Exam, bank: Stage['bank'], seed: string, now: number): Stage {
    const { rule } = exam;
    const [count, seconds] =
      bank === 'theory'
        ? [rule.theoryCount, rule.theorySeconds]
        : [rule.comprehensiveCount, rule.comprehensiveSeconds];
    const place = ({ id }: Question) => chanceOf(`${seed} ${id}`);
    const stage: Stage = {
      exam,
      bank,
      ticket: randomToken(),
      questions: QUESTIONS[bank]
        .toSorted((one, other) => place(one) - place(other))
        .slice(0, count),
      seconds,
      deadline: now + seconds * 1000,
      choices: new Map(),
      isHandedIn: false,
    };
    exam.stages.push(stage);
    this.stages.set(stage.ticket, stage);
    return stage;
  }

  find(account: Account, ticket: unknown): Stage | undefined {
    const stage = this.stages.get(String(ticket));
    return stage?.exam.account === account ? stage : undefined;
  }

  /** Judges the first choice, whatever is sent later. Nothing once the time is up. */
  check(stage: Stage, question: Question, label: string, now = Date.now()): Verdict | undefined {
    const { choices, isHandedIn, deadline } = stage;
    if (!choices.has(question)) {
      if (isHandedIn || now > deadline + LATE_MS) return undefined;
      choices.set(question, label);
    }
    return { ...judge(question, choices.get(question) ?? ''), inWrongBook: false };
  }

  /**
   * Gives the next stage, or the outcome after the last one. A stage that is handed in again stays as it
   * was the first time. What comes too late counts only as far as it was checked in time.
   */
  handIn(
    stage: Stage,
    choices: Map<Question, string>,
    seed = randomToken(),
    now = Date.now(),
  ): Stage | ExamOutcome {
    const { exam } = stage;
    const place = exam.stages.indexOf(stage);
    if (!stage.isHandedIn) {
      for (const [question, label] of choices) this.check(stage, question, label, now);
      stage.isHandedIn = true;
      if (place === 0 && exam.rule.comprehensiveCount > 0) {
        this.open(exam, 'comprehensive', seed, now);
      } else {
        exam.outcome = this.finish(exam, now);
      }
    }
    const next = exam.stages[place + 1] ?? exam.outcome;
    if (!next) throw new Error('A stage is handed in that no other one follows');
    // Whoever has to ask again hasn't seen it: its time begins now.
    if ('ticket' in next && next.choices.size === 0) next.deadline = now + next.seconds * 1000;
    return next;
  }

  private finish(exam: Exam, now: number): ExamOutcome {
    const { account, id, rule } = exam;
    const stages = exam.stages.map((stage) => toOutcome(stage));
    const passed = stages.every((stage) => stage.passed);
    const completedAt = dateTimeText(new Date(now));
    const outcome = { examId: id, rule, completedAt, passed, stages };
    if (!passed) {
      this.failed.unshift({ account, outcome });
      for (const { question, answer } of stages.flatMap(({ questions }) => questions)) {
        this.practice.count(account, question, answer.selectedLabel);
      }
    }
    return outcome;
  }

  failedOf(account: Account): ExamOutcome[] {
    return this.failed.filter((one) => one.account === account).map(({ outcome }) => outcome);
  }
}

function toOutcome({ bank, questions, choices, exam }: Stage): StageOutcome {
  const { theoryPassCount, comprehensivePassCount } = exam.rule;
  const judged = questions.map((question) => ({
    question,
    answer: { ...judge(question, choices.get(question) ?? ''), inWrongBook: false },
  }));
  const correct = judged.filter(({ answer }) => answer.correct).length;
  return {
    bank,
    score: Math.round((correct / questions.length) * MAX_SCORE * 10) / 10,
    maxScore: MAX_SCORE,
    passed: correct >= (bank === 'theory' ? theoryPassCount : comprehensivePassCount),
    correct,
    unanswered: questions.length - choices.size,
    questions: judged,
  };
}
