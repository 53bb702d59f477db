/*
 * Asks for the notification permission in steps: is it needed, does the person accept the
 * explanation, what does the system's dialog answer. An error on the way counts as false instead
 * of reaching the caller.
 */
import { showAlert } from '@/platform/alert';
import {
  needsNotificationPermission,
  requestNotificationPermission,
} from '@/platform/notification-permission';
import { openAppSettings } from '@/platform/opener';
import { explainBeforePermission } from '@/services/explain-before-permission';

let settingsPromptShown = false;

/** Tells whether the system will show notifications, after asking for what is missing. */
export async function requestAndroidNotificationPermission(): Promise<boolean> {
  try {
    if (!(await needsNotificationPermission())) return true;
    if (!(await explainBeforePermission('notification'))) return false;
    const answer = await requestNotificationPermission({
      title: '开启消息通知',
      message: '用于接收订单状态、账单和服务消息。您可以随时在系统设置中关闭。',
      buttonPositive: '继续',
      buttonNegative: '暂不',
    });
    // Only this answer leads to the settings, since the system won't show its dialog again after
    // it. A plain refusal just gives false.
    if (answer === 'never_ask_again') promptOpenNotificationSettings();
    return answer === 'granted';
  } catch (error) {
    console.warn('[UmengPush] 请求系统通知权限失败:', error);
    return false;
  }
}

/** Offers the way to the system settings, once in a run of the app. */
export function promptOpenNotificationSettings() {
  if (settingsPromptShown) return;
  // Set before the alert appears, so a second call while it is still open shows no other.
  settingsPromptShown = true;
  showAlert(
    '通知权限未开启',
    '开启通知后，您可以及时收到订单状态、账单和服务消息。可前往系统设置手动开启。',
    [
      { text: '稍后', style: 'cancel' },
      { text: '去设置', onPress: openSettings },
    ],
  );
}

async function openSettings() {
  try {
    await openAppSettings();
  } catch (error) {
    console.warn('[UmengPush] 打开通知设置失败:', error);
  }
}
