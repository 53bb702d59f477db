/*
 * Drives the address book through its buttons and fields, with the address requests, the router,
 * alerts and the region picker mocked. The list starts with two addresses, and time is faked so
 * that presses can be spaced apart or put close together on purpose. Toasts of success and of
 * failure land in one mock, which shows what the pilot or user was told and in which order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { router, useRoute } from 'expo-router';
import type { ComponentProps } from 'react';
import { ApiError } from '@/core/http';
import { createRouteResult } from '@/core/navigation/route-result';
import { getAccount } from '@/core/storage';
import { toast } from '@/core/toast';
import type { RegionPicker } from '@/features/profile/region-picker/region-picker';
import { showAlert } from '@/platform/alert';
import {
  type AddressRecord,
  deleteAddress,
  fetchAddressList,
  saveAddress,
  updateAddress,
} from '@/services/api/address';
import { CityLocator } from '@/services/location/city-locator';
import { CityService } from '@/services/location/city-service';
import { type LocateResult, NOWHERE, UNKNOWN_CITY } from '@/services/location/locator-state';
import { holdNextCall } from '@/test/hold-next-call';
import { type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { AddressManageIndex } from './address-manage-index';

jest.mock('expo-router', () => ({
  router: { canGoBack: () => true, back: jest.fn() },
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true, setOptions: () => {} }),
  usePathname: () => '/',
  useRoute: jest.fn(),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api/address');

/**
 * Keeps the props the picker was last rendered with, so a test can confirm a region by calling
 * onConfirm itself. Jest lifts the mock above the imports and lets its factory use outside
 * variables only if their names start with "mock".
 */
const mockPicker = {} as { props: ComponentProps<typeof RegionPicker> };
jest.mock('@/features/profile/region-picker/region-picker', () => ({
  RegionPicker(props: typeof mockPicker.props) {
    mockPicker.props = props;
    return null;
  },
}));

/**
 * The id is a string because 9007199254740993 is 2^53 + 1, which a JavaScript number can't hold:
 * it would round to 9007199254740992 and name another address.
 */
const FARM: AddressRecord = {
  id: '9007199254740993',
  phone: '13800000001',
  regionId: 1031,
  provinceName: '安徽省',
  cityName: '合肥市',
  districtName: '长丰县',
  address: '岗集镇金岗村晒谷场',
  lat: 31.9583,
  lon: 117.1836,
};
/**
 * Has a number as its id and no district, but shares phone, region and coordinates with the other,
 * so the tests tell the two apart by their address.
 */
const STORE = { ...FARM, id: 7, districtName: '', address: '农资仓库' };

const told = jest.fn();
/**
 * The real method still runs, except where a test sets the next answer.
 */
const reload = jest.spyOn(CityLocator, 'reload');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(toast, 'success').mockImplementation(told);
  jest.spyOn(toast, 'error').mockImplementation(told);
  // Set anew for each test, since clearing the mocks forgets their calls but not the lists that an
  // earlier test made them return.
  jest.mocked(fetchAddressList).mockResolvedValue([FARM, STORE]);
});

afterEach(() => jest.useRealTimers());

/** Until a next press is no longer taken for the second one of a double press. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(400));
/**
 * With a resultId the cards can be chosen, and without one they can only be edited or deleted. The
 * returned function unmounts the page.
 */
async function openBook(resultId?: string) {
  jest.mocked(useRoute).mockReturnValue({ params: { resultId } } as never);
  const { unmount } = render(<AddressManageIndex />, { wrapper: SafeArea });
  await settle();
  return unmount;
}
/**
 * Doesn't wait, so a press right after it counts as the second of a double press. Of several
 * buttons with the same name it takes the first, which for editing and deleting belongs to the
 * first card.
 */
const pressAtOnce = (name: string | RegExp) =>
  fireEvent.click(screen.getAllByRole('button', { name })[0]);
async function press(name: string | RegExp) {
  pressAtOnce(name);
  await settle();
}
const choose = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));
const isShown = (text: string) => screen.queryByText(text) !== null;

test('answers the page that waits for an address', async () => {
  const { id, completion } = createRouteResult();
  await openBook(id);
  expect(isShown('确认选择地址')).toBe(false);
  choose(/仓库/);
  // Takes the choice back, so the button to confirm has to go again.
  choose(/仓库/);
  expect(isShown('确认选择地址')).toBe(false);
  choose(/仓库/);
  choose(/晒谷场/);
  // A second step back would leave the waiting page too.
  pressAtOnce('确认选择地址');
  await press('确认选择地址');
  // The waiting page gets the id under the name addressId, and neither phone nor coordinates.
  const { id: addressId, phone, lat, lon, ...place } = FARM;
  expect(await completion).toEqual({ addressId, ...place });
  expect(router.back).toHaveBeenCalledTimes(1);
});

