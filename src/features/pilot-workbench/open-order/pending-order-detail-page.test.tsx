/*
 * Runs the order page inside real routes, from the press on the button to the pilot's own orders,
 * with the server calls, the session and the contract window mocked. `openOrder` puts the page on
 * top of the hall, and `openCodeSheet` goes on to the point where the code is asked for. Time is
 * fake and moves through `wait`, so a test can act between two steps that are some hundred
 * milliseconds apart. Toasts, mock calls and the visible page show how a try ended.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import type { ComponentProps, RefObject } from 'react';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { registerToastHandler } from '@/core/toast';
import type { SignatureModal } from '@/features/order-fulfilment/signature/signature-modal';
import { AlertHost } from '@/platform/alert';
import { trackEventData } from '@/services/analytics';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { fetchPublicOrderDetail, grabOrder } from '@/services/api/open-order';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import { refreshUserInfo, userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { PendingOrderDetailPage } from './pending-order-detail-page';

/** What the contract was opened with; nothing while it is closed. */
let mockContract: ComponentProps<typeof SignatureModal> | undefined;

// Replaces the contract window by its handle alone. The test plays the pilot by calling the props
// that `open` has left in `mockContract`.
jest.mock('@/features/order-fulfilment/signature/signature-modal', () => ({
  SignatureModal({ ref, ...props }: ComponentProps<typeof SignatureModal>) {
    (ref as RefObject<SmartModalHandle>).current = {
      open() {
        // These are the props of the render that was current at the opening. Later renders don't
        // change them, so `initialSignature` can be read even after the hook has dropped its
        // signature.
        mockContract = props;
      },
      close() {
        mockContract = undefined;
        props.onClose?.();
      },
    };
    return null;
  },
}));
jest.mock('@/session', () => ({
  userModel: {},
  refreshUserInfo: jest.fn(),
}));
jest.mock('@/services/api/open-order');
jest.mock('@/services/api/pilot-order');
// The event names stay real and only the sending is mocked, so the test compares the name that is
// actually sent.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const grab = jest.mocked(grabOrder);
const toasts: string[] = [];
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * Moves the timers and lets promises run in between, inside `act` so that the renders are done
 * afterwards.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const click = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
/**
 * One second outlasts the 400 ms after the contract and the 300 ms after the sheet. `click` alone
 * leaves those steps pending.
 */
const tap = async (text: string | RegExp) => {
  click(text);
  await wait(1000);
};
const field = () => screen.getByLabelText('接单码');
const enter = (code: string) => fireEvent.change(field(), { target: { value: code } });
const pressDone = () => fireEvent.keyDown(field(), { key: 'Enter' });
// Its text makes room for the progress.
const confirm = () => fireEvent.click(screen.getByLabelText('确认抢单'));
/**
 * Reports an upload as finished. It does nothing while no contract is open.
 */
const sign = (key: string) => act(async () => mockContract?.onUploaded?.(key));
/**
 * The title has two spaces inside. 继续抢单 doesn't match, so this also tells that no signature is
 * held.
 */
const GRAB = /^抢\s+单$/;

const Layout = () => (
  <>
    <Stack />
    <AlertHost />
  </>
);
const OrdersPage = () => <Text>{`${useRouteParams<'/profile/my-orders'>().status}的订单`}</Text>;

/**
 * The default replaces only `undefined`, so a test without an id passes an empty string, which
 * then leaves the parameter out.
 */
async function openOrder(detail: DroneOrderDetail = {}, orderId: string | undefined = '9') {
  jest.mocked(fetchPublicOrderDetail).mockResolvedValue({ orderId: '9', ...detail });
  openRoutes('/', {
    './_layout.tsx': Layout,
    './index.tsx': () => <Text>大厅</Text>,
    './profile/pending-order-detail.tsx': PendingOrderDetailPage,
    './profile/my-orders.tsx': OrdersPage,
    './profile/real-name-auth.tsx': () => <Text>认证页</Text>,
  });
  const params = orderId ? { orderId } : {};
  await act(async () => router.push({ pathname: '/profile/pending-order-detail', params }));
  await wait(1000);
}

/** Up to the sheet that asks for the code. */
async function openCodeSheet() {
  await openOrder();
  await tap(GRAB);
  await sign('signatures/1.png');
  // The sheet opens 400 ms after the contract has closed.
  await wait(1000);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockContract = undefined;
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
  Object.assign(userModel, { realPerson: true });
  // `clearAllMocks` forgets calls but keeps implementations, so the answers of these two mocks are
  // reset by hand.
  jest.mocked(refreshUserInfo).mockReset().mockResolvedValue();
  grab.mockReset().mockResolvedValue();
});

afterEach(() => jest.useRealTimers());

