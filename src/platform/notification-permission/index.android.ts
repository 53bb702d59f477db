/*
 * Asks for the notification permission where the Android version requires it, and passes the
 * system's answer on unchanged.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import type { NotificationRationale, PermissionAnswer } from './notification-question';

/** From this API level on, Android shows notifications only with the user's permission. */
const NOTIFICATION_PERMISSION_LEVEL = 33;

export async function needsNotificationPermission(): Promise<boolean> {
  // Level 32 returns here without a check; from 33 on, the permission's present state decides.
  if (Number(Platform.Version) < NOTIFICATION_PERMISSION_LEVEL) return false;
  return !(await PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS));
}

export function requestNotificationPermission(
  rationale: NotificationRationale,
): Promise<PermissionAnswer> {
  return PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS, rationale);
}
