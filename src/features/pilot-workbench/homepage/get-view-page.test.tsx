/*
 * Runs the visitors' homepage in a rendered route, with the requests for the homepage, the reviews
 * and the place's name replaced by mocks. Each test sets the answers, opens the page, then presses
 * or pulls and looks at the texts and buttons that result. Answers queued for one call are used up
 * in the order of the calls, so they have to be queued right before the step that asks for them.
 */
import { act, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { type ReverseGeocodeResult, reverseGeocode } from '@/services/api/map';
import { fetchPilotEvaluationList, fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';
import { toPilotEvaluation, toPublicHomepage } from '@/services/api/pilot-homepage-answers';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, settle } from '@/test/press';
import { pull } from '@/test/pull';
import { GetViewPage } from './get-view-page';

// The rest of the module stays real, so that whatever else the page imports from it goes on
// working; just the two requests are replaced.
jest.mock('@/services/api/pilot-homepage', () => ({
  ...jest.requireActual('@/services/api/pilot-homepage'),
  fetchPilotPublicHomepage: jest.fn(),
  fetchPilotEvaluationList: jest.fn(),
}));
jest.mock('@/services/api/map', () => ({ reverseGeocode: jest.fn() }));

const fetchHomepage = jest.mocked(fetchPilotPublicHomepage);
const fetchReviews = jest.mocked(fetchPilotEvaluationList);
const namePlace = jest.mocked(reverseGeocode);

const OFFLINE = new ApiError(0, '网络异常');
const homepage = (record: object = {}) =>
  toPublicHomepage({
    userId: '7',
    nickname: '陈默',
    location: { lon: 117.1, lat: 31.7 },
    ...record,
  });
/**
 * Numbers the contents from the given start: 21, 5 and 25 give 第21条 to 第25条 out of a total of 25.
 * The total is independent of the count, which lets a page be one of several.
 */
const reviews = (from: number, count: number, total: number, record: object = {}) => ({
  list: Array.from({ length: count }, (_, index) =>
    toPilotEvaluation({ userId: '1', content: `第${from + index}条`, ...record }),
  ),
  total,
});

async function open(id = '7') {
  openRoutes('/', { './index.tsx': () => <GetViewPage id={id} /> });
  await settle();
}

const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const openReviews = () => press('评价', 'tab');
/**
 * Counts rows by their numbered content, so it only sees reviews made by the helper above with
 * their default text.
 */
const shownReviews = () => screen.queryAllByText(/^第\d+条$/).length;
const hasMoreButton = () => screen.queryByRole('button', { name: '加载更多评价' }) !== null;

beforeEach(() => {
  // Resetting also drops answers that an earlier test queued but didn't use. It takes the
  // implementations away as well, so the defaults have to be set after it.
  jest.resetAllMocks();
  jest.useFakeTimers();
  fetchHomepage.mockResolvedValue(homepage());
  namePlace.mockResolvedValue({ city: '合肥市', district: '肥西县' } as ReverseGeocodeResult);
});
afterEach(() => jest.useRealTimers());

// The two rejections carry status 500 like any server failure, and only their text sets them
// apart: "Record Not Found" holds "not found" once in lower case, and 飞手资料审核中 holds 审核中.
test.each([
  ['no id', '', async () => homepage()],
  ['a record of nobody', '7', async () => homepage({ userId: '' })],
  ['"Record Not Found"', '7', () => Promise.reject(new ApiError(500, 'Record Not Found'))],
  ['a pilot under review', '7', () => Promise.reject(new ApiError(500, '飞手资料审核中'))],
])('%s: there is nothing to see, nor to try again', async (_case, id, load) => {
  fetchHomepage.mockImplementation(load);
  await open(id);
  expect(shows('这里什么都没有')).toBe(true);
  expect(screen.queryByRole('button', { name: '重新加载' })).toBeNull();
});

test('the first load waits for the place’s name, another try goes without, a pull brings it', async () => {
  const finishPlace = holdNextCall(namePlace);
  await open();
  // The homepage itself has been answered by now; only the held request for the place keeps the
  // loader up.
  expect(shows('加载中...')).toBe(true);
  await act(async () => finishPlace(Promise.reject(OFFLINE)));
  expect(shows('陈默的主页')).toBe(true);
  expect(await pull('陈默')).toBe('主页已更新');
  expect(shows('合肥市·肥西县')).toBe(true);
});

test('after a load that failed, another try shows the page', async () => {
  // An error that isn't an ApiError must not show its own message, so the page's general text is
  // expected instead of "undefined".
  fetchHomepage.mockRejectedValueOnce(new TypeError('undefined'));
  await open();
  expect(shows('获取飞手主页失败')).toBe(true);
  await press('重新加载');
  expect(shows('陈默')).toBe(true);
  // The retry leaves the place out even though the request for it would succeed; the pull after it
  // fetches the name.
  expect(namePlace).not.toHaveBeenCalled();
  await pull('陈默');
  expect(shows('合肥市·肥西县')).toBe(true);
});

test('a pull that failed says so and keeps the page, unless the page is gone', async () => {
  fetchReviews.mockResolvedValue(reviews(1, 2, 2));
  await open();
  await openReviews();

  fetchHomepage.mockRejectedValueOnce(OFFLINE);
  expect(await pull('陈默')).toBe('刷新失败');
  await settle();
  fetchReviews.mockRejectedValueOnce(OFFLINE);
  expect(await pull('陈默')).toBe('刷新失败');
  expect([shows('合肥市·肥西县'), shownReviews()]).toEqual([true, 2]);
  await settle();

  // The name of the place is an extra: failing to get it neither fails the pull nor wipes the name
  // that is already shown.
  namePlace.mockRejectedValueOnce(OFFLINE);
  expect(await pull('陈默')).toBe('主页已更新');
  expect(shows('合肥市·肥西县')).toBe(true);
  await settle();

  // The text is one of those that mean there is no homepage, so here the old content has to go
  // instead of staying as after the failures above.
  fetchHomepage.mockRejectedValueOnce(new ApiError(500, '暂无主页'));
  // What says how it ended goes with the page.
  await pull('陈默').catch(() => {});
  expect(shows('这里什么都没有')).toBe(true);
});

// The stars are rounded while the number keeps its decimal, so 4.5 fills five stars and 4.4 four.
// A rating of 0 means none was given. An introduction of blanks reads like a missing one, which is
// what the first two records have.
test.each([
  [{ avgRating: 4.5 }, '评分 5 星', '4.5'],
  [{ avgRating: 4.4 }, '评分 4 星', '4.4'],
  [{ avgRating: 0, introduce: ' \n' }, null, '暂无评价'],
])('%j reads %s, %s', async (record, stars, text) => {
  fetchHomepage.mockResolvedValue(homepage(record));
  await open();
  expect(screen.queryByRole('img')?.getAttribute('aria-label') ?? null).toBe(stars);
  expect(shows(text)).toBe(true);
  expect(shows('嗨~这个飞友还木有简介')).toBe(true);
});

test('the total tells whether more reviews follow the first ones, and then each full page', async () => {
  fetchReviews.mockResolvedValueOnce(reviews(1, 10, 25));
  await open();
  expect(fetchReviews).not.toHaveBeenCalled();
  await openReviews();
  // With 25 in all, 20 are shown after the second page and more remain; the third brings the last
  // 5 and the button goes.
  for (const [from, count, more] of [
    [11, 10, true],
    [21, 5, false],
  ] as const) {
    fetchReviews.mockResolvedValueOnce(reviews(from, count, 25));
    await press('加载更多评价');
    expect(hasMoreButton()).toBe(more);
  }
  await press('作业相关', 'tab');
  await openReviews();
  // Three calls for three pages: coming back to the tab with reviews loaded asks for nothing.
  expect([shownReviews(), fetchReviews.mock.calls.length]).toEqual([25, 3]);

  // The pull starts over with the first page, so the 25 rows shrink to the 10 of the new answer.
  fetchReviews.mockResolvedValueOnce(reviews(1, 10, 10));
  await pull('陈默');
  expect([shownReviews(), hasMoreButton()]).toEqual([10, false]);
});

test('reviews that could not be loaded are asked for again by tab, press or pull', async () => {
  fetchReviews.mockRejectedValueOnce(new TypeError('undefined'));
  await open();
  await openReviews();
  expect(shows('获取评价列表失败')).toBe(true);
  await press('作业相关', 'tab');
  fetchReviews.mockResolvedValueOnce(reviews(1, 10, 30));
  await openReviews();
  expect(shownReviews()).toBe(10);

  fetchReviews.mockRejectedValueOnce(OFFLINE);
  await press('加载更多评价');
  expect([shows('网络异常'), shownReviews()]).toEqual([true, 10]);
  fetchReviews.mockResolvedValueOnce(reviews(11, 10, 30));
  await press('加载更多评价');
  expect([shows('网络异常'), shownReviews()]).toEqual([false, 20]);

  // Unlike a further press for more, which added a page above, this retry starts from the
  // beginning: its 9 reviews replace the 20 shown.
  fetchReviews.mockRejectedValueOnce(OFFLINE);
  await press('加载更多评价');
  fetchReviews.mockResolvedValueOnce(reviews(1, 9, 9));
  await press('重试');
  expect([shows('网络异常'), shownReviews()]).toEqual([false, 9]);
});

test('older reviews never take the place of newer ones', async () => {
  fetchReviews.mockResolvedValueOnce(reviews(1, 10, 30));
  await open();
  await openReviews();
  fetchReviews.mockRejectedValueOnce(OFFLINE);
  await press('加载更多评价');

  // Two requests overlap here: the pull starts first and the retry second. The pull's 3 reviews
  // arrive while the retry is still open and must be ignored, leaving the 10 old rows and a busy
  // button, until the retry's 4 take their place.
  const finishPull = holdNextCall(fetchReviews);
  await pull('陈默');
  const finishRetry = holdNextCall(fetchReviews);
  await press('重试');
  await act(async () => finishPull(reviews(1, 3, 3)));
  const more = screen.getByRole('button', { name: '加载更多评价' });
  expect([shownReviews(), more.getAttribute('aria-busy')]).toEqual([10, 'true']);
  await act(async () => finishRetry(reviews(1, 4, 4)));
  expect(shownReviews()).toBe(4);
});

test('a review shows what it has', async () => {
  // Without a user id the author is shown as anonymous, even though the record carries a nickname.
  const anonymous = { userId: undefined, nickname: '老许', avatarUrl: 'avatars/1.svg' };
  fetchReviews.mockResolvedValueOnce({
    list: [
      toPilotEvaluation({ ...anonymous, content: '好'.repeat(80), images: '{"url":"a.jpg"}' }),
      toPilotEvaluation({ userId: '1', content: '好'.repeat(81), images: '["a.jpg","b.jpg"]' }),
      toPilotEvaluation({ userId: '2', createdAt: '2025-11-08 00:10:00', images: '[' }),
    ],
    total: 3,
  });
  await open();
  await openReviews();
  expect([shows('匿名用户'), shows('老许'), shows('2025/11/08')]).toEqual([true, false, true]);
  // Only the second review has a well-formed list of images, and its two make up the whole count;
  // an object or broken JSON must not break the row.
  expect(screen.getAllByRole('button', { name: /^查看第 \d 张图片$/ })).toHaveLength(2);
  // 80 characters are shown in full, and the 81st brings the button.
  expect(screen.getAllByRole('button', { name: '展开全文' })).toHaveLength(1);
  await press('展开全文');
  expect(shows('收起')).toBe(true);
});
