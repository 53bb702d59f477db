/*
 * Runs the page inside real routes, from opening it to the answer the order form receives. The
 * catalogue and the details are mocked, layout is faked with sections of equal height, and time
 * moves only as the tests advance it. A test queues its answers first, then opens the page, and
 * after that presses buttons or reports scroll offsets. The recorded scroll calls tell where the
 * list was sent, and also which element the list is.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { createRouteResult } from '@/core/navigation/route-result';
import { fetchServiceItemDetail, fetchServiceItems } from '@/services/api/drone-order';
import { openRoutes } from '@/test/open-routes';
import { SelectServicePage } from './select-service-page';
import type { ServiceSelection } from './service-selection';

jest.mock('@/services/api/drone-order', () => ({
  fetchServiceItemDetail: jest.fn(),
  fetchServiceItems: jest.fn(),
}));

// In tests react-native-web jumps to the end of every animation; here the way there counts.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

const SECTION_HEIGHT = 300;
/** The last section is too short to reach the upper edge. */
const LAST_OFFSET = 550;

// jsdom lays nothing out: here every element is as tall as a section and stands below the one before.
globalThis.ResizeObserver = class {
  constructor(private tell: ResizeObserverCallback) {}
  /**
   * Reports at once and just once per observed element. That is enough for layout callbacks to
   * run, as sizes here never change.
   */
  observe(target: Element) {
    this.tell([{ target } as ResizeObserverEntry], this);
  }
  unobserve() {}
  disconnect() {}
};
Object.defineProperties(HTMLElement.prototype, {
  offsetHeight: { value: SECTION_HEIGHT },
  offsetTop: {
    // The position among its siblings times the height: the third section has index 2 and so
    // starts at 600.
    get(this: HTMLElement) {
      return SECTION_HEIGHT * [...(this.parentNode?.children ?? [])].indexOf(this);
    },
  },
});

const CATALOGUE = ['农业植保', '高空清洗', '吊运作业'].map((categoryName, index) => ({
  categoryName,
  list: [{ id: index + 1, itemName: `${categoryName}服务`, iconUrl: '' }],
}));

/**
 * Records the calls and, in its contexts, the element each was made on.
 */
const scroll = jest.fn();
HTMLElement.prototype.scroll = scroll;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * Timers, the promises between them and the state updates they cause are all settled when this
 * resolves.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(params: Record<string, string> = {}) {
  // Three routes, so that one step back too many would show 首页 instead of 订单.
  openRoutes('/', {
    './index.tsx': () => <Text>首页</Text>,
    './order.tsx': () => <Text>订单</Text>,
    './service.tsx': SelectServicePage,
  });
  await act(async () => router.push('/order'));
  // The id travels as a route parameter, and the completion settles when the page answers or is
  // left.
  const { id, completion } = createRouteResult<ServiceSelection>();
  const opening = { pathname: '/service', params: { resultId: id, ...params } };
  await act(async () => router.push(opening));
  // The column is measured first, then its sections; the next frame scrolls.
  for (let step = 0; step < 3; step++) await pass(20);
  // Wrapped in an object, because an async function that returned the bare promise would wait for
  // it, and open would not finish before the page had answered. A rejection becomes a plain value,
  // which tests can compare.
  return { outcome: completion.catch((reason) => reason) };
}

async function reportOffset(offset: number) {
  // The list is known from its own first scroll call, so the page must have been opened and placed
  // before.
  const list = scroll.mock.contexts[0] as HTMLElement;
  list.scrollTop = offset;
  fireEvent.scroll(list);
  await pass(150);
}

const press = async (role: string, name: string) => {
  fireEvent.click(screen.getByRole(role, { name }));
  // Even without advancing the clock this runs timers of no delay, such as the one that opens the
  // detail sheet.
  await pass(0);
};
const activeTab = () => screen.queryByRole('tab', { selected: true })?.textContent;

