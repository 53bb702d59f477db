/*
 * Plays sequences of presses on the mall and course order screens and checks which requests went
 * out and which toasts were shown, so that an order isn't paid or changed twice. Each request made
 * through `send` stays open until a step settles it through `finish`, which lets other steps press
 * buttons in between. `order` stands for the server's state: loads read it, and `serverSays`
 * replaces it. The steps of a case run in order with a pause after each, and then `sent` and
 * `toasts` are compared with the case.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Slot } from 'expo-router';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import * as api from '@/services/api/mall-order';
import { PayError, payCenterApp } from '@/services/pay';
import { openRoutes } from '@/test/open-routes';
import { MallOrderDetailPage } from './mall-order-detail/mall-order-detail-page';
import { MallOrderList } from './mall-order-list/mall-order-list';
import { OrderConfirmPage } from './order-confirm/order-confirm-page';
import { SchoolOrderDetailPage } from './school-orders/school-order-detail-page';
import { SchoolOrderList } from './school-orders/school-order-list';

// Without a factory the whole module becomes automatic mocks, which `beforeEach` gives their
// behaviour.
jest.mock('@/services/api/mall-order');
// Only the call that opens the payment is replaced. The holds and the settling of a payment stay
// real, as they are what these cases rely on.
jest.mock('@/services/pay', () => ({
  ...jest.requireActual('@/services/pay'),
  payCenterApp: jest.fn(),
}));
// `payMallOrder` stops with a toast when there is no `userId`, so without this no payment would
// begin.
jest.mock('@/session', () => ({ userModel: { userId: '5' } }));

/**
 * The texts are written out here and not imported, so a changed wording in the app fails the cases
 * that expect it.
 */
const SUBMITTED = '支付已提交，请稍后查看订单状态';
const SUCCESS = '支付成功';
const STARTING = '正在发起支付，请稍候';
const WAIT = '正在处理，请稍候';

const PAID = { status: 'success' };
const PROCESSING = { status: 'processing' };
/**
 * The two `PayError`s and `LOST` are errors, so `finish` rejects with them, while plain objects
 * such as `PAID` resolve.
 */
const LEFT = new PayError('USER_CANCEL', '用户取消支付');
const FAILED = new PayError('PAY_FAILED', '未安装支付宝客户端');
const LOST = new ApiError(0, '网络异常');

let order: api.MallOrderDetail;
/** What the server was asked to do. */
const sent: string[] = [];
/**
 * Holds titles only: a message given to a toast as its second argument isn't seen here.
 */
const toasts: string[] = [];
/** Ends what was sent last. */
let finish: (outcome: object) => void;
/** What is held outlives the screens, so each test has an order of its own. */
let tests = 0;

/**
 * `finish` belongs to the newest request only. If a second one is sent before the first has ended,
 * the first can't be settled any more. `Promise<never>` fits the return type of every mocked call.
 */
function send(name: string) {
  sent.push(name);
  return new Promise<never>((resolve, reject) => {
    finish = (outcome) => (outcome instanceof Error ? reject(outcome) : resolve(outcome as never));
  });
}

/** As the calls do: a change is told, also when its answer fails. */
const change = (name: string) => () => send(name).finally(() => noteChange('mall-orders'));

beforeEach(() => {
  // Later than all holds of the test before.
  jest.useFakeTimers({ now: tests * 3_600_000 });
  sent.length = 0;
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
  // Counted up after the clock is set: the first test starts at 0 with order '1', the second at
  // 3,600,000 ms with order '2'.
  tests += 1;
  order = {
    orderId: String(tests),
    status: 10,
    actions: [],
    payAmount: 1600,
    product: { productId: '7', productTitle: '桨叶', quantity: 1, unitPrice: 1600 },
  } as unknown as api.MallOrderDetail;
  // `order` is read at each call, so a later `serverSays` reaches the next load without a new
  // mock.
  jest.mocked(api.fetchMallOrderDetail).mockImplementation(async () => order);
  jest
    .mocked(api.fetchMallOrderList)
    .mockImplementation(async () => ({ currentPage: 1, list: [order], total: 1 }));
  jest.mocked(api.fetchMallOrderPreview).mockImplementation(
    async () =>
      ({
        address: { addressId: '3' },
        deliveryTypes: [1],
        canPay: true,
        freightAmount: 0,
        merchant: {},
        product: order.product,
      }) as unknown as api.MallOrderPreview,
  );
  // Ended without an outcome, this answers with `order`, so the order just placed has the id that
  // the other screens open.
  jest.mocked(api.createMallOrder).mockImplementation(change('order'));
  jest.mocked(api.cancelMallOrder).mockImplementation(change('cancel'));
  jest.mocked(api.applyMallOrderRefund).mockImplementation(change('refund'));
  jest.mocked(api.confirmMallOrderReceive).mockImplementation(change('receive'));
  // Not wrapped in `change`, because `payMallOrder` itself notes the change once a payment was
  // submitted or has failed.
  jest.mocked(payCenterApp).mockImplementation(() => send('pay'));
});

