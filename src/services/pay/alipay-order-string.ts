import { parseFields, toText } from '@/services/api/fields';
import type { AlipayDiagnostic } from './alipay-diagnostic';

/** The app id that an order string was signed for. */
export function extractAlipayAppId(orderString: string): string | undefined {
  const value = /(?:^|&)app_id=([^&]*)/.exec(orderString)?.[1];
  return value && decode(value);
}

/** What an order string says; the order itself stands in it as JSON, or is undefined when unreadable. */
export function readAlipayOrderString(orderString: string) {
  const params = splitParams(orderString);
  const order = parseFields(params.biz_content ?? '');
  const parsed: AlipayDiagnostic['parsed'] = {
    appId: toText(params.app_id),
    method: toText(params.method),
    signType: toText(params.sign_type),
    timestamp: toText(params.timestamp),
    hasSign: Boolean(params.sign),
    signLength: toText(params.sign).length,
    outTradeNo: toText(order?.out_trade_no),
    totalAmount: toText(order?.total_amount),
    subject: toText(order?.subject),
    notifyUrl: toText(params.notify_url),
  };
  return { parsed, isOrderReadable: order !== undefined };
}

function splitParams(orderString: string): Partial<Record<string, string>> {
  const pairs = orderString.split('&').map((pair) => {
    const [key, ...value] = pair.split('=');
    return [key, decode(value.join('=').replaceAll('+', ' '))];
  });
  return Object.fromEntries(pairs.filter(([key]) => key));
}

/** A broken value stays as it is. */
function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
