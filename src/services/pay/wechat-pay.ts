/*
 * Opens WeChat's payment screen through the native kit, after registering the app id with it, and
 * reports what is known at that moment. Whatever is missing beforehand (the kit, the app id, the
 * registration, the WeChat client) is thrown as a PayError, while a refused pay call comes back as
 * a result with status 'fail'.
 */
import { type WechatPayKit, wechatPayKit } from '@/platform/payment-kits';
import { PayError } from './pay-error';
import { WECHAT_APP_ID } from './pay-settings';
import type { PayResult, WechatPayParams } from './types';

let registered = false;

export function isWechatPaySdkAvailable(): boolean {
  return wechatPayKit !== undefined;
}

export async function initWechatPaySdk(): Promise<true> {
  const kit = requireKit();
  if (registered) return true;
  if (!WECHAT_APP_ID) {
    throw new PayError(
      'SDK_NOT_INITIALIZED',
      '缺少微信 AppID，请配置 EXPO_PUBLIC_WECHAT_APP_ID 后重新构建',
    );
  }
  if (!(await kit.registerApp(WECHAT_APP_ID))) {
    throw new PayError('SDK_NOT_INITIALIZED', '微信 SDK 注册失败');
  }
  // Set only once the kit has accepted the id, so a failed registration is tried again by the next
  // payment.
  registered = true;
  return true;
}

export async function invokeWechatPay(
  params: WechatPayParams,
  orderId: string,
  payOrderId?: string,
): Promise<PayResult> {
  await initWechatPaySdk();
  const kit = requireKit();
  if (!(await kit.isWXAppInstalled())) throw new PayError('PAY_FAILED', '未安装微信客户端');
  // Without the app id, which the kit has from its registration.
  const sent = await kit.pay({
    partnerId: params.partnerId,
    prepayId: params.prepayId,
    package: params.package,
    nonceStr: params.nonceStr,
    timeStamp: params.timeStamp,
    sign: params.sign,
  });
  // A true answer only means that the request went out, hence 'unknown' and not a success.
  return {
    channel: 'wechat',
    status: sent ? 'unknown' : 'fail',
    orderId,
    payOrderId,
    raw: { sent },
    message: sent ? '已唤起微信，请以服务端支付通知为准' : '唤起微信支付失败',
  };
}

function requireKit(): WechatPayKit {
  if (wechatPayKit) return wechatPayKit;
  throw new PayError(
    'SDK_NOT_INSTALLED',
    '安装包缺少微信支付模块，请配置 EXPO_PUBLIC_PAY_SERVICE_URL 后重新构建',
  );
}