test('a wrong code can be corrected under the same signature, and the order is the pilot’s', async () => {
  await openCodeSheet();
  await tap('确认抢单');
  expect(isShown('请输入接单码')).toBe(true);
  // Blanks are refused in the sheet itself, without a request.
  enter('  ');
  await tap('确认抢单');
  expect(grab).not.toHaveBeenCalled();

  grab.mockRejectedValueOnce(new ApiError(500, '接单码不正确'));
  enter(' 12 ');
  await tap('确认抢单');
  expect(isShown('接单码不正确')).toBe(true);
  enter('1234');
  expect(isShown('接单码不正确')).toBe(false);
  await tap('确认抢单');
  // A refused code doesn't use up the signature: both requests carry the same one.
  expect(grab.mock.calls).toEqual(
    ['12', '1234'].map((verificationCode) => [
      { orderId: '9', verificationCode, pilotSignature: 'signatures/1.png' },
    ]),
  );
  expect(toasts).toEqual(['抢单成功']);
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['home_order_hall_grab_success', { order_id: '9' }],
  ]);
  expect(isShown('accepted的订单')).toBe(true);
  // The list of orders has replaced the order page, so going back leads straight to the hall.
  await act(async () => router.back());
  expect(isShown('大厅')).toBe(true);
});

test('no code is asked for any more once another pilot has the order', async () => {
  await openCodeSheet();
  enter('1234');
  jest.mocked(fetchPublicOrderDetail).mockResolvedValue({ orderId: '9', status: 'accepted' });
  grab.mockImplementationOnce(async () => {
    // Makes the page load the order again before the refusal arrives. The hook waits for that
    // load, finds the order no longer open, closes the sheet and puts the text into a toast.
    noteChange('orders');
    throw new ApiError(400, '订单已被接走');
  });
  await tap('确认抢单');
  expect(toasts).toEqual(['订单已被接走']);
  expect(isShown('输入接单码')).toBe(false);
  expect(isShown('该订单已有飞手接单')).toBe(true);
});

test('an order that was taken without an answer is the pilot’s at the next try', async () => {
  const refusal = new ApiError(400, '订单已被接走');
  const own = jest.mocked(fetchPilotOrderDetail).mockRejectedValue(new ApiError(0, '网络异常'));
  await openCodeSheet();
  enter('1234');
  // With no unanswered try before it, the refusal is taken at its word and nobody asks whose order
  // it is.
  grab.mockRejectedValueOnce(refusal);
  await tap('确认抢单');
  expect(isShown('订单已被接走')).toBe(true);
  expect(own).not.toHaveBeenCalled();

  // Without an answer the server may still have given the order to this pilot, so the next refusal
  // isn't proof of a loss.
  grab.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await tap('确认抢单');
  expect(isShown('网络异常')).toBe(true);
  // The same refusal now leads to the question whether the order is the pilot's own. Its detail
  // can be loaded, so the try counts as a success.
  grab.mockRejectedValueOnce(refusal);
  own.mockResolvedValue({ orderId: '9' });
  await tap('确认抢单');
  expect(toasts).toEqual(['抢单成功']);
  expect(isShown('accepted的订单')).toBe(true);
});

test('whoever gives up an unanswered try learns later that the order is theirs', async () => {
  const own = jest.mocked(fetchPilotOrderDetail).mockRejectedValue(new ApiError(0, '网络异常'));
  await openCodeSheet();
  enter('1234');
  grab.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await tap('确认抢单');
  await tap('取消');
  own.mockResolvedValue({ orderId: '9' });
  jest.mocked(fetchPublicOrderDetail).mockResolvedValue({ orderId: '9', status: 'accepted' });
  // The new load shows the order as accepted. With the last try still unanswered, that makes the
  // hook ask for the pilot's own order and finish, though the sheet is long closed.
  await act(async () => noteChange('orders'));
  await wait(1000);
  expect(toasts).toEqual(['抢单成功']);
  expect(isShown('accepted的订单')).toBe(true);
});

