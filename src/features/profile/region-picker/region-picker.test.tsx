/*
 * Tests the picker against the real region table, with the map service mocked and the locator's
 * state spied on. Most tests open the picker with some props, press rows or buttons by their text,
 * and then check either the confirmed selection or the rows that are checked. Where timing
 * matters, a call is held open, something happens meanwhile, and only then is the call finished.
 */
import { act, render, screen } from '@testing-library/react';
import { toast } from '@/core/toast';
import { geocode, type ReverseGeocodeResult, reverseGeocode } from '@/services/api/map';
import { CityLocator } from '@/services/location/city-locator';
import { CityService } from '@/services/location/city-service';
import { NOWHERE, UNKNOWN_CITY } from '@/services/location/locator-state';
import { holdNextCall } from '@/test/hold-next-call';
import { pressText } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { RegionPicker, type RegionPickerProps } from './region-picker';
import type { RegionSelection } from './region-selection';

jest.mock('@/services/api/map');

const START: RegionSelection = {
  level: 3,
  province: '北京市',
  city: '北京市',
  district: '东城区',
  lng: 116.4,
  lat: 39.9,
};
const HEFEI = { currentLocation: '合肥市', locationLng: 117.22, locationLat: 31.82 };
/**
 * A place that the region table lacks, for the case where only the city's name is known.
 */
const SEOUL = { currentLocation: '首尔市', locationLng: 127, locationLat: 37.5 };

const onConfirm = jest.fn();
// Looking whether each of a hundred rows is hidden would take seconds.
const getChosen = () =>
  screen.queryAllByRole('radio', { checked: true, hidden: true }).map((row) => row.textContent);

/** What the locator holds, and what the map answers from now on. */
function locate(place: Partial<ReverseGeocodeResult> & { error?: string }) {
  // One object serves as the locator's state and as the map's answer, so the two can't disagree.
  // Fields not given come from NOWHERE.
  const state = { ...NOWHERE, ...place, loading: false };
  jest.spyOn(CityLocator, 'getState').mockReturnValue(state);
  jest.mocked(reverseGeocode).mockResolvedValue(state);
}

async function open(props: Partial<RegionPickerProps>) {
  // Later changes are laid over the first props, so a test names only what differs.
  const draw = (changes?: typeof props) => (
    <RegionPicker onConfirm={onConfirm} {...props} {...changes} />
  );
  const { rerender, unmount } = render(draw(), { wrapper: SafeArea });
  // Lets the promises started by the first render settle before a test presses anything.
  await act(async () => {});
  return { unmount, change: (changes: typeof props) => rerender(draw(changes)) };
}

// Loaded once for all tests; the table is only read afterwards.
beforeAll(() => CityService.init());
// Clearing drops the recorded calls but keeps the implementations, so the default answers are set
// again for each test.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(geocode).mockResolvedValue({ lon: 120, lat: 30 });
  locate({ province: '安徽省', city: '合肥市', district: '蜀山区' });
});

// Each case gives the props, the rows to press, the expected part of the selection, and the
// address to be looked up. An empty address means that geocode must not be called, as when the
// start or the location brings its own position.
test.each<[string, Partial<RegionPickerProps>, string[], Partial<RegionSelection>, string]>([
  ['the start with its position', { value: START }, [], { ...START, regionId: 1 }, ''],
  [
    'the start without one',
    { value: { ...START, lng: 0, lat: 0 } },
    [],
    { ...START, regionId: 1, lng: 120, lat: 30 },
    '北京市北京市东城区',
  ],
  [
    'pressed rows',
    { value: START },
    ['广东省', '东莞市'],
    { province: '广东省', city: '东莞市', district: '', lng: 120, lat: 30 },
    '广东省东莞市',
  ],
  [
    'pressed rows at level 2',
    { value: START, level: 2 },
    ['天津市'],
    { level: 2, province: '天津市', city: '天津市', regionId: 17, lng: 120, lat: 30 },
    '天津市天津市',
  ],
  [
    'the location',
    HEFEI,
    [],
    { province: '安徽省', city: '合肥市', district: '蜀山区', lng: 117.22, lat: 31.82 },
    '',
  ],
])('a confirm gives %s', async (_name, props, rows, expected, address) => {
  await open(props);
  for (const row of rows) await pressText(row);
  await pressText('确定');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onConfirm).toHaveBeenCalledWith(expect.objectContaining(expected));
  // Checks the number of lookups as well as their text: '广东省东莞市' must be asked for exactly once.
  expect(jest.mocked(geocode).mock.calls).toEqual(address ? [[address]] : []);
  // objectContaining would overlook an extra key, so the absence of a district at level 2 is
  // checked apart.
  expect('district' in onConfirm.mock.calls[0][0]).toBe(props.level !== 2);
});