afterEach(() => jest.useRealTimers());

/**
 * `AlertHost` stands beside the screen, so that the buttons of a dialog can be found and pressed
 * like any other text.
 */
const SCREENS = {
  './_layout.tsx': () => (
    <>
      <Slot />
      <AlertHost />
    </>
  ),
  './mall/order-confirm.tsx': OrderConfirmPage,
  './mall/order-detail.tsx': MallOrderDetailPage,
  './shopping.tsx': MallOrderList,
  './profile/school-order-detail.tsx': SchoolOrderDetailPage,
  './courses.tsx': SchoolOrderList,
};

/** Longer than the buttons ignore a double press. */
const pass = (ms = 700) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Opens a screen anew, and leaves the one before. */
const open = (path: string) => async () => {
  // Unmounting drops the state of the old screen. What still stops a second request afterwards
  // must be kept outside the screens.
  cleanup();
  const { orderId, product } = order;
  await act(async () =>
    openRoutes(`${path}?orderId=${orderId}&productId=${product.productId}`, SCREENS),
  );
};
const purchase = open('/mall/order-confirm');
const orderPage = open('/mall/order-detail');
const shopping = open('/shopping');
const coursePage = open('/profile/school-order-detail');
const courses = open('/courses');

/** Presses the text twice in one frame, if it shows. What a dialog has of it comes last. */
const press = (text: string | RegExp) => async () => {
  const button = screen.queryAllByText(text).at(-1);
  // A text that isn't there counts as nothing to press, so one sequence can run on screens that
  // show different buttons.
  if (!button) return;
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  // Without this wait, the next press within the same step, as in `pay`, could be ignored as part
  // of a double press.
  await pass();
};

const buy = press('提交订单');
const receive = press('确认收货');

const askToPay = press('去支付');
/**
 * The anchors keep out the question of the course dialog, which has 支付宝 in the middle of a
 * sentence. The title of that dialog matches as well, but `press` takes the last match.
 */
const sayHowToPay = press(/^(确认支付|支付宝)$/);
const pay = async () => {
  await askToPay();
  await sayHowToPay();
};

const askToCancel = press('取消订单');
const sayToCancel = press('确认取消');
const cancel = async () => {
  await askToCancel();
  await sayToCancel();
};

const askForRefund = press('申请退款');
const refund = async () => {
  await askForRefund();
  // Where no reason is asked for, the field is missing and the step goes straight on to the
  // confirmation.
  const field = screen.queryByLabelText('原因', { selector: 'input' });
  if (field) fireEvent.change(field, { target: { value: '买多了' } });
  await press('确认')();
};

const everywhere =
  (...steps: (() => Promise<void>)[]) =>
  async () => {
    // With two presses per screen this makes at most 4 × 2 = 8 toasts, as in the case that expects
    // `times(8, SUBMITTED)`.
    for (const openScreen of [orderPage, shopping, coursePage, courses]) {
      for (const step of [openScreen, ...steps]) await step();
    }
  };

/** What was sent last succeeds, unless another outcome is given. */
const end = (outcome?: object) => () => act(async () => finish(outcome ?? order));

/**
 * Makes a new object and leaves the old one alone. A screen that is already open learns of the
 * status with its next load.
 */
const serverSays = (status: number) => () => {
  order = { ...order, status };
};

/** The next load of the order takes a while. */
const slowLoad = () =>
  void jest.mocked(api.fetchMallOrderDetail).mockImplementationOnce(async () => {
    // Longer than the 700 ms pause after a step: the press that follows `end(LOST)` comes while
    // the old status still shows.
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return order;
  });

