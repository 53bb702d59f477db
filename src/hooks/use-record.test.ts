/*
 * Drives `useRecord` through loads that overlap, fail and end out of order. Each fetch is noted in
 * `calls` in the order it started and stays open until the test ends it with `succeed` or `fail`,
 * so `calls[2]` is the third fetch since the test began. `start` begins a load by hand, and `look`
 * reduces the view to one string that can be compared. The tests share `calls`, so it is emptied
 * before each of them.
 */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { useRecord } from './use-record';

interface Call {
  id: string;
  silent: boolean;
  succeed: (status: string) => Promise<void>;
  fail: (error?: Error) => Promise<void>;
}

const OFFLINE = new ApiError(0, '网络不可用');
let calls: Call[];

beforeEach(() => {
  calls = [];
});

const fetchStatus = (id: string, silent: boolean) =>
  new Promise<string>((resolve, reject) => {
    calls.push({
      id,
      silent,
      // Inside `act`, so that whatever the answer changes is drawn by the time the awaited call
      // ends.
      succeed: (status) => act(async () => resolve(status)),
      fail: (error = OFFLINE) => act(async () => reject(error)),
    });
  });

const open = (id: string) =>
  renderHook(
    ({ id }) =>
      useRecord((silent) => fetchStatus(id, silent), [id], { failureText: '加载订单失败' }),
    {
      initialProps: { id },
    },
  );

type Page = ReturnType<typeof open>;

/** What the page shows. */
function look({ result }: Page) {
  const { data, error, loading } = result.current;
  return loading ? '…' : (error ?? data);
}

/** Starts a load that tells how it ended. */
function start({ result }: Page, action: 'refresh' | 'reload') {
  // Handed out through a variable: if `act` waited for the load itself, it would never end, as the
  // test answers only later.
  let completion!: Promise<boolean>;
  act(() => {
    completion = result.current[action]();
  });
  return completion;
}

/** A page that shows the record "1" as it was at first. */
async function openLoaded() {
  const page = open('1');
  await calls[0].succeed('旧');
  return page;
}

test('a refresh keeps what is shown, a reload shows the waiting', async () => {
  const page = open('1');
  expect(look(page)).toBe('…');
  await calls[0].succeed('旧');
  const refreshed = start(page, 'refresh');
  expect(look(page)).toBe('旧');
  await calls[1].succeed('新');
  expect(look(page)).toBe('新');
  const reloaded = start(page, 'reload');
  expect(look(page)).toBe('…');
  await calls[2].succeed('最新');
  expect(look(page)).toBe('最新');
  expect(await Promise.all([refreshed, reloaded])).toEqual([true, true]);
  // The first call is the load that mounting starts through `reload`, so it isn't silent either.
  expect(calls.map(({ silent }) => silent)).toEqual([false, true, false]);
});

// Only an `ApiError` with words of its own is quoted. The text of another error, or an empty one,
// gives way to `failureText`.
test.each([
  ['网络不可用', OFFLINE],
  ['加载订单失败', new TypeError('undefined is not a function')],
  ['加载订单失败', new ApiError(500, '')],
])('a failure says "%s" in place of the record until a load succeeds', async (text, error) => {
  const page = await openLoaded();
  const reloaded = start(page, 'reload');
  await calls[1].fail(error);
  expect(await reloaded).toBe(false);
  expect(look(page)).toBe(text);
  expect(page.result.current.data).toBeUndefined();

  start(page, 'refresh');
  await calls[2].succeed('新');
  expect(look(page)).toBe('新');
});

test('a failed refresh reports itself and leaves the record as it is', async () => {
  const page = await openLoaded();
  const ended = start(page, 'refresh');
  await calls[1].fail();
  // No `refreshFailure` is set here, so `false` is all that tells of the failure.
  expect(await ended).toBe(false);
  expect(look(page)).toBe('旧');
});

