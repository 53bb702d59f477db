/*
 * Starts the push kit, provided that the person has consented and an app key is configured. The
 * permission is asked for first, then the listeners are bound, then the kit is initialised and
 * started. Two flags keep a second start from running beside or after a successful one.
 */
import { isPrivacyConsented } from '@/core/storage';
import { UmengPush } from '@/platform/push-sdk';
import { umengInitLock } from '@/services/analytics/start-lock';
import { requestAndroidNotificationPermission } from './notification-permission';
import { hasUmengPushConfig, UMENG_RESOURCE_PACKAGE_NAME, umengPushConfig } from './push-config';
import { bindListeners, scheduleRegisterTimeout } from './push-events';

const PUSH_OPTIONS = {
  appKey: umengPushConfig.androidAppKey,
  channel: umengPushConfig.channel,
  debug: false,
  autoAlert: false,
  badgeClear: true,
  notificationOnForeground: true,
  resourcePackageName: UMENG_RESOURCE_PACKAGE_NAME,
  huaweiEnabled: true,
  honorEnabled: true,
  xiaomiEnabled: true,
  oppoEnabled: true,
  vivoEnabled: true,
  meizuEnabled: false,
  packageListenerEnabled: false,
  smartEnabled: false,
  optionalLocationCollectionEnabled: false,
} as const;

let initialised = false;
/**
 * Covers the time in which a start is still waiting, when initialised is not yet true.
 */
let starting = false;

/** Registers this device for notifications once, after consent. It never fails; a later call tries again. */
export async function initUmengPush(): Promise<void> {
  if (initialised || starting) return;
  if (!isPrivacyConsented()) {
    console.warn('[UmengPush] 初始化已阻止：用户尚未同意隐私政策');
    return;
  }
  if (!hasUmengPushConfig()) {
    console.warn('[UmengPush] 初始化已跳过：缺少 EXPO_PUBLIC_UMENG_ANDROID_APP_KEY');
    return;
  }
  starting = true;
  try {
    // A refusal only leads to a warning, as the device can get its token without the permission.
    if (!(await requestAndroidNotificationPermission())) {
      console.warn('[UmengPush] 系统通知权限未开启，继续注册推送 token，但通知不会展示');
    }
    // Bound before the kit starts, so that an early registration event finds its listener.
    bindListeners();
    await umengInitLock.acquire(async () => {
      await UmengPush.init(PUSH_OPTIONS);
      await UmengPush.start();
    });
    initialised = true;
    scheduleRegisterTimeout();
  } catch (error) {
    console.warn('[UmengPush] 初始化失败:', error);
  } finally {
    starting = false;
  }
}