test('left without a choice, it says so', async () => {
  const { id, completion } = createRouteResult();
  const leave = await openBook(id);
  // Attached before the page is left, as a rejection that nobody handles yet would fail the run.
  const outcome = completion.catch((reason) => reason);
  await press('返回');
  expect(router.back).toHaveBeenCalledTimes(1);
  // The mocked router leaves the page mounted, so the test has to unmount it.
  leave();
  await settle();
  expect(await outcome).toEqual(new Error('cancelled'));
});

test('a double press does not reach the button that takes the place of the first', async () => {
  await openBook();
  pressAtOnce('新增地址');
  // Had this press got through, saving the empty form would have raised an alert.
  pressAtOnce('保 存');
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
  pressAtOnce('返回');
  // The first press closes the form. The second would meet the back button of the list and leave
  // the book.
  pressAtOnce('返回');
  expect(isShown('地址管理')).toBe(true);
  expect(router.back).not.toHaveBeenCalled();
});

test('a book that could not be loaded never reads as empty, and another try mends it', async () => {
  jest.mocked(fetchAddressList).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await openBook();
  expect(told.mock.calls).toEqual([['加载失败', '无法获取地址列表']]);
  expect(isShown('网络异常')).toBe(true);
  expect(isShown('暂无地址')).toBe(false);
  await press('重试');
  expect(isShown(FARM.address)).toBe(true);
});

test('deletes a card once, and keeps it when that fails', async () => {
  await openBook();
  expect(screen.queryByRole('radio')).toBeNull();
  // Holds the first deletion open, so that the second press falls into it.
  const finish = holdNextCall(jest.mocked(deleteAddress));
  await press('删除地址');
  await press('删除地址');
  expect(jest.mocked(deleteAddress).mock.calls).toEqual([[{ id: FARM.id }, getAccount()]]);
  finish(Promise.reject(new ApiError(400, '地址正在使用')));
  await settle();
  expect(told.mock.calls).toEqual([['删除失败', '地址正在使用']]);
  expect(isShown(FARM.address)).toBe(true);

  await press('删除地址');
  expect(told).toHaveBeenLastCalledWith('已删除');
  expect(isShown(FARM.address)).toBe(false);
  expect(isShown(STORE.address)).toBe(true);
});

// No row has a region, yet the first three complain about the phone, so the phone is checked
// first. "12800000001" has 11 digits but a wrong start, and "1380000000" has only 10 digits.
test.each([
  ['  ', '农资仓库', '请输入手机号码'],
  ['12800000001', '农资仓库', '请输入正确的11位手机号'],
  ['1380000000', '农资仓库', '请输入正确的11位手机号'],
  ['13800000001', '农资仓库', '请选择或获取地区'],
])('the phone "%s" and the address "%s" are refused: %s', async (phone, address, message) => {
  await openBook();
  await press('新增地址');
  type('手机号码', phone);
  type('作业地址', address);
  await press('保 存');
  expect(jest.mocked(showAlert).mock.calls).toEqual([['提示', message]]);
  expect(saveAddress).not.toHaveBeenCalled();
});

test('a failed save keeps the input, and the next one sends it once', async () => {
  await openBook();
  await press('编辑地址');
  type('手机号码', '+86 139 0000 0002');
  type('作业地址', ' ');
  await press('保 存');
  expect(showAlert).toHaveBeenLastCalledWith('提示', '请输入详细地址');
  type('作业地址', '晒谷场东门 ');
  jest.mocked(updateAddress).mockRejectedValueOnce(new ApiError(400, '地区不存在'));
  await press('保 存');
  expect(told.mock.calls).toEqual([['保存失败', '地区不存在']]);

  const saveButton = screen.getByRole('button', { name: '保 存' });
  await act(async () => {
    saveButton.click();
    saveButton.click();
  });
  const { id, regionId, lat, lon } = FARM;
  const sent = { id, phone: '13900000002', regionId, address: '晒谷场东门', lat, lon };
  const call = [sent, getAccount()];
  // One call that failed and one for the double click, with the same content: the phone without
  // prefix and blanks, the address without the blank at its end.
  expect(jest.mocked(updateAddress).mock.calls).toEqual([call, call]);
  expect(told).toHaveBeenLastCalledWith('保存成功');
  expect(fetchAddressList).toHaveBeenCalledTimes(3);
  expect(isShown('地址管理')).toBe(true);
});

test('an address whose answer was lost is not added a second time', async () => {
  await openBook();
  await press('新增地址');
  type('手机号码', STORE.phone);
  type('作业地址', STORE.address);
  await press(/^选择地区/);
  const { cityName: city, provinceName: province, regionId, lat, lon: lng } = STORE;
  act(() => mockPicker.props.onConfirm({ level: 2, province, city, regionId, lat, lng }));

  // The list doesn't have the new address either, so the lost answer is told as a failure.
  jest.mocked(fetchAddressList).mockResolvedValue([FARM]);
  jest.mocked(saveAddress).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await press('保 存');
  expect(told.mock.calls).toEqual([['保存失败', '网络异常']]);

  // Now the address turns out to have arrived. The next press has to find it in the list and
  // report success without sending it again.
  jest.mocked(fetchAddressList).mockResolvedValue([FARM, STORE]);
  await press('保 存');
  expect(told).toHaveBeenLastCalledWith('保存成功');
  expect(saveAddress).toHaveBeenCalledTimes(1);
  expect(isShown(STORE.address)).toBe(true);
});

