import type { Account } from '../people';
import { chanceOf } from './chance';
import type { Question } from './question-bank';

/** How an answer was judged. */
export interface Verdict {
  correct: boolean;
  answerLabel: string;
  /** Empty for a question that nobody has answered. */
  selectedLabel: string;
  explanation: string;
  inWrongBook: boolean;
}

/** What one person has made of the questions. */
class Learner {
  /** Of the questions practised, whether the last answer was right. */
  readonly practised = new Map<Question, boolean>();
  /** The oldest first. */
  readonly wrongBook = new Set<Question>();
  readonly wrongCounts = new Map<Question, number>();
  /** By the names under which their answers were sent. */
  readonly verdicts = new Map<string, Verdict>();
}

/** Answers of everybody together. */
interface Tally {
  attempts: number;
  wrong: number;
}

/** Whatever has been answered in the trainer: all its figures count from here. */
export class Practice {
  private readonly learners = new Map<Account, Learner>();
  private readonly tallies = new Map<Question, Tally>();

  learnerOf(account: Account): Learner {
    const learner = this.learners.get(account) ?? new Learner();
    this.learners.set(account, learner);
    return learner;
  }

  /** An answer that is sent again under the same name counts once. */
  answer(account: Account, question: Question, label: string, requestId: string): Verdict {
    const learner = this.learnerOf(account);
    const known = learner.verdicts.get(requestId);
    if (known) return known;
    this.count(account, question, label);
    const verdict = { ...judge(question, label), inWrongBook: learner.wrongBook.has(question) };
    learner.practised.set(question, verdict.correct);
    learner.verdicts.set(requestId, verdict);
    return verdict;
  }

  /** For the figures of all people and the person's book of wrong ones, wherever it was answered. */
  count(account: Account, question: Question, label: string) {
    const isWrong = label !== question.answerLabel;
    if (label) {
      const { attempts, wrong } = this.tallyOf(question);
      this.tallies.set(question, { attempts: attempts + 1, wrong: wrong + (isWrong ? 1 : 0) });
    }
    if (!isWrong) return;
    const { wrongBook, wrongCounts } = this.learnerOf(account);
    wrongBook.add(question);
    wrongCounts.set(question, (wrongCounts.get(question) ?? 0) + 1);
  }

  tallyOf(question: Question): Tally {
    return this.tallies.get(question) ?? tallyBefore(question);
  }
}

export const judge = (question: Question, label: string) => ({
  correct: label === question.answerLabel,
  answerLabel: question.answerLabel,
  selectedLabel: label,
  explanation: question.explanation,
});

/** How hard a question is: the share of people who get it wrong. */
const difficultyOf = ({ bank, id }: Question) => 0.03 + 0.5 * chanceOf(`${bank} ${id}`) ** 2;

/** What people had answered before the local services started. */
function tallyBefore(question: Question): Tally {
  const attempts = 180 + Math.floor(900 * chanceOf(`attempts ${question.bank} ${question.id}`));
  return { attempts, wrong: Math.round(attempts * difficultyOf(question)) };
}
