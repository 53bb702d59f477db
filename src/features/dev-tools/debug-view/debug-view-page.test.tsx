/*
 * Drives the whole debug page through its visible texts, with real session, alert and payment code
 * and with HTTP and the payment apps mocked. Each test starts logged in as a user on a freshly
 * opened page, presses buttons by title and reads the open dialog. An alert has to be closed by
 * one of its buttons before the test moves on.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useGlobalSearchParams } from 'expo-router';
import { Text } from 'react-native';
import { userRequest } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import { alipayKit, wechatPayKit } from '@/platform/payment-kits';
import { toUserInfo } from '@/services/api/login-answers';
import { clearRoleSession, isRoleLoggedIn, saveRoleSession } from '@/session';
import { openRoutes } from '@/test/open-routes';
import { pressText, type } from '@/test/press';
import { DebugViewPage } from './debug-view-page';

// Both request functions are one and the same mock, so a test sees a call whichever of them was
// used; everything else in the module stays real. The mock is created inside the factory because
// jest hoists `jest.mock` above the file's variables.
jest.mock('@/core/http', () => {
  const send = jest.fn();
  return { ...jest.requireActual('@/core/http'), request: send, userRequest: send };
});
// Registration and the installed check succeed, so a payment gets as far as `pay`, whose answer
// each test sets for itself.
jest.mock('@/platform/payment-kits', () => ({
  wechatPayKit: {
    registerApp: async () => true,
    isWXAppInstalled: async () => true,
    pay: jest.fn(),
  },
  alipayKit: { registerApp: async () => true, pay: jest.fn() },
}));

const toasts = jest.fn();
const payByAlipay = jest.mocked(alipayKit?.pay as jest.Mock);
const payByWechat = jest.mocked(wechatPayKit?.pay as jest.Mock);

const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
/**
 * The text runs title, message and buttons together without separators. An expected '…关闭'
 * therefore also proves that the message ends right before the button.
 */
const alertText = () => screen.getByRole('dialog').textContent ?? '';

beforeEach(() => {
  // Clears recorded calls but keeps the answers set by earlier tests, so a test that needs an
  // answer has to set its own.
  jest.clearAllMocks();
  registerToastHandler(toasts);
  // Every credential contains the same marker word, which lets a later test prove with a single
  // check that none of them is shown.
  saveRoleSession('user', {
    token: 'access-secret',
    refreshToken: 'refresh-secret',
    role: 'farmer',
    userInfo: toUserInfo({ userId: '42', nickname: '老周' }),
    imInfo: { userSig: 'chat-secret', userId: 'im42', sdkAppId: 7, expireTime: 3600 },
  });
  // The alert host is mounted beside the page because the dialogs are drawn there. The other two
  // routes are stubs that show where navigation ended, including the order id received.
  openRoutes('/debug-view', {
    './debug-view.tsx': () => (
      <>
        <DebugViewPage />
        <AlertHost />
      </>
    ),
    './login.tsx': () => <Text>登录页</Text>,
    './profile/order-detail.tsx': () => <Text>{`订单 [${useGlobalSearchParams().orderId}]`}</Text>,
  });
});

// The page has two ways to the same order, a button and a shortcut row, and both must behave
// alike.
test.each(['打开订单详情', '订单详情'])(
  '%s opens the typed order, but none without an id',
  async (name) => {
    type('orderId', '  ');
    await pressText(name);
    // Matching the whole list of calls also proves that there was exactly one toast.
    expect(toasts.mock.calls).toMatchObject([[{ title: '请先输入 orderId' }]]);
    // The id is above 2^53, so its last digits would change if it were turned into a number on the
    // way. The spaces around it must be gone.
    type('orderId', ' 1873920456132732832 ');
    await pressText(name);
    expect(screen.getByText('订单 [1873920456132732832]')).toBeTruthy();
  },
);

test('asks the pay centre only for a known person and a real amount', async () => {
  for (const amount of ['', '0', '-1', '一分', 'Infinity']) {
    type('支付金额 (amount，分):', amount);
    await pressText('创建并唤起支付宝支付');
    expect(alertText()).toContain('参数错误');
    await pressText('确定');
  }
  type('支付金额 (amount，分):', '250');
  // With a usable amount in the field, the missing login alone has to stop the request.
  clearRoleSession('user');
  await pressText('创建并唤起支付宝支付');
  expect(alertText()).toContain('无法支付');
  await pressText('确定');
  expect(userRequest).not.toHaveBeenCalled();
});

test('sends what the form says; an order that is only created opens no payment app', async () => {
  jest.mocked(userRequest).mockResolvedValue({ payload: { prepayid: 'wx1' }, outTradeNo: 'HY1' });
  choose('2 (商城订单)');
  choose('wx (微信)');
  type('业务单 ID (bizId):', ' 7 ');
  type('订单标题 (subject):', ' ');
  type('客户端 IP (clientIp):', ' ');
  await pressText('创建并唤起微信支付');
  const [path, options] = jest.mocked(userRequest).mock.calls[0];
  // The round trip through JSON drops undefined fields, as sending does: the blank client IP
  // disappears. The blank subject falls back to its default, the amount '1' becomes a number, and
  // the business id keeps its spaces.
  expect([path, JSON.parse(JSON.stringify(options?.data))]).toEqual([
    '/api/v1/payCenter/prepay',
    {
      userId: '42',
      bizType: 2,
      bizId: ' 7 ',
      channel: 'wx',
      payType: 'app',
      amount: 1,
      subject: 'Debug 支付测试',
    },
  ]);
  await pressText('仅创建');
  expect(payByWechat).not.toHaveBeenCalled();
});

