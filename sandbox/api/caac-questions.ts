/*
 * Holds what the CAAC routes share: reading a bank, a question or rows out of an unchecked body,
 * cutting a page, and showing a question to one person. Readers of a bank or question refuse what
 * they can't find, so callers never handle a missing one. Reading rows and paging are lenient
 * instead and fall back to defaults.
 */
import { type Fields, Refusal } from '../http/api-router';
import { readCount, readText } from '../http/fields';
import type { Practice } from '../world/exam/practice';
import { type Bank, findQuestion, QUESTIONS, type Question } from '../world/exam/question-bank';
import type { Account } from '../world/people';

/** The question as this person sees it. */
export function toQuestion(practice: Practice, account: Account, question: Question) {
  // The learner's books belong to this account, while the tally is asked for without one; hence
  // wrongCount and userWrongCount can differ. The right label is not among the fields sent.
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

export function readBank({ bank }: Fields): Bank {
  const name = readText(bank);
  // Looks at own keys only, or an inherited name such as "toString" would pass for a bank and the
  // cast below would be untrue.
  if (!Object.hasOwn(QUESTIONS, name)) throw new Refusal('题库不存在');
  return name as Bank;
}

export function readQuestion(fields: Fields): Question {
  const question = findQuestion(readBank(fields), fields.questionId);
  if (!question) throw new Refusal('题目不存在');
  return question;
}

export const readRows = (value: unknown): Fields[] => (Array.isArray(value) ? value : []);

/** The rows from `offset` on, as the trainer pages them. */
export function cutRows<Row>(
  rows: readonly Row[],
  { offset, limit }: Fields,
  show: (row: Row) => object,
) {
  // An offset that is no number becomes NaN and then 0. Offset 40 with limit 20 gives the rows 40
  // to 59, and total still counts them all.
  const start = Number(offset ?? 0) || 0;
  const list = rows.slice(start, start + readCount(limit, 20));
  return { list: list.map(show), total: rows.length };
}

/** With one decimal. */
export const toPercent = (part: number, whole: number) =>
  whole ? Math.round((part / whole) * 1000) / 10 : 0;