test('the list shows once it stands at the wanted category', async () => {
  jest.mocked(fetchServiceItems).mockResolvedValueOnce({ list: CATALOGUE });
  // Checked at the moment of the jump: the list must still be covered by the indicator when it
  // moves.
  scroll.mockImplementationOnce(() => expect(screen.getByRole('progressbar')).toBeTruthy());
  await open({ categoryName: '高空清洗' });
  expect(activeTab()).toBe('高空清洗');
  expect(scroll.mock.calls).toEqual([[{ top: SECTION_HEIGHT, left: 0, behavior: 'auto' }]]);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('the active category follows the list, but not on the way to a pressed one', async () => {
  jest.mocked(fetchServiceItems).mockResolvedValueOnce({ list: CATALOGUE });
  await open();
  // The second section starts at 300. At 295 the tolerance gives 299, just short of it, and at 296
  // it gives exactly 300.
  await reportOffset(SECTION_HEIGHT - 5);
  expect(activeTab()).toBe('农业植保');
  await reportOffset(SECTION_HEIGHT - 4);
  expect(activeTab()).toBe('高空清洗');

  await press('tab', '吊运作业');
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ behavior: 'smooth' }));
  // On the way the list passes the second section and stops at 550, where the third, starting at
  // 600, is not reached. The pressed tab has to stay active all the same.
  for (const offset of [310, 350, 420, 500, LAST_OFFSET]) await reportOffset(offset);
  expect(activeTab()).toBe('吊运作业');
  // The list has arrived, so offsets count again: 540 lies past 300 but before 600, which makes
  // the second category active.
  await reportOffset(LAST_OFFSET - 10);
  expect(activeTab()).toBe('高空清洗');

  await press('tab', '农业植保');
  // An offset far from the pressed section, as reported early on the way up, must not take the
  // mark away from it.
  await reportOffset(LAST_OFFSET);
  expect(activeTab()).toBe('农业植保');
});

test.each([
  ['and leads back to it', () => {}],
  ['also when the browser goes back first', () => router.back()],
])('a confirmed service answers the form, %s', async (_case, hurry) => {
  jest.mocked(fetchServiceItems).mockResolvedValueOnce({ list: CATALOGUE });
  const item = { itemName: '玻璃幕墙清洗', customSpecs: [{ desc: '面积', unit: '平米' }] };
  jest.mocked(fetchServiceItemDetail).mockResolvedValueOnce({ item });
  const { outcome } = await open();
  await press('button', '查看详情 高空清洗服务');
  // The catalogue holds the id as a number, while the details are asked for with a string.
  expect(fetchServiceItemDetail).toHaveBeenCalledWith('2');
  await press('button', '选择规格');
  await press('button', '确认选择');
  // Runs after the confirmation but before the sheet has gone. When the browser has already gone
  // back, the page must not go back a second time, or 首页 would show.
  act(hurry);
  await pass(300);
  expect(await outcome).toEqual({
    serviceItemId: '2',
    categoryName: '高空清洗',
    itemName: '玻璃幕墙清洗',
    specs: [{ desc: '面积', value: 1, unit: '平米' }],
  });
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByText('订单')).toBeTruthy();
});

test('a catalogue that failed says so and loads again on request; leaving keeps what the form had', async () => {
  jest.mocked(fetchServiceItems).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(fetchServiceItems).mockResolvedValueOnce({ list: CATALOGUE });
  const { outcome } = await open({ categoryName: '高空清洗' });
  expect(screen.getByText('加载失败')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();

  await press('button', '重试');
  // Needs the same three steps as open, since the list is first measured and placed after the
  // retry.
  for (let step = 0; step < 3; step++) await pass(20);
  expect(screen.queryByText('加载失败')).toBeNull();
  expect(activeTab()).toBe('高空清洗');
  await press('button', '返回');
  // Leaving without a choice rejects the result, so the form gets no selection that could replace
  // its own.
  expect(await outcome).toEqual(new Error('cancelled'));
});

test('an empty catalogue says so', async () => {
  jest.mocked(fetchServiceItems).mockResolvedValueOnce({ list: [] });
  await open();
  expect(screen.getByText('暂无数据')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
});