test('a refusal by WeChat shows as a failure, for both ways to pay', async () => {
  // A resolved `false`, not a rejection, is how the refusal arrives here; both routes must still
  // end in a failure alert.
  payByWechat.mockResolvedValue(false);
  jest.mocked(userRequest).mockResolvedValue({ payOrderId: 'HY1', wechat: { prepayId: 'wx1' } });
  await pressText('唤起微信支付（0.01 元）');
  expect(jest.mocked(userRequest).mock.calls[0][1]?.data).toEqual({
    orderId: expect.stringMatching(/^debug-\d+$/),
    channel: 'wechat',
    bizType: 'other',
    amount: '1',
    subject: 'Debug 支付测试',
  });
  expect(alertText()).toContain('微信支付失败[PAY_FAILED] 唤起微信支付失败');
  await pressText('确定');

  // This payload is a JSON string with `prepayid` in lower case, and the SDK must still receive
  // `prepayId`.
  jest.mocked(userRequest).mockResolvedValue({ payload: '{"prepayid":"wx2"}', outTradeNo: 'HY2' });
  choose('wx (微信)');
  await pressText('创建并唤起微信支付');
  await pressText('唤起 SDK 支付');
  expect(payByWechat).toHaveBeenLastCalledWith(expect.objectContaining({ prepayId: 'wx2' }));
  expect(alertText()).toContain('唤起 SDK 失败[PAY_FAILED] 唤起微信支付失败');
  await pressText('确定');
});

test('a doubtful order string reaches Alipay only when the person insists', async () => {
  jest.mocked(userRequest).mockResolvedValue({ payload: 'app_id=1', outTradeNo: 'HY1' });
  payByAlipay.mockResolvedValue({ resultStatus: '9000', memo: '', result: '' });
  // Calls add up across the two rounds: cancelling leaves the count at 0, insisting brings it to
  // 1.
  for (const [answer, calls] of [
    ['取消', 0],
    ['继续唤起', 1],
  ] as const) {
    await pressText('创建并唤起支付宝支付');
    await pressText('唤起 SDK 支付');
    expect(alertText()).toContain('支付宝诊断未通过');
    await pressText(answer);
    expect(payByAlipay).toHaveBeenCalledTimes(calls);
  }
  // The order id is the form's starting business id, 99, and the pay order id is the trade number
  // from the creation. The `s` flag lets the dot cross the line breaks of the printed JSON.
  expect(alertText()).toMatch(/^支付宝支付结果.*"orderId": "99",\s+"payOrderId": "HY1"/s);
  await pressText('确定');
});

test('diagnoses what is pasted before the last payload, and shows long strings in two steps', async () => {
  await pressText('运行诊断');
  expect(alertText()).toContain('无法诊断');
  await pressText('确定');

  jest.mocked(userRequest).mockResolvedValue({ payload: 'app_id=1', outTradeNo: 'HY1' });
  await pressText('创建并唤起支付宝支付');
  await pressText('仅创建');
  // 'app_id=1' has 8 characters.
  expect(screen.getByText('✗ 存在异常项 · 长度 8')).toBeTruthy();
  choose('wx (微信)');
  await pressText('创建并唤起微信支付');
  await pressText('仅创建');
  // An order for WeChat must take away the box left by the Alipay order before it.
  expect(screen.queryByText(/ · 长度 /)).toBeNull();

  // The two lengths lie on either side of the display limit: 500 is shown whole, 501 is cut.
  for (const length of [500, 501]) {
    const pasted = 'app_id=2'.padEnd(length, '0');
    // The added space and line break must not count, or 500 would be reported as 502.
    type('orderString（可选，粘贴 API 返回值）:', ` ${pasted}\n`);
    await pressText('运行诊断');
    expect(alertText()).toContain(`orderString 长度 ${length}`);
    await pressText('确定');
    await pressText('查看 orderString');
    expect(alertText()).toContain(`${pasted.slice(0, 500)}${length > 500 ? '…' : ''}关闭`);
    await pressText('查看完整');
    expect(alertText()).toContain(`${pasted}确定`);
    await pressText('确定');
  }
});

test('shows the stored record without its secrets, and null when nothing is stored', async () => {
  await pressText('查看保存的用户信息');
  expect(alertText()).toContain('已保存用户信息（user）');
  expect(alertText()).toMatch(/老周.*"userId": "im42"/s);
  expect(alertText()).not.toContain('secret');
  await pressText('确定');

  clearRoleSession('user');
  await pressText('查看保存的用户信息');
  // A null survives in JSON where an undefined field would vanish, so both keys must still be
  // present.
  expect(alertText()).toContain('"userInfo": null,\n  "imInfo": null');
  await pressText('确定');
});

test('a logout ends the login on this device and leads to the login page', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await pressText('退出登录');
  expect(alertText()).toContain('退出登录成功');
  // Checked before the alert is confirmed: the session is over by then, and the press only changes
  // the page.
  expect(isRoleLoggedIn('user')).toBe(false);
  await pressText('确定');
  expect(screen.getByText('登录页')).toBeTruthy();
});
