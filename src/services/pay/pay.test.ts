/*
 * Drives the payment facade from its public functions down to mocked payment kits and a mocked
 * backend request, and checks what those edges receive and what the caller gets back. `startRun`
 * loads all modules afresh before each test, since registrations and settings outlive a single
 * call. Tests about another build call it again with their own settings or kits. The tables go
 * through refusals, kit answers and backend answers, and the last test shows what a paying screen
 * makes of them.
 */
import type { ToastMessage } from '@/core/toast';
import type { PayCenterAppParams } from '@/services/pay';
import { holdNextCall } from '@/test/hold-next-call';

const WECHAT_PARAMS = {
  appId: 'wx1',
  partnerId: '1900000001',
  prepayId: 'wx201',
  package: 'Sign=WXPay',
  nonceStr: 'n1',
  timeStamp: '1767225600',
  sign: 's1',
};
const ORDER_STRING = 'app_id=2021000000000001&method=alipay.trade.app.pay&sign=a%2Bb';
const BILL: PayCenterAppParams = {
  userId: '1',
  bizType: 1,
  bizId: '77',
  channel: 'alipay',
  amount: 1250,
  subject: '订单阶段账单',
};

const wechat = { registerApp: jest.fn(), isWXAppInstalled: jest.fn(), pay: jest.fn() };
const alipay = { registerApp: jest.fn(), isAlipayInstalled: jest.fn(), pay: jest.fn() };
const userRequest = jest.fn();

/**
 * Only the type is imported at the top; the module itself is loaded by `startRun`, once the mocks
 * stand. The helpers below read this variable when called, so they use the latest load.
 */
let facade: typeof import('@/services/pay');

beforeEach(() => startRun());

/** The app is opened: nothing is registered yet. */
function startRun({ settings = {}, kits = {} } = {}) {
  // The order matters: the registry is emptied first, then the mocks are declared, then the facade
  // is required. `jest.doMock` is not hoisted and acts only on modules required after it.
  jest.resetModules();
  // This also drops the answers of the mocks, including queued ones, so the good answers have to
  // be given again below.
  jest.resetAllMocks();
  for (const answer of [wechat.registerApp, wechat.isWXAppInstalled, wechat.pay]) {
    answer.mockResolvedValue(true);
  }
  alipay.registerApp.mockResolvedValue(true);
  alipay.isAlipayInstalled.mockResolvedValue(true);
  alipay.pay.mockResolvedValue({ resultStatus: '9000', memo: '', result: '' });
  // `kits` is spread last, so a test can replace a kit or make it undefined.
  jest.doMock('@/platform/payment-kits', () => ({
    wechatPayKit: wechat,
    alipayKit: alipay,
    ...kits,
  }));
  // The rest of the HTTP module stays real, because `settlePayment` takes its error texts from
  // there. Both request functions are the same mock, so one check sees either.
  jest.doMock('@/core/http', () => ({
    ...jest.requireActual('@/core/http'),
    request: userRequest,
    userRequest,
  }));
  // The settings must change before the facade is required: `pay-settings` copies them into
  // constants while it loads.
  Object.assign(require('@/core/settings').settings, settings);
  facade = require('@/services/pay');
}

const payAlipay = (orderInfo = ORDER_STRING) =>
  facade.pay({ channel: 'alipay', orderId: '77', sdkParams: { orderInfo } });
const payWechat = () =>
  facade.pay({ channel: 'wechat', orderId: '77', sdkParams: WECHAT_PARAMS, payOrderId: 'P1' });

/**
 * Looks at every function of both kits, so a mere registration or a question whether the app is
 * installed would fail it too.
 */
function expectNoKitTouched() {
  const calls = [...Object.values(wechat), ...Object.values(alipay)].flatMap((fn) => fn.mock.calls);
  expect(calls).toEqual([]);
}

