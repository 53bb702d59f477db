import { settings } from '@/core/settings';

export const WECHAT_APP_ID = settings.wechatAppId;
/** WeChat knows it together with the app id; the registration does without it. */
export const WECHAT_UNIVERSAL_LINK = settings.wechatUniversalLink;
export const ALIPAY_APP_ID = settings.alipayAppId;
export const USE_MOCK_PREPAY = settings.useMockPrepay;

/** One stage bill of a drone order. */
export const PAY_CENTER_BIZ_TYPE_DRONE_ORDER = 1;
/** A mall order or a course order of a flight school. */
export const PAY_CENTER_BIZ_TYPE_MALL_ORDER = 2;
