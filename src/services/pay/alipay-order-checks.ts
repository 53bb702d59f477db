/*
 * Judges the fields read from an Alipay order string. Each check takes the parsed fields and
 * reports through the function it is given, so it returns nothing and a finding does not stop the
 * others. The order in which the checks are called is the order of their findings.
 */
import type { AddItem, AlipayDiagnostic } from './alipay-diagnostic';
import { ALIPAY_APP_ID } from './pay-settings';

type Parsed = AlipayDiagnostic['parsed'];

const APP_PAY_METHOD = 'alipay.trade.app.pay';
const SANDBOX_APP_ID_PREFIX = '9021';
const SHORTEST_SIGN = 100;
const ORDER_LIFE_MS = 15 * 60_000;

export function checkAppId({ appId }: Parsed, add: AddItem) {
  if (!appId) add('error', '缺少 app_id', 'orderString 中没有 app_id');
  else if (appId.startsWith(SANDBOX_APP_ID_PREFIX)) {
    add('warn', '沙箱 AppID', `${appId} 属于支付宝沙箱环境，正式版支付宝无法支付`);
  } else add('ok', 'AppID', appId);

  // Separate from the check above, so one id can give two findings: a sandbox id is warned about
  // there and, if it differs from the configured one, is an error here.
  if (!ALIPAY_APP_ID) {
    if (appId) add('warn', '环境变量 AppID', '未配置 EXPO_PUBLIC_ALIPAY_APP_ID，无法核对 app_id');
  } else if (!appId) {
    add('warn', '环境变量 AppID', `已配置 ${ALIPAY_APP_ID}，但 orderString 中没有 app_id 可核对`);
  } else if (appId === ALIPAY_APP_ID) {
    add('ok', 'AppID 与环境变量一致', ALIPAY_APP_ID);
  } else {
    add('error', 'AppID 不一致', `orderString 为 ${appId}，环境变量为 ${ALIPAY_APP_ID}`);
  }
}

export function checkSignature({ method, signType, signLength }: Parsed, add: AddItem) {
  if (method === APP_PAY_METHOD) add('ok', '支付接口类型', method);
  else add('error', '支付接口类型错误', `method: ${method || '-'}，应为 ${APP_PAY_METHOD}`);

  // A length of 99 gives the warning, 100 passes.
  if (signLength === 0) add('error', '缺少 sign', 'orderString 未签名，支付宝会拒绝');
  else if (signLength < SHORTEST_SIGN) {
    add('warn', 'sign 长度偏短', `长度 ${signLength}，签名可能被截断`);
  } else add('ok', '签名字段', `长度 ${signLength}`);

  if (signType !== 'RSA2') add('warn', '签名类型', `sign_type: ${signType || '-'}，应为 RSA2`);
}

export function checkOrder(parsed: Parsed, isReadable: boolean, add: AddItem) {
  // Unreadable JSON gives one error in place of three about fields that could not be read.
  if (isReadable) {
    const { outTradeNo, totalAmount, subject } = parsed;
    if (!outTradeNo) add('error', '缺少 out_trade_no', 'biz_content 中没有商户订单号');
    if (!totalAmount) add('error', '缺少 total_amount', 'biz_content 中没有订单金额');
    if (!subject) add('warn', '缺少 subject', 'biz_content 中没有订单标题');
  } else add('error', 'biz_content 无法解析', 'biz_content 不是有效的 JSON');

  // Stands outside biz_content, so it is checked even when that is unreadable.
  if (!parsed.notifyUrl) add('warn', 'notify_url 为空', '后端将收不到支付宝的支付通知');
}

export function checkTimestamp({ timestamp }: Parsed, add: AddItem) {
  if (!timestamp) return;
  // With a "T" every engine reads it, as local time.
  const age = Date.now() - Date.parse(timestamp.replace(' ', 'T'));
  // Exactly 15 minutes still pass: signed at 10:00:00, an order is fine at 10:15:00 and reported a
  // second later.
  if (age > ORDER_LIFE_MS) add('warn', '订单可能已过期', `签名时间 ${timestamp}，已超过 15 分钟`);
  else add('ok', '订单时间', timestamp);
}
