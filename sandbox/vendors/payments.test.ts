/** @jest-environment node */
import { settings } from '@/core/settings';
import { alipayKit, type WechatPayRequest, wechatPayKit } from '@/platform/payment-kits';
import type { Sandbox } from '../server';
import { callBackend, startServices } from '../test/start-services';

/** What the tester does once the window shows: takes one of its choices, or closes it. */
let mockTester: (id: string, close: () => void) => void;
// Jest lifts this call above the imports, and lets the factory use mockTester only because its
// name begins with "mock". The variable is read when a window opens, so a test has to set it
// before it pays.
jest.mock('@/platform/payment-window', () => ({
  // The last segment of the window's address is the payment's id. The window counts as left once
  // the tester calls close, and a tester that throws rejects the promise instead.
  openPaymentWindow: (url: string) => ({
    left: new Promise<void>((resolve) => mockTester(url.split('/').pop() ?? '', resolve)),
    close() {},
  }),
}));

const STAGE_BILL = { bizType: 1, bizId: '99', channel: 'ali', payType: 'app' };

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
  // Without a delay the notice follows the payment quickly, so settledState does not wait long.
  sandbox.world.payments.noticeDelayMs = 0;
  settings.payServiceUrl = `${sandbox.urls.vendors}/pay`;
  await wechatPayKit?.registerApp(settings.wechatAppId);
});

afterEach(() => sandbox.close());

/**
 * The changes are spread last, so they win over the fields of STAGE_BILL.
 */
async function createOrderString(changes: object = {}): Promise<string> {
  const { data } = await callBackend(sandbox, 'payCenter/prepay', { ...STAGE_BILL, ...changes });
  return data.payload.orderString;
}

/**
 * Uses bizType 2 where STAGE_BILL has 1, so the two channels pay different bills and one test can
 * check both.
 */
async function createWechatRequest(): Promise<WechatPayRequest> {
  const body = { bizType: 2, orderId: '99', channel: 'wechat' };
  return (await callBackend(sandbox, 'pay/prepay', body)).data.wechat;
}

async function callPayments(path: string, body: object) {
  const url = `${settings.payServiceUrl}/${path}`;
  return (await fetch(url, { method: 'POST', body: JSON.stringify(body) })).json();
}

/**
 * Fits mockTester but ignores its close, so the window stays open and the payment must end through
 * the outcome alone. It returns the service's answer for tests that look at it.
 */
const choose = (outcome: string) => (id: string) => callPayments('choose', { id, outcome });

const billState = (bizType: number) => sandbox.world.payments.findBill(bizType, '99')?.state;

/**
 * Waits while a payment is made but its notice is still to come. Each round yields with
 * setImmediate, or the loop would block the very requests it waits for.
 */
async function settledState(bizType: number) {
  while (billState(bizType) === 'confirming') await new Promise(setImmediate);
  return billState(bizType);
}

// The second row is the one to mind: the app is told 8000, still processing, yet the bill ends up
// paid. The result code alone does not settle a bill.
test.each([
  ['paid', '9000', 'paid'],
  ['processing', '8000', 'paid'],
  ['cancelled', '6001', 'unpaid'],
  ['failed', '4000', 'unpaid'],
])('Alipay: %s is reported as %s, and leaves the bill %s', async (outcome, resultStatus, state) => {
  mockTester = choose(outcome);
  const result = await alipayKit?.pay?.(await createOrderString());
  expect(result).toMatchObject({ resultStatus });
  expect(await settledState(1)).toBe(state);
});

// The boolean says whether the payment was handed over, not whether it was paid: a cancelled one
// gives true as well and leaves its bill unpaid.
test.each([
  ['paid', true, 'paid'],
  ['cancelled', true, 'unpaid'],
  ['refused', false, 'unpaid'],
])('WeChat: %s is reported as %s, and leaves the bill %s', async (outcome, handedOver, state) => {
  mockTester = choose(outcome);
  expect(await wechatPayKit?.pay(await createWechatRequest())).toBe(handedOver);
  expect(await settledState(2)).toBe(state);
});

test('a window that is closed without a choice ends the payment', async () => {
  const ids: string[] = [];
  mockTester = (id, close) => {
    ids.push(id);
    close();
  };
  const result = await alipayKit?.pay?.(await createOrderString());
  expect(result).toMatchObject({ resultStatus: '6001' });
  expect(await wechatPayKit?.pay(await createWechatRequest())).toBe(true);

  // Both payments have ended by now, so a choice that comes late must not pay their bills.
  await Promise.all(ids.map(choose('paid')));
  expect([billState(1), billState(2)]).toEqual(['unpaid', 'unpaid']);
});

test('a window that is closed right after its choice leaves the choice standing', async () => {
  let id = '';
  mockTester = (opened) => {
    id = opened;
    // Not awaited, so the choice is still on its way when the tester returns.
    choose('paid')(id);
  };
  await alipayKit?.pay?.(await createOrderString());
  // Leaving answers with the outcome that stands, here 'paid', and does not turn it into a
  // cancellation.
  expect(await callPayments('leave', { id })).toMatchObject({ data: 'paid' });
});

test('a window that the phone has no browser for is a failure, and ends the payment', async () => {
  let id = '';
  mockTester = (opened) => {
    id = opened;
    // Thrown inside the mocked window's promise, so it reaches the kit as a rejected "left".
    throw new Error('无法打开支付页面');
  };
  const result = await alipayKit?.pay?.(await createOrderString());
  expect(result).toMatchObject({ resultStatus: '6002', memo: '无法打开支付页面' });
  expect(await callPayments('outcome', { id })).toMatchObject({ data: 'cancelled' });
});

