/*
 * Listens to the push kit and passes on what it reports. A registration hands its token to the
 * aliases, a tapped notification is counted and its link opened, and other messages mark the order
 * lists as changed. A timer warns when no token arrives.
 */
import { noteChange } from '@/core/changes';
import { type PushEvents, UmengPush } from '@/platform/push-sdk';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { openPushDeepLink } from './notification-link';
import { promptOpenNotificationSettings } from './notification-permission';
import { getUmengDeviceToken, normalizeAlias, setDeviceToken } from './push-aliases';

const TOKEN_WAIT_MS = 15_000;

let listenersBound = false;
let tokenWarningTimer: ReturnType<typeof setTimeout> | undefined;

export function bindListeners() {
  // A start that is tried again comes through here too, and second listeners would handle each
  // event twice.
  if (listenersBound) return;
  listenersBound = true;
  UmengPush.addListener('register', onRegister);
  UmengPush.addListener('registerFailure', ({ errorCode, errorDesc }) => {
    clearRegisterTimeout();
    console.warn('[UmengPush] register 失败（无 deviceToken）:', { errorCode, errorDesc });
  });
  UmengPush.addListener('message', noteChangedOrders);
  UmengPush.addListener('remoteNotification', ({ clicked, custom }) => {
    if (!clicked) return noteChangedOrders();
    // The first value that isn't empty names the category, so { type: 'news', url: … } counts as
    // 'news'.
    const category = custom?.category || custom?.type || custom?.route || 'message';
    trackEventData(AnalyticsEvent.NotificationClick, { category: String(category) });
    openPushDeepLink(custom);
  });
}

/** Mostly somebody else has done something with an order. */
function noteChangedOrders() {
  noteChange('orders');
  noteChange('mall-orders');
}

export function scheduleRegisterTimeout() {
  clearRegisterTimeout();
  tokenWarningTimer = setTimeout(() => {
    // The token may have come before this timer was set, when there was nothing to clear yet.
    if (getUmengDeviceToken()) return;
    console.warn(
      '[UmengPush] 15 秒内未收到 deviceToken：它只在原生注册成功后随 register 事件到达，' +
        'appKey 或 message secret 有误时请查看原生日志；收到之前不会绑定别名',
    );
  }, TOKEN_WAIT_MS);
}

function clearRegisterTimeout() {
  clearTimeout(tokenWarningTimer);
}

function onRegister({ deviceToken, error, custom }: PushEvents['register']) {
  clearRegisterTimeout();
  const token = normalizeAlias(deviceToken);
  // A blank token becomes null and replaces an earlier one, so aliases wait again.
  setDeviceToken(token || null);
  if (!token) {
    const reason = normalizeAlias(error);
    console.warn('[UmengPush] register 未返回 deviceToken:', reason || { deviceToken, error });
    if (/permission|not granted|denied/i.test(reason)) promptOpenNotificationSettings();
  }
  openPushDeepLink(custom);
}
