/*
 * Plays sequences of presses, payment outcomes and server changes against the real order page,
 * then compares which payments began and which toasts came. Steps are functions that run in order,
 * with fake time passing after them. The server's bills, the open payments and the logs live in
 * module variables that the steps change and beforeEach resets. The holds on bills are the real
 * ones and survive an unmounted page, which is what several cases are about.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { registerToastHandler } from '@/core/toast';
import { OrderDetailPage } from '@/features/order-fulfilment/user-order/order-detail-page';
import { AlertHost } from '@/platform/alert';
import { fetchUserOrderDetail, type OrderStage } from '@/services/api/drone-order';
import { PayError, type PayResult, payCenterApp } from '@/services/pay';
import { userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';

jest.mock('@/services/api/drone-order');
// The payment call alone is replaced. Holds, settling and their timing stay real, so these tests
// notice when they change.
jest.mock('@/services/pay', () => ({
  ...jest.requireActual('@/services/pay'),
  payCenterApp: jest.fn(),
}));
jest.mock('@/session', () => ({
  userModel: {},
  getCurrentUserInfo: () => null,
}));

const SUBMITTED = '支付已提交，请稍后查看账单状态';
const CHANGED = '账单已更新，请核对后再操作';
const NOT_CHECKED = '未能核对账单，请稍后重试';
const STARTING = '正在发起支付，请稍候';

/**
 * In fen: together 10,000 + 2,050 + 300 = 12,350, which the question shows as 123.50元.
 */
const AMOUNTS = { A: 10_000, B: 2_050, C: 300 };
type Name = keyof typeof AMOUNTS;
/**
 * The key order is also the order of the bills on the page, and ask finds a bill's button by its
 * position here.
 */
const NAMES = Object.keys(AMOUNTS) as Name[];

const PAID = { status: 'success' };
const PROCESSING = { status: 'processing' };
/**
 * A refusal comes as a resolved result and the two errors below as rejections, so both ways in
 * which a payment can go wrong are covered.
 */
const REFUSED = { status: 'fail', message: '唤起微信支付失败' };
const CANCELLED = new PayError('USER_CANCEL', '用户取消支付');
const FAILED = new PayError('PAY_FAILED', '未安装支付宝客户端');

let stages: OrderStage[] = [];
/** The bills whose payments have begun. */
const payments: Name[] = [];
/**
 * A second payment of the same bill overwrites its entry, so an outcome goes to the latest one.
 */
const endings: Partial<Record<Name, (outcome: object) => void>> = {};
const questions: string[] = [];
const toasts: string[] = [];
/** What is known of a payment outlives the page, so each test has bills of its own. */
let tests = 0;

beforeEach(() => {
  // Later than all holds of the test before.
  jest.useFakeTimers({ now: tests * 3_600_000 });
  // Emptied in place, as the arrays are constants that the mocks and the toast handler push to.
  for (const list of [payments, questions, toasts]) list.length = 0;
  // Title and message are joined without a space, so a toast that carries a notice is expected as
  // one run of text.
  registerToastHandler(({ title, message = '' }) => toasts.push(title + message));
  logIn('5')();
  tests += 1;
  // The number changes with the test and the letter stays: the first test has 1A, 1B and 1C, the
  // second 2A, 2B and 2C. The payment mock gets the letter back from the end of the id.
  stages = NAMES.map((name) => ({
    stageId: `${tests}${name}`,
    status: 'user_confirmed',
    amount: AMOUNTS[name],
  }));
  jest
    .mocked(fetchUserOrderDetail)
    .mockImplementation(async () => ({ orderId: '1', status: 'working', stage: [...stages] }));
  jest.mocked(payCenterApp).mockImplementation(({ bizId }) => {
    const name = bizId.slice(-1) as Name;
    payments.push(name);
    // Stays pending until a step calls the stored ending, so a test can press other things while
    // the payment is open.
    return new Promise((resolve, reject) => {
      endings[name] = (outcome) =>
        outcome instanceof Error ? reject(outcome) : resolve(outcome as PayResult);
    });
  });
});

afterEach(() => jest.useRealTimers());

const Screen = () => (
  <>
    <OrderDetailPage />
    <AlertHost />
  </>
);

const open = () => act(async () => openRoutes('/order?orderId=1', { './order.tsx': Screen }));