test('a payment whose service gets lost in its window counts as neither paid nor failed', async () => {
  // Both are drawn up first, while payServiceUrl still leads to the payment service.
  const requests = [await createOrderString(), await createWechatRequest()] as const;
  const { payServiceUrl } = settings;
  mockTester = () => {
    // From here on the kit asks the wrong server for the outcome, although the payment itself
    // began properly.
    settings.payServiceUrl = sandbox.urls.api;
  };
  expect(await alipayKit?.pay?.(requests[0])).toMatchObject({ resultStatus: '6004' });
  // The second payment has to start at the right service too; its own window then leads it astray
  // again.
  settings.payServiceUrl = payServiceUrl;
  expect(await wechatPayKit?.pay(requests[1])).toBe(true);
});

test('a bill is paid once, and only after the notice', async () => {
  // A minute is longer than the test runs, so the bill stays at 'confirming' once it is paid.
  sandbox.world.payments.noticeDelayMs = 60_000;
  // Drawn up while the bill is unpaid; after the payment the backend refuses another order, as the
  // last check shows.
  const second = await createOrderString();
  const refusal = '订单已支付，请勿重复付款';
  mockTester = async (id, close) => {
    // Replaced before the inner payment opens its window, or that window would run this same
    // tester again without end.
    mockTester = choose('paid');
    await alipayKit?.pay?.(second);
    // The second order has paid the bill meanwhile, so the first window's choice is refused, and
    // closing it reports 6001.
    expect(await choose('paid')(id)).toMatchObject({ message: refusal });
    close();
  };
  expect(await alipayKit?.pay?.(await createOrderString())).toMatchObject({ resultStatus: '6001' });
  expect(billState(1)).toBe('confirming');

  expect(await alipayKit?.pay?.(second)).toMatchObject({ resultStatus: '4000', memo: refusal });
  expect(await callBackend(sandbox, 'payCenter/prepay', STAGE_BILL)).toMatchObject({
    message: refusal,
  });
});

test('the payment apps take only what the backend signed for the app', async () => {
  mockTester = choose('paid');
  const signed = await createOrderString();
  const cheaper = signed.replace('688.00', '0.01');
  // Replacing a text that isn't there changes nothing, so this makes sure that the amount was
  // really altered.
  expect(cheaper).not.toBe(signed);
  // In turn: an amount changed after signing, an order with no signature, and one that is signed
  // properly but for 'h5' and not for the app.
  for (const orderString of [cheaper, 'app_id=1', await createOrderString({ payType: 'h5' })]) {
    expect(await alipayKit?.pay?.(orderString)).toMatchObject({ resultStatus: '4000' });
  }
  const request = await createWechatRequest();
  expect(await wechatPayKit?.pay({ ...request, nonceStr: 'another' })).toBe(false);
  expect(await wechatPayKit?.pay({ ...request, prepayId: '' })).toBe(false);
  expect([billState(1), billState(2)]).toEqual(['unpaid', 'unpaid']);
});

test('amounts come from the bill, and from the caller only for made-up ids', async () => {
  const amountOf = async (changes: object) =>
    JSON.parse(
      new URLSearchParams(await createOrderString({ amount: 1, subject: '便宜', ...changes })).get(
        'biz_content',
      ) ?? '',
    ).total_amount;
  // The caller's amount of 1 is ignored for a known bill.
  expect(await amountOf({})).toBe('688.00');
  // Here the caller's amount counts. It is given in hundredths: 1 becomes '0.01'.
  expect(await amountOf({ bizId: 'debug-biz-1' })).toBe('0.01');
});

test('only the person who owes a bill can start its payment or ask for its state', async () => {
  const { ready } = sandbox.world;
  const refusal = { code: 400, message: '没有找到这笔待支付的订单' };
  // Somebody else's bill gets the same refusal as an unknown one, so the answer doesn't tell
  // whether the bill exists.
  expect(await callBackend(sandbox, 'payCenter/prepay', STAGE_BILL, ready.pilot)).toMatchObject(
    refusal,
  );
  const unknown = { ...STAGE_BILL, bizId: '100' };
  expect(await callBackend(sandbox, 'payCenter/prepay', unknown)).toMatchObject(refusal);

  const { data } = await callBackend(sandbox, 'payCenter/prepay', STAGE_BILL);
  const query = { payOrderId: data.outTradeNo };
  expect(await callBackend(sandbox, 'pay/query', query)).toMatchObject({
    data: { status: 'unpaid' },
  });
  expect(await callBackend(sandbox, 'pay/query', query, ready.pilot)).toMatchObject({ code: 400 });
});

test('an unknown app is not registered, and a service out of reach is a failure in Chinese', async () => {
  expect(await alipayKit?.registerApp?.(settings.alipayAppId, '')).toBe(true);
  expect(await alipayKit?.registerApp?.('2021000000000002', '')).toBe(false);

  const orderString = await createOrderString();
  const request = await createWechatRequest();
  // Changed only after both orders exist, so that it is the payment that fails and not its
  // preparation.
  settings.payServiceUrl = 'http://127.0.0.1:1';
  expect(await wechatPayKit?.pay(request)).toBe(false);
  expect(await alipayKit?.pay?.(orderString)).toMatchObject({
    resultStatus: '6002',
    memo: '无法连接支付服务，请检查网络后重试',
  });
});