// The first rows hold several faults at once and so fix the order of the checks: user, then bill,
// then amount.
test.each([
  [{ userId: '', bizId: '', amount: 0 }, '缺少 userId'],
  [{ bizId: '', amount: 0 }, '缺少 bizId'],
  [{ amount: 0 }, '支付金额无效'],
  [{ amount: -1 }, '支付金额无效'],
  [{ amount: Number.NaN }, '支付金额无效'],
  [{ amount: Number.POSITIVE_INFINITY }, '支付金额无效'],
])('a bill with %j is refused before any request', async (wrong, message) => {
  const refusal = { code: 'INVALID_PARAMS', message };
  await expect(facade.payCenterApp({ ...BILL, ...wrong })).rejects.toMatchObject(refusal);
  expect(userRequest).not.toHaveBeenCalled();
});

test('Alipay gets the order string of the payload, unchanged, and its result is told', async () => {
  // The blanks around the string must go, while `a%2Bb` has to stay encoded: decoded, it would no
  // longer be the string that was signed.
  const payload = JSON.stringify({ orderString: ` ${ORDER_STRING}\n` });
  userRequest.mockResolvedValue({ payload, outTradeNo: 'T1' });
  await expect(facade.payCenterApp(BILL)).resolves.toEqual({
    channel: 'alipay',
    status: 'success',
    orderId: '77',
    payOrderId: 'T1',
    raw: { resultStatus: '9000', memo: '', result: '' },
    message: '支付成功（请以服务端异步通知为准）',
  });
  // Nobody is logged in here, so the role is that of `getCurrentRole`.
  expect(userRequest).toHaveBeenCalledWith('/api/v1/payCenter/prepay', {
    method: 'POST',
    data: { ...BILL, channel: 'ali', payType: 'app' },
    loadingText: '创建支付单中...',
    role: 'user',
  });
  expect(alipay.pay.mock.calls).toEqual([[ORDER_STRING]]);
});

// A row holds the current role, the user id of each login and the role expected to send the
// request. The bill belongs to user 1, so a login as user 2 does not count and the pilot stays the
// sender.
test.each([
  ['pilot', {}, 'pilot'],
  ['pilot', { user: '1' }, 'user'],
  ['pilot', { user: '2' }, 'pilot'],
  ['user', { user: '1', pilot: '1' }, 'user'],
] as const)(
  'a %s pays as the person whose logins are %j: as a %s',
  async (role, logins, sender) => {
    // Required here, not imported at the top, to get the instance the facade uses since the
    // registry was emptied.
    const { getRoleStorage, setCurrentRole, USER_INFO_KEY } = require('@/core/storage');
    setCurrentRole(role);
    for (const [owner, userId] of Object.entries(logins)) {
      getRoleStorage(owner).setSession({ token: 't' });
      getRoleStorage(owner).setJSON(USER_INFO_KEY, { userId });
    }
    userRequest.mockResolvedValue({ payload: ORDER_STRING });
    await facade.payCenterApp(BILL);
    expect(userRequest.mock.lastCall[1].role).toBe(sender);
  },
);

test('a payment that is slow to begin says so, until the payment app opens', async () => {
  // The fake clock must be there before the payment starts, or its first notice would wait on the
  // real one.
  jest.useFakeTimers();
  const toasts: string[] = [];
  require('@/core/toast').registerToastHandler(({ title }: ToastMessage) => toasts.push(title));
  const finish = holdNextCall(userRequest);
  const payment = facade.payCenterApp(BILL);
  // The first notice is due after 800 ms: none at 500, one at 1000. The next would follow 2500 ms
  // after the first, at 3300.
  await jest.advanceTimersByTimeAsync(500);
  expect(toasts).toEqual([]);
  await jest.advanceTimersByTimeAsync(500);
  expect(toasts).toEqual(['正在发起支付，请稍候']);

  finish({ payload: ORDER_STRING, outTradeNo: 'T1' });
  await payment;
  // Had the timer not been cleared, the notices due at 3300, 5800, 8300 and 10800 ms would have
  // come by now.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(toasts).toHaveLength(1);
  jest.useRealTimers();
});

