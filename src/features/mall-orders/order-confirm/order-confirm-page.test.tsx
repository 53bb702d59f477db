/*
 * Runs the confirm page inside a real router, with the server, the payment and the time picker
 * replaced. Requests are routed by the last part of their path to three mocks, which by default
 * answer with a payable preview, a created order and an empty order list, while the payment is
 * cancelled. Tests override single answers, press through the page and then check what was sent,
 * which toast came last and which order page shows. Several hold an answer back to act while a
 * request is still under way.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { type RefObject, StrictMode } from 'react';
import { Text } from 'react-native';
import { ApiError, request } from '@/core/http';
import { resolveRouteResult } from '@/core/navigation/route-result';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { registerToastHandler } from '@/core/toast';
import { createPayCenterOrder } from '@/services/api/pay';
import { PayError } from '@/services/pay';
import { pay } from '@/services/pay/pay';
import { userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { heedsPresses, press, type } from '@/test/press';
import { CoursePayPage } from './course-pay-page';
import { OrderConfirmPage } from './order-confirm-page';
import { resolveProductType } from './product-type';

interface PickerProps {
  ref: RefObject<{ open(): void }>;
  onConfirm: (result: object) => void;
}

// Only the request function is replaced, so an ApiError thrown in a test is an instance of the
// real class.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/session', () => ({ userModel: { userId: '7' } }));
jest.mock('@/services/api/pay', () => ({ createPayCenterOrder: jest.fn() }));
jest.mock('@/services/pay/pay', () => ({ pay: jest.fn() }));
// Opening this picker confirms a fixed range at once, so one press on the time row is the whole
// choice. A plain function, not a mock, so the reset before each test leaves it intact.
jest.mock('@/ui/appointment-time-picker/appointment-time-picker', () => ({
  AppointmentTimePicker({ ref, onConfirm }: PickerProps) {
    const days = { timeRange: '2027-03-01~2027-03-02', appointmentType: 'interval' };
    ref.current = { open: () => onConfirm({ display: '三月初', date: '2027-03-01', ...days }) };
    return null;
  },
}));

/**
 * Sums are in hundredths: one piece at 1000 with a freight of 600 makes 1600, shown as ¥16.00.
 */
const PRODUCT = { productId: '5', productTitle: '桨叶', unitPrice: 1000, stock: 5 };
const PREVIEW = {
  address: { addressId: '3', receiverAddress: '白湖镇 3 号' },
  deliveryTypes: [1, 2],
  deliveryType: 1,
  canPay: true,
  freightAmount: 600,
  product: PRODUCT,
};
/**
 * The same goods without freight, so the total tells which of the two previews the page is using.
 */
const PICKUP = { ...PREVIEW, deliveryType: 2, freightAmount: 0 };
const CREATED = { orderId: '88', payAmount: 1600, bizType: 9, paySubject: '' };
/**
 * A row of the order list that matches the default order in product, quantity and sum, so only its
 * id tells it from another.
 */
const toRow = (orderId: string) => ({
  orderId,
  status: 10,
  payAmount: 1600,
  product: { ...PRODUCT, quantity: 1 },
});

const preview = jest.fn();
const create = jest.fn();
const list = jest.fn();
const prepay = jest.mocked(createPayCenterOrder);
const openPayment = jest.mocked(pay);
const toasts = jest.fn();
const lastToast = () => toasts.mock.lastCall?.[0].title;
const shownOrder = () => screen.queryByTestId('order')?.textContent;
const submit = () => press('提交订单并支付');

function OrderPage() {
  return <Text testID="order">{useRouteParams<'/mall/order-detail'>().orderId}</Text>;
}

/**
 * The mall's page runs in strict mode, where React renders and runs effects twice in development,
 * so work that can't bear repeating would show. Both confirm pages are opened with the same
 * product id.
 */
