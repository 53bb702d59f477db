/*
 * Runs the list of shopping orders with the list, cancel and payment calls mocked, and checks
 * tabs, cards, buttons and dialogs. order makes an unpaid order with a fresh id, and open shows
 * the given orders on the first tab. Later answers are set on fetchList and fetched by a press on
 * a tab or by noteChange, as after a real change. Toasts are spied on, so their kind and words can
 * both be checked.
 */
import { act, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { toast } from '@/core/toast';
import { cancelMallOrder, fetchMallOrderList, type MallOrderItem } from '@/services/api/mall-order';
import { PayError, type PayResult, payCenterApp } from '@/services/pay';
import { userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { settle, tap } from '@/test/press';
import { MallOrderList } from './mall-order-list';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
// Constants and types of the module stay real, since cards and tabs compare against its status
// codes.
jest.mock('@/services/api/mall-order', () => ({
  ...jest.requireActual('@/services/api/mall-order'),
  cancelMallOrder: jest.fn(),
  fetchMallOrderList: jest.fn(),
}));
jest.mock('@/services/pay', () => ({
  ...jest.requireActual('@/services/pay'),
  payCenterApp: jest.fn(),
}));

const fetchList = jest.mocked(fetchMallOrderList);
const cancel = jest.mocked(cancelMallOrder);
const pay = jest.mocked(payCenterApp);
/**
 * Spied on as a getter, which lets a test take the known person away by returning ''.
 */
const userId = jest.spyOn(userModel, 'userId', 'get');
const toasts = {
  success: jest.spyOn(toast, 'success'),
  error: jest.spyOn(toast, 'error'),
  info: jest.spyOn(toast, 'info'),
};

let lastId = 0;

/** Each is another order: what is held for one outlives its test. */
const order = (fields: Partial<MallOrderItem> = {}): MallOrderItem => ({
  orderId: String(++lastId),
  merchantId: '7',
  shopAvatar: '',
  shopName: '皖中飞防装备行',
  createdAt: '',
  status: 10,
  productType: 'spare_part',
  actions: [],
  totalAmount: 33_600,
  freightAmount: 0,
  payAmount: 33_600,
  product: {
    productId: '5',
    productImage: '',
    productTitle: '折叠桨叶',
    quantity: 2,
    unitPrice: 16_800,
  },
  ...fields,
});

const page = (...list: MallOrderItem[]) => ({ currentPage: 1, list, total: list.length });

/** Behind the shop and the order itself. */
const actionButtons = () =>
  screen
    .getAllByRole('button')
    .slice(2)
    .map(({ textContent }) => textContent);

async function open(...list: MallOrderItem[]) {
  fetchList.mockResolvedValue(page(...list));
  openRoutes('/', { './index.tsx': MallOrderList });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing mocks forgets their calls but not their answers, so the id has to be set again after
  // a test that emptied it.
  userId.mockReturnValue('3');
});

test('each tab asks for its own orders, and shows no others after a failure', async () => {
  await open(order());
  fetchList.mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await tap('待履约', 'tab');
  expect(screen.getByText('系统繁忙')).toBeTruthy();
  // Orders of the tab before mustn't stand under the new one, even when its own load failed.
  expect(screen.queryByText('折叠桨叶')).toBeNull();

  fetchList.mockResolvedValue(page());
  // 售后 is pressed twice in a row, yet 60 appears once below: pressing the tab that is already open
  // loads nothing. The first 0 and the 20 come from opening the page and from 待履约.
  for (const name of ['待付款', '待收货', '售后', '售后', '全部']) {
    await tap(name, 'tab');
  }
  expect(screen.getByText('暂无购物订单')).toBeTruthy();
  expect(fetchList.mock.calls.map(([{ status }]) => status)).toEqual([0, 20, 10, 30, 60, 0]);
  expect(fetchList).toHaveBeenLastCalledWith(
    expect.objectContaining({ pageNum: 1, pageSize: 10, scope: 'shopping' }),
  );
});

test.each<[string, Partial<MallOrderItem>, string[]]>([
  ['待付款', { status: 10 }, ['取消订单', '去支付']],
  ['交易取消', { status: 50 }, ['再次购买']],
  ['平台介入中', { status: 60, statusText: '平台介入中', actions: ['reorder'] }, ['再次购买']],
  ['待履约', { status: 20, actions: ['applyRefund', 'call', 'pay'] }, ['申请退款', '去支付']],
  ['售后中', { status: 60, actions: ['call'] }, []],
  ['未知状态', { status: 70 }, []],
])('an order that reads %s offers what the server lists, else what is usual', async (...given) => {
  const [label, fields, actions] = given;
  await open(order(fields));
  // Some labels are also names of tabs, so text inside tabs is passed over.
  expect(screen.getByText(label, { ignore: '[role=tab] *' })).toBeTruthy();
  // An action without a button here, such as 'call', is dropped from the server's list. If nothing
  // else is in it, the card has no buttons and doesn't fall back to the usual ones.
  expect(actionButtons()).toEqual(actions);
});

test('only an order that is to be paid shows the time left for it', async () => {
  // The deadline is 30 minutes and 1 second away when the clock is set. Time goes on while the
  // page opens, which leaves 00:30:00 to read.
  jest.setSystemTime(new Date('2026-09-20T08:00:00+08:00'));
  const payExpireAt = '2026-09-20 08:30:01';
  // The second has a deadline but is paid, and the third is unpaid but has no deadline, so one
  // note is left.
  await open(order({ payExpireAt }), order({ payExpireAt, status: 20 }), order());
  expect(screen.getAllByText(/^支付剩余/).map(({ textContent }) => textContent)).toEqual([
    '支付剩余 00:30:00',
  ]);
});

test('a card leads to its order, its shop, and to the same goods again', async () => {
  const { orderId } = order();
  await open(order({ orderId, status: 40 }));
  for (const name of [`查看订单${orderId}`, '申请售后', '查看店铺皖中飞防装备行', '再次购买']) {
    await tap(name);
  }
  const detail = { pathname: '/mall/order-detail', params: { orderId } };
  // The detail page comes twice: 申请售后 leads there as well, because the reason is asked for on that
  // page.
  expect(jest.mocked(openPage).mock.calls.flat()).toEqual([
    detail,
    detail,
    { pathname: '/mall/store-detail', params: { storeId: '7' } },
    { pathname: '/mall/order-confirm', params: { productId: '5', productType: 'spare_part' } },
  ]);
});

test.each<[string, string | Error, (keyof typeof toasts)?, ...string[]]>([
  ['succeeds', 'success', 'success', '支付成功'],
  ['is still processed', 'processing', 'success', '支付已提交，请稍后查看订单状态'],
  ['is left', new PayError('USER_CANCEL', '用户取消支付')],
  ['fails', new PayError('PAY_FAILED', '余额不足'), 'error', '支付失败', '[PAY_FAILED] 余额不足'],
  ['is refused', new ApiError(500, '订单已关闭'), 'error', '支付失败', '订单已关闭'],
])('a payment that %s closes its dialog and says no more than that', async (...given) => {
  // No words are given for a payment that was left, so it must close without a toast.
  const [, end, ...words] = given;
  pay.mockImplementationOnce(async () => {
    if (end instanceof Error) throw end;
    return { status: end } as PayResult;
  });
  await open(order());
  await tap('去支付');
  await tap('确认支付');
  expect(screen.queryByRole('dialog')).toBeNull();
  // Collects the calls of all three kinds of toast, so one too many of another kind would fail the
  // test too.
  const said = Object.entries(toasts).flatMap(([name, { mock }]) =>
    mock.calls.map((texts) => [name, ...texts]),
  );
  expect(said).toEqual(words.length > 0 ? [words] : []);
});

test('without a known person the payment waits in its dialog', async () => {
  userId.mockReturnValue('');
  await open(order());
  await tap('去支付');
  await tap('确认支付');
  expect(toasts.error).toHaveBeenCalledWith('请先登录');
  expect(screen.getByRole('dialog')).toBeTruthy();
  // The missing person is noticed before the payment app is called, and the dialog remains for
  // another try after logging in.
  expect(pay).not.toHaveBeenCalled();
});

test('the end of a cancel closes its own question only', async () => {
  const [first, second] = [order(), order()];
  await open(first, second);
  // Holds the first cancel open, so the presses below happen while it is still running.
  const finish = holdNextCall(cancel);
  await tap('取消订单', 'button', 0);
  await tap('确认取消');
  // This press meets a running cancel: it must send nothing and must not close the dialog.
  await tap('确认取消');
  expect(cancel.mock.calls).toEqual([[{ orderId: first.orderId }]]);
  expect(screen.getByRole('dialog')).toBeTruthy();

  await tap('暂不取消');
  await tap('取消订单', 'button', 1);
  // The first order's cancel fails only now, when the dialog on screen asks about the second. The
  // failure is told, but that dialog isn't its own and has to stay.
  await act(async () => finish(Promise.reject(new ApiError(400, '订单已付款'))));
  expect(toasts.error).toHaveBeenCalledWith('取消失败', '订单已付款');
  expect(screen.getByRole('dialog')).toBeTruthy();
});

test('a question keeps up with its order, and goes once that has gone on', async () => {
  const unpaid = order();
  await open(unpaid);
  await tap('去支付');
  fetchList.mockResolvedValue(page({ ...unpaid, payAmount: 30_000 }));
  await act(async () => noteChange('mall-orders'));
  // The open question takes the order as reloaded: 30,000 reads ¥300.00, where ¥336.00 stood
  // before.
  expect(screen.getByRole('dialog').textContent).toContain('¥300.00');

  // From 10 to 50 the order has moved on, and there is nothing left to pay, so the question goes
  // by itself.
  fetchList.mockResolvedValue(page({ ...unpaid, status: 50 }));
  await act(async () => noteChange('mall-orders'));
  expect(screen.queryByRole('dialog')).toBeNull();
});
