/*
 * Gives the ready accounts a past: mock exams they failed and questions they practised. For each
 * role the papers are sat first, then the practice questions are answered, and at last the wrong
 * book loses what the person knows by now. Whether a question is known depends on a fixed chance,
 * made from the phone number and the question's id and held against `gaps`, so the same answers
 * come out each time.
 */
import type { Moment } from '../first-orders';
import type { Account, Role } from '../people';
import { toText } from '../place-first-orders';
import type { World } from '../world';
import { chanceOf } from './chance';
import { type Bank, QUESTIONS, type Question } from './question-bank';

interface FirstPractice {
  /** How many questions were practised, of the bank "special" in each topic. */
  theory: number;
  /**
   * By position: the first number belongs to category 1. A category beyond the end of the list
   * gets no questions.
   */
  special: number[];
  comprehensive: number;
  /** The share of the questions whose answer the person still doesn't know. */
  gaps: number;
  /** Papers that failed, when so much was unknown. */
  failed: { level: string; completedAt: Moment; gaps: number }[];
}

/** Every third evening from the summer on, first for the smaller licence. */
const USER_EXAMS = Array.from({ length: 22 }, (_, place) => ({
  level: place < 9 ? 'vlos' : 'bvlos',
  completedAt: [place * 3 - 66, `20:${10 + ((place * 37) % 50)}:17`] satisfies Moment,
  gaps: 0.42 - place * 0.006,
}));

/** Of the ready accounts; nobody else has begun. */
const FIRST_PRACTICE: Record<Role, FirstPractice> = {
  user: {
    theory: 135,
    special: [30, 16, 0, 11],
    comprehensive: 18,
    gaps: 0.24,
    failed: USER_EXAMS,
  },
  pilot: {
    theory: Number.POSITIVE_INFINITY,
    special: [30, 30, 24, 30, 12, 30],
    comprehensive: 42,
    gaps: 0.05,
    failed: [{ level: 'instructor', completedAt: [-12, '21:46:08'], gaps: 0.16 }],
  },
};

export function practiseBefore({ ready, practice, exams }: World) {
  for (const role of ['user', 'pilot'] as const) {
    const account = ready[role];
    const { failed, gaps, ...counts } = FIRST_PRACTICE[role];
    for (const exam of failed) sitExam(exam);
    for (const question of practisedQuestions(counts)) {
      const requestId = `${question.bank} ${question.id}`;
      practice.answer(account, question, chooseLabel(account, question, gaps), requestId);
    }
    // What has been learnt since is taken out again.
    const { wrongBook } = practice.learnerOf(account);
    // Older papers had wider gaps: a question with chance 0.3 was missed at 0.42 but is known at
    // 0.24, so it goes.
    for (const question of wrongBook) {
      if (isKnown(account, question, gaps)) wrongBook.delete(question);
    }

    // `gaps` here is that of the paper and hides the person's present one.
    function sitExam({ level, completedAt, gaps }: FirstPractice['failed'][number]) {
      // Read as UTC+8 whatever the machine's zone. The same moment serves for start and hand-in,
      // so no answer is late.
      const now = Date.parse(`${toText(completedAt).replace(' ', 'T')}+08:00`);
      const seed = `${account.phone} ${completedAt}`;
      let step = exams.start(account, level, seed, now);
      while (step && 'ticket' in step) {
        const labels = step.questions.map((question): [Question, string] => [
          question,
          chooseLabel(account, question, gaps),
        ]);
        // Gives the second stage if the rule has one, otherwise the outcome, which has no `ticket`
        // and ends the loop.
        const next = exams.handIn(step, new Map(labels), seed, now);
        step = 'ticket' in next ? next : undefined;
      }
    }
  }
}

function practisedQuestions({
  theory,
  special,
  comprehensive,
}: Pick<FirstPractice, Bank>): Question[] {
  // `slice` stops at the end of a bank, so an infinite count takes all of it.
  return [
    ...QUESTIONS.theory.slice(0, theory),
    ...special.flatMap((count, place) =>
      QUESTIONS.special.filter(({ categoryId }) => categoryId === place + 1).slice(0, count),
    ),
    ...QUESTIONS.comprehensive.slice(0, comprehensive),
  ];
}

const isKnown = ({ phone }: Account, { id }: Question, gaps: number) =>
  chanceOf(`${phone} ${id}`) >= gaps;

function chooseLabel(account: Account, question: Question, gaps: number): string {
  const { answerLabel, options, id } = question;
  if (isKnown(account, question, gaps)) return answerLabel;
  const wrong = options.filter(({ label }) => label !== answerLabel);
  // The chance stays below 1, so the index fits: 0.5 with three wrong options picks index 1. The
  // account plays no part, so everybody slips on a question in the same way.
  return wrong[Math.floor(chanceOf(`slip ${id}`) * wrong.length)].label;
}