/** Longer than the buttons ignore a double press. */
const pass = (ms = 700) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Presses what stands in the button's place when there is none. */
const ask = (bill: Name | 'all') => () => {
  // The question about all bills has the same words as its title, so there can be more than one
  // match.
  const [payAll] = screen.queryAllByText('合并支付');
  // Matches a bill's label in any of its three states, so that the positions don't shift when one
  // bill is being processed or paid.
  const states = screen.getAllByText(/^(去支付|处理中|已支付)$/);
  const pressed = bill === 'all' ? payAll : states[NAMES.indexOf(bill)];
  if (pressed) fireEvent.click(pressed);
};

/**
 * Does nothing where no question is open, which is how a press on a held bill passes through pay.
 * The second click must not start a second payment.
 */
const answer = () => {
  const button = screen.queryByRole('button', { name: '支付宝' });
  if (!button) return;
  questions.push(screen.getByText(/将使用支付宝支付$/).textContent ?? '');
  fireEvent.click(button);
  fireEvent.click(button);
};

const pay = (bill: Name | 'all') => async () => {
  ask(bill)();
  await pass();
  answer();
};

/**
 * Has no effect if the payment never began.
 */
const end = (bill: Name, outcome: object) => () => endings[bill]?.(outcome);

/**
 * Unmounts the page but keeps the module state, and with it the holds.
 */
const openAgain = async () => {
  cleanup();
  await open();
};

const logIn = (userId: string) => () => void Object.assign(userModel, { userId });

/**
 * Changes what the next load returns. The page keeps showing the old bill until then.
 */
const serverSays = (bill: Name, status: string, amount?: number) => () => {
  stages = stages.map((stage) =>
    stage.stageId.endsWith(bill) ? { ...stage, status, amount: amount ?? stage.amount } : stage,
  );
};

const loseNextLook = () =>
  void jest.mocked(fetchUserOrderDetail).mockRejectedValueOnce(new Error());

// The columns are the name, the steps, the letters of the payments in the order they began, and
// the toasts. For a batch asked about while A is already being paid, the question covers B and C,
// so both submitted make the plain text. If it was asked before A was taken, it covers three and
// the toast says 2.
test.each<[string, (() => unknown)[], string, string[]]>([
  [
    'a bill pressed again while its payment starts and after it',
    [pay('A'), pay('A'), end('A', PAID), pay('A')],
    'A',
    [SUBMITTED],
  ],
  [
    'two questions about one bill',
    [ask('A'), ask('A'), answer, answer, end('A', PROCESSING)],
    'A',
    [STARTING, SUBMITTED],
  ],
  [
    'the order left and opened again',
    [pay('A'), openAgain, pay('A'), end('A', PAID), openAgain, pay('A')],
    'A',
    [SUBMITTED],
  ],
  [
    'all bills while one is being paid',
    [pay('A'), pay('all'), end('A', PAID), end('B', PAID), end('C', PAID), pay('all')],
    'ABC',
    [SUBMITTED, SUBMITTED],
  ],
  [
    'one bill while all are being paid',
    [pay('all'), pay('C'), end('A', PAID), pay('A'), end('B', PAID), end('C', PAID), pay('B')],
    'ABC',
    [SUBMITTED],
  ],
  [
    'a question about one bill and one about all',
    [ask('A'), ask('all'), answer, answer, end('A', PAID), end('B', PAID), end('C', PAID)],
    'ABC',
    [SUBMITTED, '已提交 2 笔支付，请稍后查看账单状态'],
  ],
  [
    'two questions about all bills',
    [ask('all'), ask('all'), answer, answer, end('A', PAID), end('B', PAID), end('C', PAID)],
    'ABC',
    [STARTING, SUBMITTED],
  ],
  [
    'a bill again after a cancel, a refusal and a failure',
    [pay('A'), end('A', CANCELLED), pay('A'), end('A', REFUSED), pay('A'), end('A', FAILED)],
    'AAA',
    [REFUSED.message, FAILED.message],
  ],
  [
    'the rest after the second of all was cancelled',
    [pay('all'), end('A', PAID), end('B', CANCELLED), pay('all'), end('B', FAILED)],
    'ABBC',
    ['已提交 1 笔支付，请稍后查看账单状态'],
  ],
  [
    'all again after the first was cancelled',
    [pay('all'), end('A', CANCELLED), pay('all')],
    'AA',
    ['支付失败，请稍后重试'],
  ],
  [
    'all bills until somebody else logs in',
    [pay('all'), logIn('6'), end('A', PAID)],
    'A',
    ['已提交 1 笔支付，请稍后查看账单状态'],
  ],
  [
    'a bill that is still open after a minute',
    [pay('A'), end('A', PAID), () => pass(60_000), pay('A')],
    'AA',
    [SUBMITTED],
  ],
  [
    'a bill that was settled and is open again',
    [
      pay('A'),
      serverSays('A', 'paid'),
      end('A', PAID),
      serverSays('A', 'user_confirmed'),
      openAgain,
      pay('A'),
    ],
    'AA',
    [SUBMITTED],
  ],
  [
    'a bill that costs more by now, and then again',
    [ask('A'), serverSays('A', 'user_confirmed', 300_000), answer, pay('A')],
    'A',
    [CHANGED],
  ],
  [
    'all bills, of which somebody has paid one elsewhere',
    [ask('all'), serverSays('B', 'paid'), answer, pay('all'), end('A', PAID), end('C', PAID)],
    'AC',
    [CHANGED, SUBMITTED],
  ],
  [
    'all bills, of which one is paid elsewhere meanwhile',
    [pay('all'), serverSays('C', 'paid'), end('A', PAID)],
    'A',
    [`已提交 1 笔支付，请稍后查看账单状态${CHANGED}`],
  ],
  [
    'bills that nobody could look at',
    [ask('A'), loseNextLook, answer, ask('all'), loseNextLook, answer],
    '',
    [NOT_CHECKED, NOT_CHECKED],
  ],
])('paying %s', async (_name, steps, paid, told) => {
  await open();
  for (const step of steps) {
    await act(async () => void (await step()));
    // Lets 700 ms go by, so that the next press isn't ignored as a double one and pending promises
    // can settle.
    await pass();
  }
  expect({ paid: payments.join(''), told: toasts }).toEqual({ paid, told });
});

