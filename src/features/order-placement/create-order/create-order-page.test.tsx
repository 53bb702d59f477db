import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { type RefObject, StrictMode } from 'react';
import { Text } from 'react-native';
import { ApiError } from '@/core/http';
import { resolveRouteResult } from '@/core/navigation/route-result';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import { createOrder, fetchUserOrderDetail, fetchUserOrderList } from '@/services/api/drone-order';
import { refreshUserInfo, userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText } from '@/test/press';
import { CreateOrderPage } from './create-order-page';

/**
 * The part of the two mocked overlays' props that is used here: open() answers at once through
 * whichever callback the form passed.
 */
interface OverlayProps {
  ref: RefObject<{ open(): void }>;
  onConfirm?: (result: object) => void;
  onUploaded?: (key: string) => void;
}

jest.mock('@/session', () => {
  // One object for the whole file, given out both as userModel and by createUserInfoModel, so a
  // change to it reaches the page whichever way it reads the user.
  const person = {};
  return {
    getCurrentUserInfo: () => null,
    refreshUserInfo: jest.fn(),
    userModel: person,
    createUserInfoModel: () => person,
  };
});
// Only the calls that would reach the server are replaced; the actual validation still produces
// the refusals that the tests expect.
jest.mock('@/services/api/drone-order', () => ({
  ...jest.requireActual('@/services/api/drone-order'),
  createOrder: jest.fn(),
  fetchUserOrderDetail: jest.fn(),
  fetchUserOrderList: jest.fn(),
}));
jest.mock('@/ui/appointment-time-picker/appointment-time-picker', () => ({
  AppointmentTimePicker({ ref, onConfirm }: OverlayProps) {
    const day = { appointmentType: 'fixed', fixedTime: '2027-03-01 23:00:00' };
    // The handle is put into the ref while rendering, and a press on the row then picks this day
    // without any dialog.
    ref.current = { open: () => onConfirm?.({ display: '2027-03-01', ...day }) };
    return null;
  },
}));
jest.mock('@/features/order-fulfilment/signature/signature-modal', () => ({
  SignatureModal({ ref, onUploaded }: OverlayProps) {
    ref.current = { open: () => onUploaded?.('uploads/1.png') };
    return null;
  },
}));

const toasts = jest.fn();
const lastToast = () => toasts.mock.lastCall?.[0];
const create = jest.mocked(createOrder);
/**
 * Real timers run here, so a short wait lets navigation and pending promises finish.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const submit = () => pressText('提交订单');
/**
 * Changes the shared user in place when the page refreshes it, and stays in force until the next
 * beforeEach.
 */
const refreshTo = (changes: Partial<typeof userModel>) =>
  jest.mocked(refreshUserInfo).mockImplementation(async () => {
    Object.assign(userModel, changes);
  });

/**
 * The alert host stands beside the stack, so the question about verification is drawn and can be
 * pressed.
 */
const Layout = () => (
  <>
    <Stack />
    <AlertHost />
  </>
);

/**
 * Strict mode runs effects twice on mounting, which would reveal a shortcut that opens its page
 * twice.
 */
const FormPage = () => (
  <StrictMode>
    <CreateOrderPage />
  </StrictMode>
);

/**
 * Prints its parameters as JSON, which also shows by its presence that some other page is open.
 */
function OtherPage() {
  return <Text testID="params">{JSON.stringify(useRouteParams())}</Text>;
}
const givenParams = () => JSON.parse(screen.getByTestId('params').textContent ?? '');