test('a region whose position is not found is chosen only where that does not matter', async () => {
  const tell = jest.spyOn(toast, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // The lookup fails for the rest of this test, so the second confirm can succeed only by doing
  // without it.
  jest.mocked(geocode).mockRejectedValue(new Error('offline'));
  const { change } = await open({ value: START });
  await pressText('天津市');
  await pressText('确定');
  expect(tell).toHaveBeenCalledTimes(1);
  expect(onConfirm).not.toHaveBeenCalled();

  change({ regionOnly: true });
  await pressText('确定');
  // Still the one call of the first confirm: with regionOnly none was added.
  expect(geocode).toHaveBeenCalledTimes(1);
  expect(onConfirm).toHaveBeenCalledWith(expect.objectContaining({ city: '天津市', regionId: 17 }));
});

test('a location for which the map names no city can not be chosen', async () => {
  locate({ city: UNKNOWN_CITY });
  await open({ ...HEFEI, currentLocation: UNKNOWN_CITY });
  // The row shows the text, but a press on it must leave the choice empty.
  await pressText('未知');
  expect(screen.getByText('请选择省、市和区县')).toBeTruthy();
  await pressText('确定');
  expect(onConfirm).not.toHaveBeenCalled();
});

test('a pressed location that the table lacks takes nothing from rows pressed before', async () => {
  await open({ ...SEOUL, value: START });
  await pressText('天津市');
  // From here the locator holds no place, so the city's name can come only from the
  // currentLocation prop.
  locate({});
  await pressText('当前定位');
  await pressText('确定');
  // Province and district are empty and the id is 0: nothing of 天津市 may be left over.
  expect(onConfirm).toHaveBeenCalledWith({
    level: 3,
    province: '',
    city: '首尔市',
    district: '',
    regionId: 0,
    lng: 127,
    lat: 37.5,
  });
});

test('the location stays chosen until a column is pressed', async () => {
  const { change } = await open({ ...HEFEI, value: START });
  await pressText('当前定位');
  expect(getChosen()).toEqual(['安徽省', '合肥市', '蜀山区']);
  // A new start value must not displace a location that was pressed.
  change({ value: { ...START, district: '西城区' } });
  expect(getChosen()).toEqual(['安徽省', '合肥市', '蜀山区']);
  await pressText('芜湖市');
  // Both the location and the value object change here, yet the pressed rows stay. 镜湖区 came along
  // with the press on 芜湖市.
  change({ currentLocation: '南京市', value: { ...START } });
  expect(getChosen()).toEqual(['安徽省', '芜湖市', '镜湖区']);
});

// Each case gives what the search finds, a row pressed while it runs, and the city and district
// that are checked at the end.
test.each<[string, Parameters<typeof locate>[0], string | null, string[]]>([
  ['takes the found city', { city: '合肥市', district: '庐阳区' }, null, ['合肥市', '庐阳区']],
  [
    'changes nothing without one',
    { city: '合肥市', error: '定位请求超时' },
    null,
    ['天津市', '和平区'],
  ],
  ['changes nothing where the map names no city', { city: '未知' }, null, ['天津市', '和平区']],
  ['yields to a row pressed meanwhile', { city: '合肥市' }, '上海市', ['上海市', '黄浦区']],
])('a relocation %s', async (_name, found, pressedMeanwhile, chosen) => {
  const onRelocate = jest.fn();
  // Keeps the relocation running until finish is called, which leaves room for a press in between.
  const finish = holdNextCall<void>(onRelocate);
  await open({ ...HEFEI, value: START, onRelocate });
  await pressText('天津市');
  await pressText('重新定位');
  if (pressedMeanwhile) await pressText(pressedMeanwhile);
  // Must come before finish, because the picker reads the locator's state as soon as onRelocate
  // completes.
  locate(found);
  await act(async () => finish());
  // The province is cut off, as the cases name only city and district.
  expect(getChosen().slice(1)).toEqual(chosen);
});

test('a table that could not be loaded says so, and another try mends it', async () => {
  // The table was loaded before the tests, so the getter has to deny it for the error to show.
  const initialized = jest.spyOn(CityService, 'initialized', 'get').mockReturnValue(false);
  jest.spyOn(CityService, 'init').mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  await open({ value: START });
  expect(screen.getByText('地区数据加载失败')).toBeTruthy();
  // With the real getter back, the retry finds the table; the rejected init counted for one call
  // only.
  initialized.mockRestore();
  await pressText('重试');
  expect(getChosen()).toEqual(['北京市', '北京市', '东城区']);
});

test('a confirm that still waits for the position ends with the picker', async () => {
  const finish = holdNextCall(jest.mocked(geocode));
  const { unmount } = await open({ value: { ...START, lng: 0, lat: 0 } });
  await pressText('确定');
  expect(screen.getByText('确认中...')).toBeTruthy();
  unmount();
  // The position arrives after the unmount, and the confirm must then end without an answer.
  await act(async () => finish({ lon: 120, lat: 30 }));
  expect(onConfirm).not.toHaveBeenCalled();
});