// Follows the sum in the question: all three give 123.50元, and a cancelled A is free again. Once A
// is submitted, 2,050 + 300 = 2,350 fen remain, shown as 23.50元.
test('all bills are paid together without those that have been', async () => {
  await open();
  for (const step of [pay('all'), end('A', CANCELLED), pay('A'), end('A', PAID), pay('all')]) {
    await act(async () => void (await step()));
    await pass();
  }
  expect(questions).toEqual([
    '共 3 笔账单，合计 123.50元，将使用支付宝支付',
    '将使用支付宝支付',
    '共 2 笔账单，合计 23.50元，将使用支付宝支付',
  ]);
});

test('the dialog of another bill stays as it is when the bill to be paid has changed', async () => {
  // B has to wait for an answer, or it would have no dialog to open while A is being checked.
  serverSays('B', 'pilot_submitted')();
  await open();
  ask('A')();
  await pass();
  // Keeps the check of A pending, so that the dialog of B opens in the middle of it.
  const look = holdNextCall(jest.mocked(fetchUserOrderDetail));
  await act(async () => answer());
  fireEvent.click(screen.getByRole('button', { name: '确认账单' }));
  serverSays('A', 'user_confirmed', 300_000)();
  await act(async () => look({ orderId: '1', status: 'working', stage: stages }));
  expect(toasts).toEqual([CHANGED]);
  expect(screen.getByText('账单有误，驳回')).toBeTruthy();
  // Toasts go to the array and not to the screen, so this finds the notice inside the dialog if
  // the check of A put one there.
  expect(screen.queryByText(CHANGED)).toBeNull();
});

test('a paid bill reads as paid once the server knows, also after a failed load', async () => {
  await open();
  await act(pay('A'));
  // Set after the payment has begun, because the check before it calls the same function and would
  // use up the rejection.
  jest.mocked(fetchUserOrderDetail).mockRejectedValueOnce(new Error());
  await act(async () => end('A', PAID)());
  expect(screen.getAllByText('处理中')).toHaveLength(1);
  serverSays('A', 'paid')();
  await pass(3000);
  expect(screen.getAllByText('已支付')).toHaveLength(1);

  const { calls } = jest.mocked(fetchUserOrderDetail).mock;
  // The calls array grows with the mock, so its length is noted before waiting to see that no
  // further load follows.
  const loads = calls.length;
  await pass(10_000);
  expect(calls).toHaveLength(loads);
});