async function openForm(params: Record<string, string> = {}) {
  // The empty index page lies under the form, so going back from the form has somewhere to lead.
  openRoutes('/', {
    './_layout.tsx': Layout,
    './index.tsx': () => null,
    './user/create-order/index.tsx': FormPage,
    './user/create-order/select-flyer.tsx': OtherPage,
    './user/create-order/select-service.tsx': OtherPage,
    './user/create-order/operation-related.tsx': OtherPage,
    './profile/address-manage.tsx': OtherPage,
    './profile/order-detail.tsx': OtherPage,
    './profile/real-name-auth.tsx': OtherPage,
  });
  // Pushed onto the index page instead of being opened directly, so that router.back() can leave
  // it.
  await act(async () => router.push({ pathname: '/user/create-order', params }));
  await settle();
}

async function leave() {
  await act(async () => router.back());
  await settle();
}

/** Opens the page behind a row, gives its answer, and tells with what it was opened. */
async function choose(row: string, answer: unknown) {
  await pressText(row);
  // The resultId differs from opening to opening, so it is split off and the caller compares just
  // the rest.
  const { resultId, ...params } = givenParams();
  // The answer arrives while the other page is still open; leaving comes after it, so the form
  // must already hold the value on return.
  await act(async () => resolveRouteResult(resultId, answer));
  await leave();
  return params;
}

/**
 * The id is a number here and must be sent as the string 12. The empty city must leave no gap in
 * the address shown.
 */
const chooseAddress = () =>
  choose('请选择作业地址', {
    addressId: 12,
    provinceName: '安徽省',
    cityName: '',
    districtName: '庐江县',
    address: '白湖镇 3 号',
  });
const chooseService = () =>
  choose('请选择服务', {
    serviceItemId: '3',
    categoryName: '农业植保',
    itemName: '果园喷洒',
    specs: [{ desc: '亩数', value: 30, unit: '亩' }],
  });

beforeEach(() => {
  jest.clearAllMocks();
  registerToastHandler(toasts);
  Object.assign(userModel, { realPerson: true, kaId: '', kaCompanyName: '' });
  // By default the refresh fails, and the form has to go on with the user it already has.
  jest.mocked(refreshUserInfo).mockRejectedValue(new Error('offline'));
  jest.mocked(fetchUserOrderList).mockResolvedValue({ list: [], total: 0 });
});