test('WeChat gets its part of the parameters, and handing them on is no success yet', async () => {
  // Takes `appId` out, as the kit's `pay` is expected to get the other fields only.
  const { appId, ...request } = WECHAT_PARAMS;
  userRequest.mockResolvedValue({ payload: WECHAT_PARAMS, outTradeNo: 'T1' });
  const result = { channel: 'wechat', orderId: '77', payOrderId: 'T1' };
  await expect(facade.payCenterApp({ ...BILL, channel: 'wechat' })).resolves.toEqual({
    ...result,
    status: 'unknown',
    raw: { sent: true },
    message: '已唤起微信，请以服务端支付通知为准',
  });
  expect(userRequest.mock.calls[0][1].data.channel).toBe('wx');
  expect(wechat.pay.mock.calls).toEqual([[request]]);

  // A refusal by WeChat resolves with the status "fail" and does not reject; `failIfRefused` makes
  // an error of it later.
  wechat.pay.mockResolvedValue(false);
  await expect(facade.payCenterApp({ ...BILL, channel: 'wechat' })).resolves.toEqual({
    ...result,
    status: 'fail',
    raw: { sent: false },
    message: '唤起微信支付失败',
  });
  // Two payments, one registration: the first one is remembered.
  expect(wechat.registerApp).toHaveBeenCalledTimes(1);
});

const PENDING = '支付处理中，请稍后查询订单状态';
/**
 * An error as a kit may throw it, with its code in varying places.
 */
const failure = (fields: object) => Object.assign(new Error('订单已关闭'), fields);

// On the left is what the kit returns, or throws if it is an `Error`; on the right is part of the
// result or of the error. The number 9000 counts like the text, and a code may sit in `userInfo`.
// An end that can't be read is "unknown" and no failure, whereas an error without any code comes
// through with its own message.
test.each([
  [{ resultStatus: '8000' }, { status: 'processing', message: PENDING }],
  [{ resultStatus: 9000 }, { status: 'success' }],
  [{ resultStatus: '6004' }, { status: 'unknown', message: PENDING }],
  [undefined, { status: 'unknown', message: PENDING }],
  [{ resultStatus: '6001' }, { code: 'USER_CANCEL', message: '用户取消支付' }],
  [
    { resultStatus: '4000', memo: '余额不足' },
    { code: 'PAY_FAILED', message: '余额不足' },
  ],
  [{ resultStatus: '6002' }, { code: 'PAY_FAILED', message: '支付宝支付失败' }],
  [failure({ code: '6001' }), { code: 'USER_CANCEL' }],
  [failure({ userInfo: { code: 5000 } }), { code: 'PAY_FAILED', message: '订单已关闭' }],
  [failure({ code: 'E_BUSY' }), { status: 'unknown', message: PENDING }],
  [failure({}), failure({})],
])('when Alipay ends with %j, the app learns %j', async (end, outcome) => {
  alipay.pay.mockImplementation(async () => {
    if (end instanceof Error) throw end;
    return end;
  });
  // The `catch` turns a rejection into a value, so one matcher serves results and errors alike.
  await expect(payAlipay().catch((error) => error)).resolves.toMatchObject(outcome);
});

test('Alipay registers again for another app id and after a refusal', async () => {
  // `%30` is an encoded 0, so the id has to be decoded to read 20210.
  const other = 'method=x&app_id=2021%30';
  // The first string registers its id, `sign=x` names none and causes no call, and `other`
  // registers once for its two payments. Going back to the first registers again, so only the
  // latest id is remembered.
  for (const orderInfo of [ORDER_STRING, 'sign=x', other, other, ORDER_STRING]) {
    await payAlipay(orderInfo);
  }
  const ids = () => alipay.registerApp.mock.calls.map(([id]) => id);
  expect(ids()).toEqual(['2021000000000001', '20210', '2021000000000001']);

  // The id of `ORDER_STRING` was the last one accepted, yet it is registered again after the
  // refusal in between. The slice skips the three earlier calls.
  alipay.registerApp.mockResolvedValueOnce(false);
  await expect(payAlipay(other)).rejects.toMatchObject({ message: '支付宝 SDK 注册失败' });
  await payAlipay(ORDER_STRING);
  expect(ids().slice(3)).toEqual(['20210', '2021000000000001']);
});