async function openForm(page = '/mall/order-confirm') {
  openRoutes('/', {
    './_layout.tsx': () => <Stack />,
    './index.tsx': () => '商城',
    './other.tsx': () => '另一页',
    './profile/address-manage.tsx': () => (
      <Text testID="question">{useRouteParams<'/profile/address-manage'>().resultId}</Text>
    ),
    './mall/order-confirm.tsx': () => (
      <StrictMode>
        <OrderConfirmPage />
      </StrictMode>
    ),
    './circle/school-course-pay.tsx': CoursePayPage,
    './mall/order-detail.tsx': OrderPage,
  });
  await act(async () => router.push(`${page}?productId=5`));
}

// The reset also drops the implementations, so each default must be set again here, and an
// override never reaches the next test.
beforeEach(() => {
  jest.resetAllMocks();
  registerToastHandler(toasts);
  // A path that ends in another word than the three gets undefined as its answer.
  jest.mocked(request).mockImplementation(async (path, options) => {
    const calls: Record<string, jest.Mock> = { preview, create, list };
    return calls[path.split('/').at(-1) ?? '']?.(options?.data);
  });
  // Answers according to the delivery type asked for, as changing the tab asks again.
  preview.mockImplementation(async ({ deliveryType }) => (deliveryType === 2 ? PICKUP : PREVIEW));
  create.mockResolvedValue(CREATED);
  list.mockResolvedValue({ list: [], total: 0 });
  prepay.mockResolvedValue({ payload: 'app_id=1&sign=2', outTradeNo: 'T1' });
  // Cancelled by default, so a test that gets as far as paying ends on the order's page without a
  // payment.
  openPayment.mockRejectedValue(new PayError('USER_CANCEL', '用户取消支付'));
});

// A known type in the address beats the page's own; an unknown one falls back to it. With neither,
// the source decides, and spare parts come last.
test.each([
  [{ productType: 'school' }, 'agricultural', 'school'],
  [{ productType: 'drone' }, 'agricultural', 'agricultural'],
  [{ source: 'secondHand' }, undefined, 'second_hand'],
  [{}, undefined, 'spare_part'],
] as const)('with %j, on a page for %s, a %s is bought', (params, standard, type) => {
  expect(resolveProductType(params, standard)).toBe(type);
});

