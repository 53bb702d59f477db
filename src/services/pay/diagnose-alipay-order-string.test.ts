/*
 * Examines order strings from end to end: each goes through diagnoseAlipayOrderString, and the
 * tests compare the parsed fields, the findings and the printed report. One complete set of
 * parameters serves as the base, which single cases alter. The clock is fixed, because the age of
 * an order is among the findings.
 */
import { settings } from '@/core/settings';
import { formatAlipayDiagnosticReport } from './alipay-diagnostic';
import { diagnoseAlipayOrderString } from './diagnose-alipay-order-string';

const ORDER = { out_trade_no: 'T1', total_amount: '12.50', subject: '订单阶段账单' };
const PARAMS = {
  app_id: settings.alipayAppId,
  method: 'alipay.trade.app.pay',
  sign_type: 'RSA2',
  timestamp: '2026-05-01 10:00:00',
  notify_url: 'https://pay.example/notify',
  biz_content: JSON.stringify(ORDER),
  sign: 'x'.repeat(344),
};

/**
 * URLSearchParams writes a space as a plus sign, so the timestamp also tests that the reader turns
 * it back.
 */
const orderString = (changes: object = {}) =>
  String(new URLSearchParams({ ...PARAMS, ...changes }));

beforeEach(() => {
  // Months count from 0, so 4 is May. The time is exactly 15 minutes after the timestamp in
  // PARAMS, the greatest age that passes.
  jest.useFakeTimers({ now: new Date(2026, 4, 1, 10, 15) });
});
afterEach(() => jest.useRealTimers());

test('a sound order string gives a report without errors', () => {
  const sound = orderString();
  const diagnostic = diagnoseAlipayOrderString({ orderString: sound });
  // The summary is a warning although nothing is wrong, because the closing advice has that level
  // and the worst level counts.
  expect(diagnostic).toMatchObject({ summary: 'warn', orderInfo: sound });
  expect(diagnostic.parsed).toEqual({
    appId: settings.alipayAppId,
    method: 'alipay.trade.app.pay',
    signType: 'RSA2',
    timestamp: '2026-05-01 10:00:00',
    hasSign: true,
    signLength: 344,
    outTradeNo: 'T1',
    totalAmount: '12.50',
    subject: '订单阶段账单',
    notifyUrl: 'https://pay.example/notify',
  });
  expect(formatAlipayDiagnosticReport(diagnostic)).toBe(`【警告】orderString 长度 ${sound.length}

app_id: 2021000000000001
method: alipay.trade.app.pay
out_trade_no: T1
total_amount: 12.50
timestamp: 2026-05-01 10:00:00

✓ orderString 提取一致
   长度 ${sound.length}
✓ AppID
   2021000000000001
✓ AppID 与环境变量一致
   2021000000000001
✓ 支付接口类型
   alipay.trade.app.pay
✓ 签名字段
   长度 344
✓ 订单时间
   2026-05-01 10:00:00
✓ 开放平台配置核对
   请确认支付宝开放平台登记的应用包名为 test.heyiyuntu.app，URL Scheme 为 derezir
! 若支付宝内仍报「商家订单参数异常」
   请核对后端签名所用的私钥与开放平台的应用公钥是否配对、应用是否已签约 APP 支付，以及订单号是否重复`);
});

test('a bad order string is reported with everything that is wrong, in order', () => {
  // The string given by hand is the one examined, not the a=1 of the payload. Trimmed, it has 32
  // characters. Its first pair has no key and is dropped, x% is no valid encoding and stays as it
  // is, and the lone brace is not JSON.
  const diagnostic = diagnoseAlipayOrderString('{"orderString":"a=1"}', {
    rawOrderString: ' =skipped&method=x%&biz_content={ ',
  });
  expect(diagnostic.summary).toBe('error');
  expect(formatAlipayDiagnosticReport(diagnostic)).toBe(`【异常】orderString 长度 32

app_id: -
method: x%
out_trade_no: -
total_amount: -
timestamp: -

! payload 为 JSON 字符串
   已自动解析；后端直接返回对象更稳妥
✗ orderString 与 payload 不一致
   手动传入的长度为 32，payload 中的长度为 3
✗ 缺少 app_id
   orderString 中没有 app_id
! 环境变量 AppID
   已配置 2021000000000001，但 orderString 中没有 app_id 可核对
✗ 支付接口类型错误
   method: x%，应为 alipay.trade.app.pay
✗ 缺少 sign
   orderString 未签名，支付宝会拒绝
! 签名类型
   sign_type: -，应为 RSA2
✗ biz_content 无法解析
   biz_content 不是有效的 JSON
! notify_url 为空
   后端将收不到支付宝的支付通知
✓ 开放平台配置核对
   请确认支付宝开放平台登记的应用包名为 test.heyiyuntu.app，URL Scheme 为 derezir`);
});

test('without any order string the diagnosis ends there', () => {
  const diagnostic = diagnoseAlipayOrderString('{"orderString":""}');
  expect(diagnostic).toMatchObject({ summary: 'error', orderInfo: '', orderInfoLength: 0 });
  // The checks of the single fields are not run, or they would add an error for each missing one.
  expect(diagnostic.items.map(({ title }) => title)).toEqual([
    'payload 为 JSON 字符串',
    '缺少 orderString',
  ]);
});

// The limits are tested from just outside: a signature of 99 characters where 100 pass, and a
// timestamp one second too old. The sandbox id also differs from the configured one, hence its two
// findings.
test.each([
  [{ app_id: '9021000000000001' }, ['warn 沙箱 AppID', 'error AppID 不一致']],
  [{ sign: 'x'.repeat(99) }, ['warn sign 长度偏短']],
  [
    { biz_content: '{}' },
    ['error 缺少 out_trade_no', 'error 缺少 total_amount', 'warn 缺少 subject'],
  ],
  [{ timestamp: '2026-05-01 09:59:59' }, ['warn 订单可能已过期']],
])('an order string with %j is reported with %j', (changes, findings) => {
  const { items } = diagnoseAlipayOrderString(orderString(changes));
  // The closing advice is a warning that appears even for a sound string, so it is left out here.
  const wrong = items.filter(({ level, title }) => level !== 'ok' && !title.startsWith('若支付宝'));
  expect(wrong.map(({ level, title }) => `${level} ${title}`)).toEqual(findings);
});