const noWechatId = { settings: { wechatAppId: '' } };
const noAlipayId = { settings: { alipayAppId: '' } };
/**
 * A kit that lacks `pay` is treated like one that is not there.
 */
const withoutPay = { registerApp: async () => true };

test.each([
  ['wechat', { kits: { wechatPayKit: undefined } }, 'SDK_NOT_INSTALLED', '微信支付模块'],
  ['wechat', noWechatId, 'SDK_NOT_INITIALIZED', 'EXPO_PUBLIC_WECHAT_APP_ID'],
  ['alipay', { kits: { alipayKit: undefined } }, 'SDK_NOT_INSTALLED', '支付宝支付模块'],
  ['alipay', { kits: { alipayKit: withoutPay } }, 'SDK_NOT_INSTALLED', '支付宝支付模块'],
  ['alipay', noAlipayId, 'SDK_NOT_INITIALIZED', 'EXPO_PUBLIC_ALIPAY_APP_ID，或确保'],
])('%s in a build with %j fails with %s and names what is missing', async (...row) => {
  const [channel, build, code, name] = row;
  startRun(build);
  // `sign=x` carries no app id, so only the setting could give one.
  const payment = channel === 'wechat' ? payWechat() : payAlipay('sign=x');
  await expect(payment).rejects.toMatchObject({ code, message: expect.stringContaining(name) });
  expect([wechat.pay.mock.calls, alipay.pay.mock.calls]).toEqual([[], []]);
});

test('nothing is handed to WeChat while it refuses the app, nor to a missing payment app', async () => {
  // Refused once only: the first WeChat payment ends at the registration, and the second gets past
  // it and ends at the missing app. So a refusal is not remembered.
  wechat.registerApp.mockResolvedValueOnce(false);
  wechat.isWXAppInstalled.mockResolvedValue(false);
  alipay.isAlipayInstalled.mockResolvedValue(false);
  for (const [payment, code, message] of [
    [payWechat, 'SDK_NOT_INITIALIZED', '微信 SDK 注册失败'],
    [payWechat, 'PAY_FAILED', '未安装微信客户端'],
    [payAlipay, 'PAY_FAILED', '未安装支付宝客户端'],
  ] as const) {
    // The rows hold functions, not promises, so each payment starts after the one before has
    // ended.
    await expect(payment()).rejects.toMatchObject({ code, message });
  }
  expect([wechat.pay.mock.calls, alipay.pay.mock.calls]).toEqual([[], []]);
});

test('unusable parameters touch no kit', async () => {
  const code = 'INVALID_PARAMS';
  await expect(facade.payWithSdkParams('alipay', '77', WECHAT_PARAMS)).rejects.toMatchObject({
    code,
    message: '支付宝支付参数格式错误',
  });
  await expect(
    facade.payWithSdkParams('wechat', '77', { orderInfo: ORDER_STRING }),
  ).rejects.toMatchObject({ code, message: '微信支付参数格式错误' });
  // A blank string has no `prepayId` and so passes the shape check of `pay`; `invokeAlipayPay`
  // refuses it before it calls the kit.
  await expect(payAlipay(' ')).rejects.toMatchObject({
    code,
    message: '缺少支付宝 orderInfo 签名字符串',
  });
  expectNoKitTouched();
});

