import type { NotificationRationale, PermissionAnswer } from './notification-question';

/** Whether the user must be asked before notifications show: the rule of Android alone. */
export async function needsNotificationPermission(): Promise<boolean> {
  return false;
}

export async function requestNotificationPermission(
  _rationale: NotificationRationale,
): Promise<PermissionAnswer> {
  return 'granted';
}