test('of overlapping loads the later one is shown, in whatever order they end', async () => {
  const page = await openLoaded();
  start(page, 'refresh');
  start(page, 'refresh');
  await calls[1].succeed('第二');
  expect(look(page)).toBe('第二');
  await calls[2].succeed('第三');
  expect(look(page)).toBe('第三');

  start(page, 'refresh');
  start(page, 'refresh');
  // `calls[4]` is load number 5. Once it shows, `shown` is 5, and number 4 is dropped when it
  // ends.
  await calls[4].succeed('第五');
  await calls[3].succeed('第四');
  expect(look(page)).toBe('第五');

  start(page, 'refresh');
  start(page, 'reload');
  // The reload, number 7, took over `shown` as soon as it drew the waiting, so the answer to
  // number 6 comes too late.
  await calls[5].succeed('第六');
  expect(look(page)).toBe('…');
  await calls[6].succeed('第七');
  expect(look(page)).toBe('第七');
});

test('a refresh that failed takes nothing from one that started before it', async () => {
  const page = await openLoaded();
  start(page, 'refresh');
  start(page, 'refresh');
  // A silent failure doesn't touch `shown`, which is still 1, so load number 2 may show its answer
  // afterwards.
  await calls[2].fail();
  await calls[1].succeed('新');
  expect(look(page)).toBe('新');
});

test('a load that failed after something later was shown is no failure', async () => {
  const page = await openLoaded();
  const earlier = start(page, 'refresh');
  start(page, 'refresh');
  await calls[2].succeed('新');
  const ofThisRecord = start(page, 'refresh');
  page.rerender({ id: '2' });
  // Load 2 is behind `shown`, which is 3. Load 4 isn't, but its record lost its listener when the
  // page turned to "2". Both therefore complete with `true`.
  await calls[1].fail();
  await calls[3].fail();
  expect(await Promise.all([earlier, ofThisRecord])).toEqual([true, true]);
});

test.each<[string, (first: Call) => Promise<void>]>([
  ['succeeds', (first) => first.succeed('旧')],
  ['fails', (first) => first.fail()],
])('a first load that %s after a refresh changes nothing', async (_name, end) => {
  const page = open('1');
  start(page, 'refresh');
  await calls[1].succeed('新');
  expect(look(page)).toBe('新');
  await end(calls[0]);
  expect(look(page)).toBe('新');
});

test('loads of another record neither show nor end the waiting for this one', async () => {
  const page = await openLoaded();
  start(page, 'refresh');
  // Taken before the page moves on, since `result.current` then holds the functions of the next
  // record.
  const { refresh: refreshFirst } = page.result.current;
  page.rerender({ id: '2' });
  expect(look(page)).toBe('…');
  expect(page.result.current.data).toBeUndefined();
  page.rerender({ id: '3' });
  // Such as after an order was cancelled that the page has left since.
  act(() => void refreshFirst());
  // The last "1" comes from the kept `refresh`, which still asks for the record it was made for.
  expect(calls.map(({ id }) => id)).toEqual(['1', '1', '2', '3', '1']);

  await calls[1].succeed('一');
  await calls[2].fail();
  await calls[4].succeed('一');
  expect(look(page)).toBe('…');
  await calls[3].succeed('三');
  expect(look(page)).toBe('三');
});

test('a change shows at once, and an answer from before it is asked for again', async () => {
  const page = await openLoaded();
  start(page, 'refresh');
  act(() => page.result.current.change((status) => `${status}，已赞`));
  expect(look(page)).toBe('旧，已赞');
  // This fetch began before the change, so its answer is held back. The test starts no third load:
  // `calls[2]` comes from the hook asking again.
  await calls[1].succeed('新');
  expect(look(page)).toBe('旧，已赞');
  await calls[2].succeed('新，已赞');
  expect(look(page)).toBe('新，已赞');
});

test('what fails is turned back, and shows again if the server has it after all', async () => {
  const page = await openLoaded();
  // Undoes itself when applied twice, "旧" to "已赞" and back, because `change` runs the same update
  // again after a failure.
  const turn = (status: string) => (status === '旧' ? '已赞' : '旧');
  const send = (call: Promise<unknown>) => act(async () => page.result.current.change(turn, call));
  await send(Promise.reject(OFFLINE));
  expect(look(page)).toBe('旧');
  // A call that failed without an answer is followed by a silent load. When that fails too, the
  // record stays turned back.
  await calls[1].fail();
  expect(look(page)).toBe('旧');

  // The answer was lost on its way back.
  await send(Promise.reject(OFFLINE));
  await calls[2].succeed('已赞');
  expect(look(page)).toBe('已赞');
});