test('without parameters the whole request goes to the backend, which gives them', async () => {
  // The old `payOrderId` is sent along, but the result must bear the one the backend answers.
  const request = { channel: 'alipay', orderId: '77', amount: '1', payOrderId: 'old' } as const;
  userRequest.mockResolvedValue({ payOrderId: 'P2', alipay: { orderInfo: ORDER_STRING } });
  await expect(facade.pay(request)).resolves.toMatchObject({ payOrderId: 'P2' });
  expect(userRequest).toHaveBeenCalledWith('/api/v1/pay/prepay', {
    method: 'POST',
    data: request,
    loadingText: '发起支付中...',
  });
});

/**
 * Leaves `prepayId` out to get an answer that is there but incomplete.
 */
const { prepayId, ...WITHOUT_PREPAY_ID } = WECHAT_PARAMS;

// An absent record and an empty order string are the backend's error, a record without its
// `prepayId` is a wrong parameter. In each case `raw` keeps the whole answer.
test.each([
  ['wechat', {}, 'BACKEND_ERROR', '后端未返回微信支付参数（wechat 字段）'],
  ['wechat', { wechat: WITHOUT_PREPAY_ID }, 'INVALID_PARAMS', '微信支付参数格式错误'],
  ['alipay', { alipay: { orderInfo: '' } }, 'BACKEND_ERROR', '后端未返回支付宝 orderInfo'],
] as const)('a prepay for %s that answers %j fails', async (channel, answer, code, message) => {
  userRequest.mockResolvedValue({ payOrderId: 'P2', ...answer });
  await expect(facade.pay({ channel, orderId: '77' })).rejects.toMatchObject({
    code,
    message,
    raw: { payOrderId: 'P2', ...answer },
  });
  expectNoKitTouched();
});

test('a build for ready parameters never asks the backend for them', async () => {
  startRun({ settings: { useMockPrepay: true } });
  await expect(facade.pay({ channel: 'wechat', orderId: '77' })).rejects.toMatchObject({
    code: 'BACKEND_ERROR',
    message: '已开启 EXPO_PUBLIC_USE_MOCK_PREPAY，但未传入 sdkParams。请关闭 Mock 或提供调试参数。',
  });
  expect(userRequest).not.toHaveBeenCalled();
  // The switch stops only the question to the backend; a payment with ready parameters still goes
  // through.
  await expect(payWechat()).resolves.toMatchObject({ payOrderId: 'P1' });
});

test('a paying screen learns one of three ends', async () => {
  // Both error classes must come from the current registry: `isPayError` relies on `instanceof`,
  // which fails for a class from another load.
  const { PayError, settlePayment } = facade;
  const { ApiError } = require('@/core/http');
  // A `code` left out is undefined here, which `toEqual` takes for absent.
  const failed = (message: string, code?: string) => ({ kind: 'failed', message, code });
  await expect(settlePayment(payAlipay())).resolves.toEqual({
    kind: 'submitted',
    status: 'success',
  });
  await expect(settlePayment(payWechat())).resolves.toEqual({
    kind: 'submitted',
    status: 'unknown',
  });
  wechat.pay.mockResolvedValue(false);
  await expect(settlePayment(payWechat())).resolves.toEqual(
    failed('唤起微信支付失败', 'PAY_FAILED'),
  );

  // An empty message falls back to the general text. Errors other than `PayError` keep their
  // message but have no code.
  for (const [error, end] of [
    [new PayError('USER_CANCEL', '用户取消支付'), { kind: 'cancelled' }],
    [new PayError('PAY_FAILED', '余额不足'), failed('余额不足', 'PAY_FAILED')],
    [new PayError('PAY_FAILED', ''), failed('支付失败', 'PAY_FAILED')],
    [new ApiError(500, '账单已支付'), failed('账单已支付')],
    [
      new Error('无法从 payload 中提取支付宝 orderString'),
      failed('无法从 payload 中提取支付宝 orderString'),
    ],
  ]) {
    await expect(settlePayment(Promise.reject(error))).resolves.toEqual(end);
  }
});
