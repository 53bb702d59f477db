/**
 * Describes the result of examining an Alipay order string and renders it as plain text. The
 * fields of the order are kept as texts, so one that is missing is empty and appears as a dash.
 * Findings stand in a list whose order the report keeps.
 */
type Level = 'ok' | 'warn' | 'error';

/** What an examined Alipay order string holds, and what is wrong with it. */
export interface AlipayDiagnostic {
  /** The worst level of the items. */
  summary: Level;
  orderInfo: string;
  orderInfoLength: number;
  parsed: {
    appId: string;
    method: string;
    signType: string;
    timestamp: string;
    hasSign: boolean;
    signLength: number;
    outTradeNo: string;
    totalAmount: string;
    subject: string;
    notifyUrl: string;
  };
  items: { level: Level; title: string; detail: string }[];
}

/**
 * Checks report through this function, so they need not know the record that collects their
 * findings.
 */
export type AddItem = (level: Level, title: string, detail: string) => void;

const SUMMARY_WORDS = { ok: '通过', warn: '警告', error: '异常' } as const;
const MARKS = { ok: '✓', warn: '!', error: '✗' } as const;

export function formatAlipayDiagnosticReport(diagnostic: AlipayDiagnostic): string {
  const { summary, orderInfoLength, parsed, items } = diagnostic;
  // Three blocks with blank lines between them: verdict, order fields and findings. Each finding
  // takes two lines, the detail indented below its title.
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
