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

export type AddItem = (level: Level, title: string, detail: string) => void;