const times = (count: number, text: string): string[] => Array(count).fill(text);

// Each row has a name, the steps, the requests joined by spaces and the toast titles in order. In
// the first row, the second `buy` comes while 'order' is open and sends nothing; `end()` answers
// it and 'pay' goes out; the third `buy` is dropped too, and `end(PAID)` brings the only toast.
test.each<[string, (() => unknown)[], string, string[]]>([
  [
    'an order submitted again while it is placed and while it is paid',
    [purchase, buy, buy, end(), buy, end(PAID)],
    'order pay',
    [SUCCESS],
  ],
  [
    'an order submitted on a new page while the one before still places it',
    [purchase, buy, purchase, buy, end()],
    'order',
    [WAIT, '订单已提交，等待付款'],
  ],
  [
    'an order that is being paid, on every screen',
    [purchase, buy, end(), everywhere(askToCancel, askToPay), end(PAID)],
    'order pay',
    [...times(7, STARTING), SUCCESS],
  ],
  [
    'an order whose payment waits for its notice, on every screen',
    [coursePage, pay, end(PROCESSING), everywhere(askToCancel, askToPay)],
    'pay',
    times(8, SUBMITTED),
  ],
  [
    'an order after a payment that was cancelled, and one that failed',
    [coursePage, pay, end(LEFT), pay, end(FAILED), cancel],
    'pay pay cancel',
    [FAILED.message],
  ],
  [
    'an order that was cancelled elsewhere, after its payment was refused',
    [coursePage, pay, serverSays(50), end(FAILED), cancel],
    'pay',
    [FAILED.message],
  ],
  [
    'an order that is still to be paid after a minute',
    [shopping, pay, end(PAID), () => pass(60_000), pay],
    'pay pay',
    [STARTING, SUCCESS, STARTING],
  ],
  [
    'an order that was settled and is to be paid again',
    [orderPage, pay, end(PAID), serverSays(20), shopping, serverSays(10), orderPage, pay],
    'pay pay',
    [STARTING, SUCCESS, STARTING],
  ],
  [
    'a question about cancelling, answered after one about paying',
    [coursePage, askToCancel, askToPay, sayHowToPay, sayToCancel],
    'pay',
    [STARTING],
  ],
  [
    'an order that is being cancelled, on every screen',
    [shopping, cancel, everywhere(askToCancel, askToPay), serverSays(50), end()],
    'cancel',
    [...times(7, WAIT), '已取消订单'],
  ],
  [
    'an order whose money is asked for, on every screen',
    [serverSays(20), orderPage, refund, everywhere(askForRefund), serverSays(60), end()],
    'refund',
    [...times(3, WAIT), '已提交退款申请'],
  ],
  [
    'a refund again after a lost answer, before the order shows what became of it',
    [serverSays(20), coursePage, refund, slowLoad, end(LOST), refund],
    'refund',
    [LOST.message, WAIT],
  ],
  [
    'a receipt confirmed on a new page, and again after a lost answer',
    [serverSays(30), orderPage, receive, orderPage, receive, slowLoad, end(LOST), receive],
    'receive',
    [WAIT, LOST.message, WAIT],
  ],
])('%s', async (_name, steps, calls, told) => {
  for (const step of steps) {
    // Steps may be plain functions, such as `serverSays`, or asynchronous ones; `await` takes
    // both.
    await step();
    await pass();
  }
  // Compared as one object, so that a failure shows requests and toasts together.
  expect({ sent: sent.join(' '), told: toasts }).toEqual({ sent: calls, told });
});

test.each([
  ['the question on an order page is closed', orderPage, press('取消')],
  ['the question in the list is closed', shopping, press('取消')],
  ['the page of a course is left', coursePage, courses],
])('no payment opens once %s', async (_name, openScreen, leave) => {
  await openScreen();
  await pay();
  // The payment is left open here. The function handed to it is kept and asked again after
  // leaving.
  const isWanted = jest.mocked(payCenterApp).mock.lastCall?.[0].isWanted;
  // Checked before leaving too, so that the `false` below can only come from `leave`. A missing
  // `isWanted` fails here.
  expect(isWanted?.()).toBe(true);
  await leave();
  expect(isWanted?.()).toBe(false);
});
