export {
  createPayCenterOrder,
  createPrepay,
  type PayCenterOrder,
  type PrepayResult,
  queryPayStatus,
} from '@/services/api/pay';
export { type AlipayDiagnostic, formatAlipayDiagnosticReport } from './alipay-diagnostic';
export { extractAlipayAppId } from './alipay-order-string';
export { initAlipayPaySdk, invokeAlipayPay, isAlipaySdkAvailable } from './alipay-pay';
export { diagnoseAlipayOrderString } from './diagnose-alipay-order-string';
export { getPayCapability, pay, payWithSdkParams } from './pay';
export {
  type PayCenterAppParams,
  payCenterApp,
  STARTING_PAYMENT_TEXT,
  tellWhileStarting,
} from './pay-center';
export { isPayError, PayError } from './pay-error';
export {
  ALIPAY_APP_ID,
  PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
  PAY_CENTER_BIZ_TYPE_MALL_ORDER,
  USE_MOCK_PREPAY,
  WECHAT_APP_ID,
  WECHAT_UNIVERSAL_LINK,
} from './pay-settings';
export {
  getPaymentHold,
  holdUntilNotice,
  holdWhilePaying,
  type Payable,
  releasePayment,
  tellPaymentHold,
  usePaymentHolds,
} from './payment-holds';
export {
  extractAlipayOrderInfo,
  normalizePayCenterPayload,
  toAlipaySdkParams,
  toWechatSdkParams,
} from './sdk-params';
export { failIfRefused, type PaymentEnd, settlePayment } from './settle-payment';
export type {
  AlipayPayParams,
  PayChannel,
  PayRequest,
  PayResult,
  WechatPayParams,
} from './types';
export { initWechatPaySdk, invokeWechatPay, isWechatPaySdkAvailable } from './wechat-pay';