// Two pieces at 1000 plus 600 freight make 2600, which the page shows in two places. The server's
// answer says 1600, and that is the sum sent to be paid.
test('two presses in one frame place one order, which is paid as the server says', async () => {
  await openForm();
  await press('增加数量');
  type('订单备注', ' 轻放 ');
  expect(screen.getAllByText('¥26.00')).toHaveLength(2);
  // Both clicks share one act, so the second comes before the page has settled after the first.
  await act(async () => {
    const button = screen.getByRole('button', { name: '提交订单并支付' });
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(create.mock.calls).toEqual([
    [
      {
        productId: '5',
        productType: 'spare_part',
        quantity: 2,
        deliveryType: 1,
        addressId: '3',
        remark: '轻放',
      },
    ],
  ]);
  const order = { bizType: 9, bizId: '88', amount: 1600, subject: '桨叶', userId: '7' };
  expect(prepay.mock.lastCall?.[0]).toMatchObject(order);
  expect(toasts).not.toHaveBeenCalled();
  expect(shownOrder()).toBe('88');
  // Going back skips the form: the order's page has taken its place in the history.
  await act(async () => router.back());
  expect(screen.getByText('商城')).toBeTruthy();
});

// Ten digits are refused. The number with country code and spaces passes and is sent as its eleven
// digits. Once a time is chosen its fault is gone at the next submit, though the phone's remains.
test('whoever fetches the goods leaves a phone and a time', async () => {
  await openForm();
  await press('选择到店自提', 'tab');
  await submit();
  expect(screen.getByText('请输入预留电话')).toBeTruthy();
  expect(screen.getByText('请选择自提时间')).toBeTruthy();
  type('预留电话', '1380000000');
  await press('选择自提时间');
  await submit();
  expect(screen.getByText('请输入正确的手机号码')).toBeTruthy();
  expect(screen.queryByText('请选择自提时间')).toBeNull();

  type('预留电话', '+86 138 0000 0001');
  await submit();
  expect(create.mock.lastCall[0]).toMatchObject({
    deliveryType: 2,
    pickupPhone: '13800000001',
    pickupTimeType: 2,
    pickupTimeValue: '2027-03-01~2027-03-02',
  });
});

// With a single way on offer there are no tabs, and the order takes the preview's way.
test('a course needs no time, and offers no delivery', async () => {
  preview.mockResolvedValue({ ...PICKUP, deliveryTypes: [2] });
  await openForm('/circle/school-course-pay');
  expect(screen.queryByRole('tab')).toBeNull();
  type('预留电话', '13800000001');
  await submit();
  const [order] = create.mock.lastCall;
  expect(order).toMatchObject({ productType: 'school', deliveryType: 2 });
  expect(order).not.toHaveProperty('pickupTimeType');
});

// The held pickup answer arrives after the buyer has gone back to delivery. Were it applied, the
// freight would drop to 0 and the total to ¥10.00.
test('a late preview takes back neither the chosen way nor its freight', async () => {
  await openForm();
  const answerPickup = holdNextCall(preview);
  await press('选择到店自提', 'tab');
  await press('选择快递到家', 'tab');
  await act(async () => answerPickup(PICKUP));
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('快递到家');
  expect(screen.getAllByText('¥16.00')).toHaveLength(2);
});

// Four presses bring the quantity to 5. The next answer offers delivery only and a stock of 3, so
// the page asks again for delivery and cuts the quantity to 3.
test('the server settles how goods can be had, and how many are left', async () => {
  await openForm();
  for (let more = 0; more < 4; more += 1) await press('增加数量');
  preview.mockClear();
  preview.mockResolvedValue({ ...PREVIEW, deliveryTypes: [1], product: { ...PRODUCT, stock: 3 } });
  await press('选择到店自提', 'tab');
  expect(preview.mock.calls).toMatchObject([[{ deliveryType: 2 }], [{ deliveryType: 1 }]]);
  expect(screen.getByText('白湖镇 3 号')).toBeTruthy();
  expect(screen.getByText('商品金额 · 3件')).toBeTruthy();
});

test('what is sold out says so, and is not ordered', async () => {
  preview.mockResolvedValue({ ...PREVIEW, canPay: false, product: { ...PRODUCT, stock: 0 } });
  await openForm();
  expect(screen.getByText('库存 0')).toBeTruthy();
  await submit();
  expect(create).not.toHaveBeenCalled();
});

// Submitting asks for a fresh preview first. It now makes 1900 where the page showed 1600, so the
// first press only tells of the change; the second finds the sums equal and orders.
test('nobody pays another sum than the page shows', async () => {
  await openForm();
  preview.mockResolvedValue({ ...PREVIEW, freightAmount: 900 });
  await submit();
  expect(lastToast()).toBe('应付金额有变化');
  expect(create).not.toHaveBeenCalled();
  await submit();
  expect(create).toHaveBeenCalledTimes(1);
});

// The chosen address comes back with an old text, which must not be shown: the preview's text
// counts. The second round picks the same id again, so the page must ask anew though the id hasn't
// changed.
test('an address shows as it is now, also when it was edited and chosen again', async () => {
  await openForm();
  for (const receiverAddress of ['新街 9 号', '新街 10 号']) {
    preview.mockResolvedValue({ ...PREVIEW, address: { addressId: '4', receiverAddress } });
    await press('选择收货地址');
    const id = screen.getByTestId('question').textContent ?? '';
    await act(async () => resolveRouteResult(id, { addressId: 4, address: '老街 1 号' }));
    await act(async () => router.back());
    expect(screen.getByText(receiverAddress)).toBeTruthy();
  }
});

// An answer without an order ends the attempt, and the form must then take presses again.
test('nothing of the order can be changed while it is placed', async () => {
  await openForm();
  const pickup = screen.getByRole('tab', { name: '选择到店自提' });
  const refuse = holdNextCall(create);
  await submit();
  expect(heedsPresses(pickup)).toBe(false);
  await act(async () => refuse(null));
  expect(heedsPresses(pickup)).toBe(true);
});

// The user changes while the preview before the order is awaited. The attempt must end there,
// without a toast for the new user.
test('nobody orders in the name of whoever uses the app next', async () => {
  await openForm();
  const finish = holdNextCall(preview);
  await submit();
  await act(async () => router.push('/other'));
  const another = jest.replaceProperty(userModel, 'userId', '8');
  await act(async () => finish(PREVIEW));
  another.restore();
  expect(create).not.toHaveBeenCalled();
  expect(toasts).not.toHaveBeenCalled();
});

// A failed request and an empty answer both leave open whether the order exists, so the page must
// treat them alike.
test.each([
  ['is lost', () => create.mockRejectedValueOnce(new ApiError(0, '网络异常'))],
  ['names no order', () => create.mockResolvedValueOnce(null)],
])('an order whose answer %s is placed only once', async (_, lose) => {
  // The first load fails, and only the reload can learn which orders were there before.
  preview.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  list.mockRejectedValue(new ApiError(0, '网络异常'));
  await openForm();
  // The same thing was ordered before, and waits to be paid.
  list.mockResolvedValue({ list: [toRow('1')], total: 1 });
  await press('重新加载订单信息');
  lose();
  await submit();
  expect(lastToast()).toBe('未收到下单结果');
  expect(shownOrder()).toBeUndefined();

  // Order 1 was listed before the attempt, so the new order 2 must be the lost one. It is paid,
  // and no second order is created.
  list.mockResolvedValue({ list: [toRow('2'), toRow('1')], total: 2 });
  await submit();
  expect(create).toHaveBeenCalledTimes(1);
  expect(prepay.mock.lastCall?.[0]).toMatchObject({ bizId: '2', amount: 1600 });
  expect(shownOrder()).toBe('2');
});

// The remark was changed after the lost attempt, so the found order no longer matches the form. It
// is opened for a look, and no payment is prepared.
test('an order from before a change is looked at before it is paid', async () => {
  await openForm();
  create.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await submit();
  type('订单备注', '轻放');
  list.mockResolvedValue({ list: [toRow('2')], total: 1 });
  await submit();
  expect(lastToast()).toBe('上次的订单已提交成功');
  expect(shownOrder()).toBe('2');
  expect(prepay).not.toHaveBeenCalled();
});

// Leaving is tried at both waits, for the order and for the payment data. Either way the order
// stands, but neither the payment nor the order's page may open over the page now showing.
test.each([
  ['the order is placed', () => holdNextCall(create), CREATED],
  ['the payment begins', () => holdNextCall(prepay as jest.Mock), { payload: 'app_id=1&sign=2' }],
])(
  'whoever leaves while %s is not disturbed, and finds the order later',
  async (_, hold, answer) => {
    await openForm();
    const finish = hold();
    await submit();
    await act(async () => router.push('/other'));
    await act(async () => finish(answer));
    expect(lastToast()).toBe('订单已提交，等待付款');
    expect(openPayment).not.toHaveBeenCalled();
    expect(shownOrder()).toBeUndefined();

    // Back and press share one act, so the press reaches the form before it can be replaced. It
    // must lead to order 88, not place another.
    await act(async () => {
      router.back();
      // The page still shows for a moment.
      fireEvent.click(screen.getByText('提交订单'));
    });
    // Waits in real time, as the move to the order's page isn't finished when the press returns.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(shownOrder()).toBe('88');
    expect(create).toHaveBeenCalledTimes(1);
  },
);
