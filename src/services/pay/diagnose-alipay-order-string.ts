/*
 * Gathers findings about one Alipay order string into a report. The string comes from the payload
 * unless one given by hand replaces it; `readAlipayOrderString` reads it, and the checks then
 * report through the shared `add`, so the items stand in the order of the calls. The summary is
 * taken last, from the worst level among them.
 */
import { APP_SCHEME, settings } from '@/core/settings';
import type { AddItem, AlipayDiagnostic } from './alipay-diagnostic';
import { checkAppId, checkOrder, checkSignature, checkTimestamp } from './alipay-order-checks';
import { readAlipayOrderString } from './alipay-order-string';
import { extractAlipayOrderInfo } from './sdk-params';

/** Examines a pay centre payload, or the order string given by hand, before Alipay refuses it. */
export function diagnoseAlipayOrderString(
  payload: unknown,
  { rawOrderString = '' }: { rawOrderString?: string } = {},
): AlipayDiagnostic {
  const items: AlipayDiagnostic['items'] = [];
  const add: AddItem = (level, title, detail) => items.push({ level, title, detail });
  const has = (level: string) => items.some((item) => item.level === level);

  const fromPayload = extractAlipayOrderInfo(payload);
  // A text of blanks only trims to an empty one, so the payload's string is used then.
  const orderInfo = rawOrderString.trim() || fromPayload;
  const { parsed, isOrderReadable } = readAlipayOrderString(orderInfo);

  // The `s` flag lets `.*` run over line breaks, so JSON spread over several lines is noticed too.
  if (typeof payload === 'string' && /^\s*\{.*orderString/s.test(payload)) {
    add('warn', 'payload 为 JSON 字符串', '已自动解析；后端直接返回对象更稳妥');
  }
  if (orderInfo) {
    checkSource(fromPayload, orderInfo, add);
    checkAppId(parsed, add);
    checkSignature(parsed, add);
    checkOrder(parsed, isOrderReadable, add);
    checkTimestamp(parsed, add);
    add(
      'ok',
      '开放平台配置核对',
      `请确认支付宝开放平台登记的应用包名为 ${settings.appPackage}，URL Scheme 为 ${APP_SCHEME}`,
    );
    // Has to follow the checks, as it reads what they added. With this hint a string without
    // errors ends as "warn".
    if (!has('error')) {
      add(
        'warn',
        '若支付宝内仍报「商家订单参数异常」',
        '请核对后端签名所用的私钥与开放平台的应用公钥是否配对、应用是否已签约 APP 支付，以及订单号是否重复',
      );
    }
  } else {
    add('error', '缺少 orderString', 'payload 中没有支付宝签名字符串，请检查后端返回');
  }

  const summary = has('error') ? 'error' : has('warn') ? 'warn' : 'ok';
  return { summary, orderInfo, orderInfoLength: orderInfo.length, parsed, items };
}

function checkSource(fromPayload: string, orderInfo: string, add: AddItem) {
  // Only a string given by hand can get here without one in the payload, and then there is nothing
  // to compare.
  if (!fromPayload) return;
  if (fromPayload === orderInfo) {
    add('ok', 'orderString 提取一致', `长度 ${orderInfo.length}`);
  } else {
    const lengths = `手动传入的长度为 ${orderInfo.length}，payload 中的长度为 ${fromPayload.length}`;
    add('error', 'orderString 与 payload 不一致', lengths);
  }
}