test('places one order, opens it and empties the form but for the pilot it came from', async () => {
  await openForm({ preselectedFlyerId: '7', preselectedFlyerName: '陈默', orderChannel: 'code' });
  // The pilot the user came from is fixed: pressing the row opens no page.
  await pressText('陈默');
  expect(screen.queryByTestId('params')).toBeNull();
  await chooseService();
  await chooseAddress();
  await pressText('请选择开始作业时间');
  await pressText('合同签订');
  // The percent sign, the ampersand and the quotes would break a careless trip through route
  // parameters.
  const conditions = { groundCrew: true, description: '100% & "高压线"', sceneImages: [] };
  await choose('作业相关', conditions);
  // The second opening must hand back what the first one answered.
  expect(JSON.parse((await choose('作业相关', conditions)).initialData)).toEqual(conditions);
  expect(screen.getByText('农业植保 · 果园喷洒')).toBeTruthy();
  expect(screen.getByText('安徽省 庐江县 白湖镇 3 号')).toBeTruthy();

  // Held open so that both clicks fall before any answer; the button is looked up once and clicked
  // twice within one act.
  const answer = holdNextCall(create);
  // The second press comes before the next drawing, which disables the button.
  await act(async () => {
    const button = screen.getByText('提交订单');
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await act(async () => answer({ orderId: '1001' }));
  expect(create).toHaveBeenCalledTimes(1);
  expect(create.mock.lastCall?.[0]).toMatchObject({
    addressId: '12',
    serviceItemId: '3',
    channel: 'code',
    userSignature: 'uploads/1.png',
    fixedTime: '2027-03-01 23:00:00',
    pilotId: '7',
    customSpecsSnap: [{ desc: '亩数', value: 30, unit: '亩' }],
    accompanying: 1,
    remark: '100% & "高压线"',
  });
  expect(lastToast()).toMatchObject({ title: '下单成功', message: '订单号: 1001' });
  expect(givenParams()).toEqual({ orderId: '1001' });

  // Going back from the order shows the form again, emptied but for the pilot.
  await leave();
  expect(screen.getByText('陈默')).toBeTruthy();
  expect(screen.queryByText('农业植保 · 果园喷洒')).toBeNull();
  await submit();
  // The time is the first thing checked, so this refusal shows that the time was cleared too.
  expect(lastToast().title).toBe('请选择作业时间');
});

test('who has left the form by the time the order is placed is told, and stays where they are', async () => {
  await openForm();
  await chooseService();
  await chooseAddress();
  await pressText('请选择开始作业时间');
  await pressText('合同签订');
  // The form is left while the order is under way; the toast still comes, but no order page opens
  // over where the user has gone.
  const answer = holdNextCall(create);
  await submit();
  await leave();
  await act(async () => answer({ orderId: '1001' }));
  expect(lastToast().title).toBe('下单成功');
  expect(screen.queryByTestId('params')).toBeNull();
});

test('says what is missing, one thing after the other, and keeps the form when the order fails', async () => {
  // The failing refresh leaves the user unverified, so the first submit asks instead of checking
  // the form.
  Object.assign(userModel, { realPerson: false });
  await openForm();
  await submit();
  expect(screen.getByRole('dialog').textContent).toContain('请先完成实名认证后再下单');
  await pressText('去认证');
  expect(givenParams()).toEqual({});
  await leave();
  // From here on a refresh reports the user as verified, and submitting gets as far as the form's
  // own checks.
  refreshTo({ realPerson: true });

  const bid = () => screen.getByPlaceholderText('请输入您的出价金额');
  // Each refusal with the step that mends it, in the order of the checks: time and bid come from
  // buildOrderParams, the others from the validation it calls last.
  const steps: [string, () => unknown][] = [
    ['请选择作业时间', () => pressText('请选择开始作业时间')],
    ['请输入有效的出价金额', () => fireEvent.change(bid(), { target: { value: '8.5' } })],
    ['请选择作业地址', chooseAddress],
    ['请选择服务', chooseService],
    ['请签订服务合同', () => pressText('合同签订')],
  ];
  await pressText('用户出价');
  // A bid of 0 is no price to pay with, so it is refused once the time is chosen.
  fireEvent.change(bid(), { target: { value: '0' } });
  for (const [refusal, mend] of steps) {
    await submit();
    expect(lastToast().title).toBe(refusal);
    await mend();
  }
  expect(create).not.toHaveBeenCalled();

  // Without an answer the order may have arrived, and another try would place a second one.
  const mayHaveArrived = ['未收到下单结果', expect.stringContaining('请先到「我的订单」确认')];
  // A 500 is an answer and reads as a failure, with a general text when it brings none. Status 0,
  // a 504 and an unreadable body leave open whether the order was placed, so the user is sent to
  // look in the list first.
  for (const [error, ...texts] of [
    [new ApiError(500, '该地址暂无服务'), '下单失败', '该地址暂无服务'],
    [new ApiError(500, ''), '下单失败', '请稍后重试'],
    [new ApiError(0, '请求超时，请稍后重试'), ...mayHaveArrived],
    [new ApiError(504, '请求失败 (504)'), ...mayHaveArrived],
    [new SyntaxError('Unexpected end of JSON input'), ...mayHaveArrived],
  ]) {
    create.mockRejectedValueOnce(error);
    await submit();
    expect([lastToast().title, lastToast().message]).toEqual(texts);
  }
  // The bid of 8.5 yuan in fen.
  expect(create.mock.lastCall?.[0].amount).toBe('850');

  // The list now holds an order with the same signature, but a cancelled one, and this doesn't
  // keep the next try from calling create.
  const lost = { orderId: '1001', hirerSignature: 'uploads/1.png', status: 'cancelled' };
  jest.mocked(fetchUserOrderList).mockResolvedValue({ list: [{ orderId: '1001' }], total: 1 });
  // Copies lost at the time of the call, so the change of status below reaches the next answer.
  jest.mocked(fetchUserOrderDetail).mockImplementation(async () => ({ ...lost }));
  create.mockClear().mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await submit();
  expect(create).toHaveBeenCalledTimes(1);

  // Now that the order is pending, submitting opens it instead of placing a second one, even
  // though the bid has been changed since.
  lost.status = 'pending';
  create.mockClear();
  fireEvent.change(bid(), { target: { value: '9' } });
  await submit();
  expect(lastToast().title).toBe('上次的订单已提交成功');
  expect(givenParams()).toEqual({ orderId: '1001' });
  expect(create).not.toHaveBeenCalled();
});

test('a chosen pilot can be taken back, and a page left without an answer changes nothing', async () => {
  await openForm();
  const flyer = { id: '7', name: '陈默', distance: '1.2km', avatarUrl: 'avatars/7.svg' };
  expect(await choose('指定飞手', flyer)).toEqual({});
  // Two presses may open only one page; the single leave() below must end on the form.
  await pressText('指定飞手');
  await pressText('指定飞手');
  expect(givenParams()).toMatchObject({ currentFlyerId: '7', currentFlyerName: '陈默' });
  // Left without an answer, so the earlier choice has to stay.
  await leave();
  expect(screen.queryByTestId('params')).toBeNull();
  expect(screen.getByText('陈默')).toBeTruthy();
  // An answer of null takes the choice back, unlike no answer at all.
  await choose('指定飞手', null);
  expect(screen.getByText('不指定')).toBeTruthy();
});

test.each([
  ['from whom the user comes', { preselectedFlyerId: '7' }],
  ['who was chosen', {}],
])('a pilot without a name, %s, still shows', async (_, params) => {
  await openForm(params);
  // Only the second case picks a pilot by hand; the first brings the id along in the route. Both
  // must fall back to the word 飞手.
  if (!('preselectedFlyerId' in params)) await choose('指定飞手', { id: '7', name: '' });
  expect(screen.getByText('飞手')).toBeTruthy();
});

test('orders for the company that the server names, whatever code was scanned', async () => {
  // Set before the form opens, because the company comes with the refresh of the user; it then
  // outranks the channel code in the route.
  refreshTo({ kaId: '88', kaCompanyName: '皖中农业集团' });
  await openForm({ orderChannel: 'code' });
  expect(screen.getByLabelText('下单渠道：大客户下单，绑定主体：皖中农业集团')).toBeTruthy();
});

// Only a whole index from 0 up is passed on. With -1 or 2.5 the services open by the category's
// name alone.
test.each([
  ['3', { categoryName: '高空清洗', categoryIndex: '3' }],
  ['-1', { categoryName: '高空清洗' }],
  ['2.5', { categoryName: '高空清洗' }],
])('a shortcut to category %s opens the services once', async (serviceCategoryIndex, expected) => {
  const shortcut = { openServiceSelector: '1', serviceCategoryName: '高空清洗' };
  await openForm({ ...shortcut, serviceCategoryIndex });
  expect(givenParams()).toEqual({ ...expected, resultId: expect.any(String) });
  // Back on the form, the shortcut must not fire a second time.
  await leave();
  expect(screen.queryByTestId('params')).toBeNull();
});

test('who leaves before it is known whether they are verified is asked nothing', async () => {
  Object.assign(userModel, { realPerson: false });
  await openForm();
  // Held only after the form has opened, so it catches the refresh that submitting starts.
  const finish = holdNextCall(jest.mocked(refreshUserInfo));
  await submit();
  // The form is gone before the refresh answers, and the question about verification must not
  // appear on the page below.
  await act(async () => router.back());
  await act(async () => finish());
  expect(screen.queryByRole('dialog')).toBeNull();
});
