import type { AlipayKit, WechatPayKit } from './types';

export type { AlipayKit, AlipayResult, WechatPayKit, WechatPayRequest } from './types';

/** Undefined when the build has no payment service. */
export const wechatPayKit: WechatPayKit | undefined = undefined;
export const alipayKit: AlipayKit | undefined = undefined;
