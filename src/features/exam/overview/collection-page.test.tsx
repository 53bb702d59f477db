/*
 * Checks removal, paging and change of bank in the book of wrong answers against a small fake
 * server. The mocks read and change the variable book, so a test can also alter it directly to act
 * as another window. press and settle are used where the time between two presses matters.
 */
import { act, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { fetchQuestions, type QuestionQuery, removeWrongQuestion } from '@/services/api/caac';
import { fakeQuestion } from '@/test/fake-question';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press, settle, tap } from '@/test/press';
import { CollectionPage } from './collection-page';

jest.mock('@/services/api/caac');
const ask = jest.mocked(fetchQuestions);
const remove = jest.mocked(removeWrongQuestion);

/** The ids in the book of the bank "theory"; the others are empty. */
let book: string[];

/**
 * Fills the book before the page is drawn, as the first request reads it. A count of 3 gives the
 * ids 1, 2 and 3.
 */
async function openBook(count: number) {
  book = Array.from({ length: count }, (_, place) => String(place + 1));
  openRoutes('/', {
    './index.tsx': () => <CollectionPage initialBank="theory" mode="wrong" />,
  });
  await settle();
}

/**
 * Each text holds the place in the book and then the id, so 2. 题目3 is question 3 in second place.
 */
const rows = () => screen.queryAllByText(/^\d+\. 题目/).map((row) => row.textContent);

beforeEach(() => {
  jest.useFakeTimers();
  logIn();
  // The removal really changes the book, so the next request for the list sees it gone.
  remove.mockReset().mockImplementation(async (_, questionId) => {
    book = book.filter((id) => id !== questionId);
  });
  ask.mockReset().mockImplementation(async (query: QuestionQuery) => {
    const { bank, offset } = query as Extract<QuestionQuery, { offset: number }>;
    const all = bank === 'theory' ? book : [];
    // total counts the whole book while list holds 20 at most: of 41 ids, offset 40 gives one.
    return { total: all.length, list: all.slice(offset, offset + 20).map(fakeQuestion) };
  });
});
afterEach(() => jest.useRealTimers());

test('a double press takes out one question, and the others stay in view', async () => {
  await openBook(3);
  await press('移出错题库', 'button', 1);
  // Question 3 has moved up to this place by now, so without the guard this press would take it
  // out too.
  await press('移出错题库', 'button', 1);
  expect(rows()).toEqual(['1. 题目1', '2. 题目3']);
  // Lets the time of the guard pass, so the next tap counts as one of its own.
  await settle();
  await tap('移出错题库', 'button', 1);
  expect(remove.mock.calls).toEqual([
    ['theory', '2'],
    ['theory', '3'],
  ]);
});

// The numbers are the size of the book and how many vanish elsewhere. In the last row 42 shrink to
// ids 1 to 19 and 41; removing 41 leaves 19, which fit on the first page. The other two end with
// 40, so the page from 21 on is the last.
test.each<[string, number, number, string]>([
  ['the only question of its page', 41, 0, '21. 题目21'],
  ['a question whose neighbour went in another window', 42, 1, '21. 题目21'],
  ['a question when most went in another window', 42, 22, '1. 题目1'],
])('after the removal of %s the last page with questions shows', async (_, count, gone, first) => {
  await openBook(count);
  await tap('下一页');
  await tap('下一页');
  expect(rows()[0]).toBe('41. 题目41');
  // Question 41 stays in each case, since it is the one that the tap takes out.
  book = book.filter((id) => id === '41' || Number(id) <= 41 - gone);
  await tap('移出错题库');
  expect(rows()[0]).toBe(first);
});

// The second page holds only question 21, whose button would be the one to take the press.
test('a double press on the pager reaches no question of the next page', async () => {
  await openBook(21);
  await press('下一页');
  await press('移出错题库');
  expect(rows()).toEqual(['21. 题目21']);
  expect(remove).not.toHaveBeenCalled();
});

test('the last question leaves an empty book, and another bank begins at its first page', async () => {
  await openBook(21);
  await tap('下一页');
  await tap('专项练习', 'tab');
  // The offset was 20 before the change of bank and has to be back at 0.
  expect(ask).toHaveBeenLastCalledWith({ bank: 'special', mode: 'wrong', offset: 0, limit: 20 });
  book = ['1'];
  await tap('顺序练习', 'tab');
  await tap('移出错题库');
  expect(screen.getByText('当前题库还没有错题')).toBeTruthy();
});

test('a failed removal says why and keeps the row, and a lost list can be loaded again', async () => {
  await openBook(2);
  remove.mockRejectedValueOnce(new ApiError(500, '服务繁忙'));
  await tap('移出错题库');
  expect(screen.getByRole('alert').textContent).toBe('服务繁忙');
  expect(rows()).toHaveLength(2);

  // The removal succeeds this time, but the requests for the list fail after it. The old message
  // has to go, and the reload then finds the book without question 1.
  ask.mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  await tap('移出错题库');
  expect(screen.queryByRole('alert')).toBeNull();
  await act(async () => screen.getByRole('button', { name: '重新加载' }).click());
  expect(rows()).toEqual(['1. 题目2']);
});
