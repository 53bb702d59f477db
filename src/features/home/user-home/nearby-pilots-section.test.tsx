/*
 * Drives the pilots section through its screen text and labels, with fetchNearbyPilots mocked so
 * that each test decides what the server answers and when. A test sets up answers first, then
 * calls open, which renders the section and waits for the first request to settle. The function
 * that open returns renders the same section with other props, which is how a change of place is
 * played. Rows are read back as plain text, and the calls of the mock show how often and for which
 * place the server was asked.
 */
import { act, render, screen } from '@testing-library/react';
import { fetchNearbyPilots, type NearbyPilot } from '@/services/api/location';
import { holdNextCall } from '@/test/hold-next-call';
import { press, pressText } from '@/test/press';
import { NearbyPilotsSection } from './nearby-pilots-section';

jest.mock('@/services/api/location');

const HEFEI = { lng: 117.22, lat: 31.82 };
const WUHU = { lng: 118.38, lat: 31.33 };
const NOWHERE = { lng: 0, lat: 0 };

const answer = jest.mocked(fetchNearbyPilots);
const invite = jest.fn();
const relocate = jest.fn();

/**
 * Numbers start at 1 and serve as id and name, so pilots(2) gives 飞手1 at distance 1 and 飞手2 at
 * distance 2. Lists with different names share no ids.
 */
const pilots = (count: number, name = '飞手'): NearbyPilot[] =>
  Array.from({ length: count }, (_, index) => ({
    userId: `${name}${index + 1}`,
    nickname: `${name}${index + 1}`,
    avatarUrl: '',
    distance: index + 1,
  }));

/**
 * The given props come last and win over the defaults, so a test names only what differs; without
 * lng and lat it stays at NOWHERE.
 */
const section = (place: object) => (
  <NearbyPilotsSection
    {...NOWHERE}
    isLocating={false}
    locationError={null}
    onInvitePress={invite}
    onPilotPress={() => {}}
    onRetryPress={relocate}
    {...place}
  />
);

async function open(place: object = HEFEI) {
  const { rerender } = render(section(place));
  // An empty async act lets the request begun by the first render settle before a test looks at
  // the screen.
  await act(async () => {});
  return (next: object) => act(async () => rerender(section(next)));
}

const rows = () => screen.queryAllByLabelText(/^查看飞手/).map((row) => row.textContent);
/**
 * The longitude is enough to tell the places of these tests apart.
 */
const askedPlaces = () => answer.mock.calls.map(([{ lon }]) => lon);

// A reset also drops answers that were queued but not used, so none leaks into the next test.
beforeEach(() => answer.mockReset());

test('shows of each pilot what is known', async () => {
  // Distances below one kilometre read in metres, 0.35 as 350m. A rating of 0, an absent distance
  // and an empty name must not show as such: the nameless pilot reads 飞手.
  answer.mockResolvedValue([
    { userId: '1', nickname: '周航', avatarUrl: '', distance: 0.35, avgRating: 4.56 },
    { userId: '', nickname: '', avatarUrl: '', distance: 2.345, avgRating: 0 },
    { userId: '', nickname: '许诺', avatarUrl: '' },
  ]);
  await open();
  expect(rows()).toEqual(['周航350m4.6', '飞手2.3km', '许诺']);
  expect(screen.queryByText('查看更多')).toBeNull();
});

test('reveals a few at a time, and asks nobody for them', async () => {
  answer.mockResolvedValue({ list: pilots(7), total: 7 });
  await open();
  expect(screen.getByText('7 位')).toBeTruthy();
  expect(rows()).toHaveLength(3);
  await pressText('查看更多');
  expect(rows()).toHaveLength(6);
  await pressText('查看更多');
  expect(rows()).toHaveLength(7);
  expect(screen.queryByText('查看更多')).toBeNull();
  await pressText('收起');
  expect(rows()).toHaveLength(3);
  expect(answer).toHaveBeenCalledTimes(1);
});