test('a changed address whose answer was lost counts as saved only once it is there', async () => {
  await openBook();
  await press('编辑地址');
  type('作业地址', STORE.address);
  jest.mocked(updateAddress).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await press('保 存');
  expect(told.mock.calls).toEqual([['保存失败', '网络异常']]);
  // The second address had this text from the start, and still the first save counted as failed.
  // Only the edited address itself, found with the new text, proves that the change arrived.
  jest.mocked(fetchAddressList).mockResolvedValue([{ ...FARM, address: STORE.address }, STORE]);
  await press('保 存');
  expect(told).toHaveBeenLastCalledWith('保存成功');
  expect(updateAddress).toHaveBeenCalledTimes(1);
});

test('an address whose deletion got no answer is deleted, and the next one stays', async () => {
  await openBook();
  jest.mocked(deleteAddress).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  // The list without the address shows that the deletion went through, so the error isn't told.
  jest.mocked(fetchAddressList).mockResolvedValue([STORE]);
  await press('删除地址');
  expect(told.mock.calls).toEqual([['已删除']]);
  expect(isShown(FARM.address)).toBe(false);
  expect(isShown(STORE.address)).toBe(true);
});

test('a save that ends late leaves the form alone that was opened since', async () => {
  await openBook();
  const finish = holdNextCall(jest.mocked(updateAddress));
  await press('编辑地址');
  await press('保 存');
  await press('返回');
  await press('新增地址');
  type('作业地址', '新仓库');
  // The update ends when its own form is gone and another is open. Success is still told, but the
  // new form must neither close nor lose its text.
  finish();
  await settle();
  expect(told).toHaveBeenLastCalledWith('保存成功');
  expect(screen.getByLabelText<HTMLInputElement>('作业地址').value).toBe('新仓库');
});

test('fills in the place of the device, then one of the region table', async () => {
  await CityService.init();
  await openBook();
  await press('新增地址');
  type('手机号码', '13800000001');
  type('作业地址', '仓库');
  // The device gives "巢湖市" as the city. The region table has it as a district of "合肥市", which is
  // why three names are expected below.
  const place = { ...NOWHERE, province: '安徽省', city: '巢湖市', lng: 117.87, lat: 31.6 };
  reload.mockResolvedValueOnce(place);
  await press('获取当前位置');
  expect(isShown('安徽省 合肥市 巢湖市')).toBe(true);
  expect(screen.getByLabelText<HTMLInputElement>('作业地址').value).toBe('仓库');

  await press(/^选择地区/);
  expect(mockPicker.props).toMatchObject({
    currentLocation: '巢湖市',
    locationLng: 117.87,
    value: { level: 3, city: '合肥市', district: '巢湖市', lng: 117.87, lat: 31.6 },
  });
  // A city without a district. The district found before has to go, or the form would still show
  // "巢湖市".
  const dongguan = { province: '广东省', city: '东莞市', regionId: 5, lng: 113.7, lat: 23 };
  act(() => mockPicker.props.onConfirm({ level: 2, ...dongguan }));
  expect(isShown('广东省 东莞市')).toBe(true);
  await press('保 存');
  // A new address is sent without an id, and the picker's lng goes out as lon.
  expect(jest.mocked(saveAddress).mock.calls).toEqual([
    [{ phone: '13800000001', regionId: 5, address: '仓库', lon: 113.7, lat: 23 }, getAccount()],
  ]);
});

test('a failed search says so, unless the form is closed by then', async () => {
  await openBook();
  await press('新增地址');
  reload.mockResolvedValueOnce({ ...NOWHERE, error: '位置权限被拒绝' });
  await press('获取当前位置');
  expect(showAlert).toHaveBeenLastCalledWith('获取位置失败', '位置权限被拒绝');

  // There are coordinates but no known city. That counts as a failure too, and the message points
  // to choosing by hand.
  reload.mockResolvedValueOnce({ ...NOWHERE, city: UNKNOWN_CITY, lng: 117.87, lat: 31.6 });
  await press('获取当前位置');
  expect(showAlert).toHaveBeenLastCalledWith('获取位置失败', expect.stringContaining('手动选择'));
  expect(isShown(UNKNOWN_CITY)).toBe(false);

  const finish = holdNextCall<LocateResult>(reload);
  await press('获取当前位置');
  await press('返回');
  finish({ ...NOWHERE, error: '定位请求超时' });
  await settle();
  // These are the two alerts from above; the third search failed after its form was closed and
  // stays silent.
  expect(showAlert).toHaveBeenCalledTimes(2);
});
