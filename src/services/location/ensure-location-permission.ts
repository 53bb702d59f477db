import { hasLocationPermission, requestLocationPermission } from '@/platform/location';
import { explainBeforePermission } from '@/services/explain-before-permission';

const RATIONALE = {
  title: '位置权限',
  message: '需要获取您的位置信息以定位当前城市',
  buttonPositive: '同意',
  buttonNegative: '拒绝',
} as const;

let question: Promise<boolean> | undefined;

/**
 * Tells whether the app may read the location, after asking where it must. Several parts of the
 * app can want it at once: the person is asked once, and all get the answer.
 */
export function ensureLocationPermission(): Promise<boolean> {
  question ??= askIfNeeded()
    .catch(() => false)
    .finally(() => {
      question = undefined;
    });
  return question;
}

async function askIfNeeded(): Promise<boolean> {
  if (await hasLocationPermission()) return true;
  if (!(await explainBeforePermission('location'))) return false;
  return requestLocationPermission(RATIONALE);
}
