/*
 * Writes a finished Alipay diagnosis as plain text: a headline with the verdict, the main order
 * fields, then the findings in the order they were added.
 */
import type { AlipayDiagnostic } from './alipay-diagnostic';

const SUMMARY_WORDS = { ok: '通过', warn: '警告', error: '异常' } as const;
const MARKS = { ok: '✓', warn: '!', error: '✗' } as const;

export function formatAlipayDiagnosticReport(diagnostic: AlipayDiagnostic): string {
  const { summary, orderInfoLength, parsed, items } = diagnostic;
  // The empty strings become blank lines, and an empty field is printed as a dash.
  return [
    `【${SUMMARY_WORDS[summary]}】orderString 长度 ${orderInfoLength}`,
    '',
    `app_id: ${parsed.appId || '-'}`,
    `method: ${parsed.method || '-'}`,
    `out_trade_no: ${parsed.outTradeNo || '-'}`,
    `total_amount: ${parsed.totalAmount || '-'}`,
    `timestamp: ${parsed.timestamp || '-'}`,
    '',
    ...items.map(({ level, title, detail }) => `${MARKS[level]} ${title}\n   ${detail}`),
  ].join('\n');
}
