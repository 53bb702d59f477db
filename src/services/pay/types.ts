import type { WechatPayRequest } from '@/platform/payment-kits';

export type PayChannel = 'wechat' | 'alipay';

export interface WechatPayParams extends WechatPayRequest {
  appId: string;
}

export interface AlipayPayParams {
  /** The signed order string. */
  orderInfo: string;
}

export type SdkParams = WechatPayParams | AlipayPayParams;

export interface PayRequest {
  channel: PayChannel;
  orderId: string;
  /** Ready parameters for the payment kit; without them the backend is asked. */
  sdkParams?: SdkParams;
  payOrderId?: string;
  /** Whatever else the backend needs to create the payment. */
  [field: string]: unknown;
}

/** How a payment app took the request. Whether the money came, only the server's notice tells. */
export interface PayResult {
  channel: PayChannel;
  /** "fail" comes from WeChat only, when it refuses the request; `settlePayment` minds it. */
  status: 'success' | 'processing' | 'unknown' | 'fail';
  orderId: string;
  payOrderId?: string;
  raw: unknown;
  message: string;
}
