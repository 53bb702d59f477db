/** What the app calls of WeChat's payment kit. */
export interface WechatPayKit {
  registerApp(appId: string, universalLink?: string): Promise<boolean>;
  isWXAppInstalled(): Promise<boolean>;
  /** True once the request has reached WeChat; what becomes of it there is never told. */
  pay(request: WechatPayRequest): Promise<boolean>;
}

export interface WechatPayRequest {
  partnerId: string;
  prepayId: string;
  package: string;
  nonceStr: string;
  timeStamp: string;
  sign: string;
}

/** What the app calls of Alipay's payment kit; early versions lack some of it. */
export interface AlipayKit {
  registerApp?(appId: string, universalLink: string): Promise<boolean>;
  isAlipayInstalled?(): Promise<boolean>;
  /** May also fail with a `code` that means the same as a `resultStatus`. */
  pay?(orderString: string): Promise<AlipayResult>;
}

export interface AlipayResult {
  resultStatus: string;
  memo: string;
  result: string;
}