test('a full list without a total is asked for once more, and nobody shows twice', async () => {
  const full = pilots(50);
  answer.mockResolvedValueOnce(full).mockRejectedValueOnce(new Error('lost'));
  await open();
  // Sixteen presses raise the limit from 3 to 51, which covers all 50 rows without a request. Only
  // the press after that asks the server.
  for (let shown = 3; shown < 50; shown += 3) await pressText('查看更多');
  expect(rows()).toHaveLength(50);
  expect(answer).toHaveBeenCalledTimes(1);

  await pressText('查看更多');
  expect(rows()).toHaveLength(50);
  // Two newcomers and 48 pilots already listed: 50 known and 2 new make 52.
  answer.mockResolvedValueOnce([...pilots(2, '新人'), ...full.slice(2)]);
  await pressText('查看更多');
  expect(rows()).toHaveLength(52);
  expect(screen.getByText('52 位')).toBeTruthy();
  expect(screen.queryByText('查看更多')).toBeNull();
  expect(answer).toHaveBeenCalledTimes(3);
});

test('a total below the rows is wrong', async () => {
  answer.mockResolvedValue({ list: pilots(10), total: 5 });
  await open();
  expect(screen.getByText('10 位')).toBeTruthy();
});

test('pilots of a region left behind never show', async () => {
  const finishHefei = holdNextCall(answer);
  const moveTo = await open();
  await moveTo(WUHU);
  expect(askedPlaces()).toEqual([HEFEI.lng]);

  // Held before the first answer is let go, because that answer frees the hook to ask for WUHU at
  // once.
  const finishWuhu = holdNextCall(answer);
  await act(async () => finishHefei(pilots(2, '合肥')));
  expect(rows()).toEqual([]);
  expect(screen.getByText('正在查找附近飞手...')).toBeTruthy();
  expect(askedPlaces()).toEqual([HEFEI.lng, WUHU.lng]);
  await act(async () => finishWuhu(pilots(1, '芜湖')));
  // The name 芜湖1 followed by the distance 1.0km.
  expect(rows()).toEqual(['芜湖11.0km']);

  answer.mockRejectedValueOnce(new Error('lost'));
  await moveTo(HEFEI);
  expect(screen.getByText('附近飞手加载失败')).toBeTruthy();
  // Without a position the server is not asked, so the count of calls stays at three.
  await moveTo(NOWHERE);
  expect(screen.getByText('附近暂无飞手')).toBeTruthy();
  expect(answer).toHaveBeenCalledTimes(3);
});

test('a failure never reads as nobody nearby, and takes nobody away', async () => {
  answer.mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce(pilots(2));
  await open();
  expect(screen.getByText('附近飞手加载失败')).toBeTruthy();
  await press('重试');
  expect(rows()).toHaveLength(2);

  answer.mockRejectedValueOnce(new Error('lost'));
  await press('刷新附近飞手');
  expect(rows()).toHaveLength(2);
  // Unlike a failure, an empty answer does replace the known pilots, and the invitation appears.
  answer.mockResolvedValueOnce([]);
  await press('刷新附近飞手');
  await press('去邀请');
  expect(invite).toHaveBeenCalledTimes(1);
});

// Looking for the position outranks an error, and an undefined isLocating overrides the default
// false and counts as looking.
test.each([
  [{ isLocating: true, locationError: '超时' }, '定位中...'],
  [{ isLocating: undefined }, '定位中...'],
  [{ locationError: '位置权限被拒绝' }, '定位失败'],
  [{}, '附近暂无飞手'],
])('without a position and with %j it says %s', async (place, text) => {
  await open(place);
  expect(screen.getByText(text)).toBeTruthy();
  expect(answer).not.toHaveBeenCalled();
  if (text !== '定位失败') return;
  await press('重试');
  expect(relocate).toHaveBeenCalledTimes(1);
});