// Each row gives the presses and how many requests they may cause; the toasts at the end must
// match that number.
test.each<[string, number, () => unknown]>([
  ['the button twice', 1, () => [confirm(), confirm()]],
  ['the done key twice', 1, () => [pressDone(), pressDone()]],
  ['the done key and the button', 1, () => [pressDone(), confirm()]],
  [
    'the button again while the request runs',
    1,
    async () => {
      // Keeps the request open, so that the presses below fall into its run. Neither 取消 nor Escape
      // may close the sheet during that time.
      const finish = holdNextCall(grab);
      await tap('确认抢单');
      pressDone();
      click('取消');
      fireEvent.keyUp(document, { key: 'Escape' });
      await wait(1000);
      expect(isShown('输入接单码')).toBe(true);
      await act(async () => finish());
    },
  ],
  [
    'the button again while the sheet slides away',
    1,
    async () => {
      confirm();
      // Less than the 300 ms that the sheet is given to slide away, so its button and field can
      // still be pressed.
      await wait(100);
      confirm();
      pressDone();
    },
  ],
  ['the button after the cancelling one', 0, () => [click('取消'), confirm(), pressDone()]],
])('hasty presses on %s take the order %d times', async (_name, times, pressHastily) => {
  await openCodeSheet();
  enter('1234');
  await act(async () => void (await pressHastily()));
  await wait(1000);
  expect(grab).toHaveBeenCalledTimes(times);
  expect(toasts).toEqual(Array(times).fill('抢单成功'));
});

test('each try needs a new signature, though the contract shows the last one', async () => {
  await openCodeSheet();
  enter('1234');
  await tap('取消');
  // Cancelling the code keeps the signature; it is dropped only when the contract opens again.
  expect(isShown('合同已签署')).toBe(true);

  await tap('继续抢单');
  expect(mockContract?.initialSignature).toBe('signatures/1.png');
  // The contract still shows the last signature, but the title is back to that of an unsigned
  // order: the old one no longer counts.
  expect(isShown(GRAB)).toBe(true);
  await sign('signatures/2.png');
  await wait(1000);
  // The code typed before the cancelling is gone, as each opening starts empty.
  expect((field() as HTMLInputElement).value).toBe('');
  enter('1234');
  await tap('确认抢单');
  expect(grab.mock.lastCall?.[0].pilotSignature).toBe('signatures/2.png');
});

test('a signature that arrives after the contract was left asks for no code', async () => {
  await openOrder();
  await tap(GRAB);
  const contract = mockContract;
  contract?.onClose?.();
  // The upload ends after the contract was left. The signature is kept, hence 继续抢单, but the step
  // that opens the sheet is skipped.
  await act(async () => contract?.onUploaded?.('signatures/1.png'));
  await wait(1000);
  expect(isShown('输入接单码')).toBe(false);
  expect(isShown('继续抢单')).toBe(true);
});

test('what was to follow stays away from the page that was opened meanwhile', async () => {
  await openOrder();
  await tap(GRAB);
  await sign('signatures/1.png');
  // Leaves before the 400 ms are over. The step checks the focus when its time comes and is
  // dropped.
  await act(async () => router.back());
  await wait(1000);
  expect(isShown('输入接单码')).toBe(false);

  await act(async () => router.push('/profile/pending-order-detail?orderId=9'));
  await wait(1000);
  await tap(GRAB);
  await sign('signatures/1.png');
  await wait(1000);
  enter('1234');
  // Only the request completes here; the change to the own orders is due 300 ms later, when
  // another page already covers this one.
  await act(async () => confirm());
  await act(async () => router.push('/profile/real-name-auth'));
  await wait(1000);
  expect(isShown('认证页')).toBe(true);
  expect(isShown('accepted的订单')).toBe(false);
  // The dropped step is made up for on return, because the hook remembers that the order was
  // taken.
  await act(async () => router.back());
  await wait(1000);
  expect(isShown('accepted的订单')).toBe(true);
});

test('only who is not verified at the server either is sent to the verification', async () => {
  Object.assign(userModel, { realPerson: false });
  await openOrder();
  await tap(GRAB);
  expect(isShown('请先完成实名认证后再抢单')).toBe(true);
  expect(mockContract).toBeUndefined();
  await tap('取消');

  // The local data still says unverified, and only this refresh corrects it. At the first press
  // the refresh changed nothing, so the dialog came.
  jest.mocked(refreshUserInfo).mockImplementationOnce(async () => {
    Object.assign(userModel, { realPerson: true });
  });
  await tap(GRAB);
  expect(isShown('请先完成实名认证后再抢单')).toBe(false);
  expect(mockContract).toBeDefined();
});

// An empty or unknown status counts as still open, so that the order can be tried; the server has
// the last word.
test.each<[string | undefined, boolean]>([
  ['', true],
  ['什么', true],
  ['accepted', false],
  ['timeout', false],
])('an order whose status is "%s" can be taken: %s', async (status, canGrab) => {
  await openOrder({ status });
  expect(isShown(GRAB)).toBe(canGrab);
  expect(isShown('查看订单信息，签署合同后即可抢单')).toBe(canGrab);
});

test('without an id nothing is asked for', async () => {
  await openOrder({}, '');
  expect(isShown('缺少订单 ID')).toBe(true);
  // A new try couldn't help without an id, so the page passes no retry.
  expect(isShown('重试')).toBe(false);
  expect(fetchPublicOrderDetail).not.toHaveBeenCalled();
});
