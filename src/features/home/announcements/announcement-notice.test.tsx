/*
 * Checks the turns of the announcement line by its text and by the analytics events it sends. Fake
 * timers move the turns on, and `mockInFront` decides whether the page counts as being in front.
 * `wind()` gives three records that cover a title, a blank title with content, and nothing to
 * show. Since a list is known by its identity, the tests pass either the same array or a new one
 * on purpose.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { trackEventData } from '@/services/analytics';
import { SafeArea } from '@/test/safe-area';
import { AnnouncementNotice } from './announcement-notice';

/**
 * Jest lifts `jest.mock` above the declarations and lets its factory use outer variables whose
 * names begin with `mock`. The value is read at each render, so a change needs a `rerender`.
 */
let mockInFront: boolean;
jest.mock('expo-router', () => ({ usePathname: () => '/user', useIsFocused: () => mockInFront }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Gives `undefined` when there is no line, and throws when there are several buttons.
 */
const shownLine = () => screen.queryByRole('button')?.textContent;
const reports = () =>
  jest.mocked(trackEventData).mock.calls.map(([, data]) => `${data?.action} ${data?.notice_id}`);

/** New records at each call, as each answer brings them. */
const list = (...texts: [tagName: string, content: string][]) =>
  texts.map(([tagName, content], index) => ({ tagId: `${index}`, tagName, content }));
const wind = () => list(['大风提醒', '注意'], [' ', ' 客服时间 '], ['', '']);

beforeEach(() => {
  jest.clearAllMocks();
  mockInFront = true;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the announcements take turns, and a new list begins with its first', async () => {
  const { rerender } = render(<AnnouncementNotice items={wind()} />, { wrapper: SafeArea });
  const lines = [shownLine()];
  for (let turn = 0; turn < 3; turn += 1) {
    await wait(5000);
    lines.push(shownLine());
  }
  // The third one says nothing, but has its turn.
  expect(lines).toEqual(['大风提醒', '客服时间', undefined, '大风提醒']);
  await wait(5000);
  // The turn stood at the second record; equal contents in a new array still begin again at the
  // first.
  rerender(<AnnouncementNotice items={wind()} />);
  expect(shownLine()).toBe('大风提醒');
  expect(reports()).toEqual([0, 1, 2, 0, 1, 0].map((id) => `impression ${id}`));
});

test('a single one stays, and is seen once', async () => {
  render(<AnnouncementNotice items={wind().slice(0, 1)} />, { wrapper: SafeArea });
  await wait(20_000);
  expect(reports()).toEqual(['impression 0']);
});

test('behind another page none has its turn', async () => {
  const items = wind();
  const { rerender } = render(<AnnouncementNotice items={items} />, { wrapper: SafeArea });
  mockInFront = false;
  rerender(<AnnouncementNotice items={items} />);
  await wait(20_000);
  expect(reports()).toEqual(['impression 0']);
  mockInFront = true;
  rerender(<AnnouncementNotice items={items} />);
  // The same array keeps its place, and the first record isn't reported again at the return. The
  // next one comes after a full turn.
  await wait(5000);
  expect(reports()).toEqual(['impression 0', 'impression 1']);
});

test('an open announcement halts the turns, which go on with a full one after it', async () => {
  const { rerender } = render(<AnnouncementNotice items={wind()} />, { wrapper: SafeArea });
  // One turn ends at 5000, so the second record has been shown for 4000 when it is pressed.
  await wait(9000);
  fireEvent.click(screen.getByRole('button'));
  expect(reports().at(-1)).toBe('click 1');
  expect(screen.getByRole('heading').textContent).toBe('公告');
  await wait(20_000);
  expect(reports().at(-1)).toBe('click 1');
  // What is read stays, whatever a pull has brought.
  rerender(<AnnouncementNotice items={list(['', ''], ['新公告', ''], ['', ''])} />);
  expect(screen.getByRole('heading').textContent).toBe('公告');

  fireEvent.keyUp(document, { key: 'Escape' });
  // 4900 and then 100 make a whole turn of 5000: the 1000 that were left before the dialog opened
  // don't count.
  await wait(4900);
  expect(screen.queryByRole('heading')).toBeNull();
  expect(shownLine()).toBeUndefined();
  await wait(100);
  expect(shownLine()).toBe('新公告');
});
