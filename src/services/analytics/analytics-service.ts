/*
 * Holds the start of the vendor's kit and the reporters that sit on top of it. A start passes the
 * consent check and the key check, then waits its turn in `umengInitLock` and calls the kit. Its
 * success sets `initialised`, which opens the reporters; until then they drop what they are given
 * and queue nothing.
 */
import { settings } from '@/core/settings';
import { isPrivacyConsented } from '@/core/storage';
import { nativeFace } from './native-face';
import { umengInitLock } from './start-lock';

let initialised = false;
/**
 * True while a start waits for the lock or for the kit. It is set before the first await, so an
 * overlapping call returns at once instead of starting twice.
 */
let starting = false;

/** Starts analytics once, after consent. It never fails; a later call tries again. */
export async function initUmengAnalytics(): Promise<void> {
  if (initialised || starting) return;
  if (!isPrivacyConsented()) {
    console.warn('[UmengAnalytics] 初始化已阻止：用户尚未同意隐私政策');
    return;
  }
  if (!settings.umengAndroidAppKey) {
    console.warn('[UmengAnalytics] 初始化已跳过：缺少 EXPO_PUBLIC_UMENG_ANDROID_APP_KEY');
    return;
  }
  starting = true;
  try {
    await umengInitLock.acquire(() => nativeFace.init());
    initialised = true;
    const details = { platform: 'android', channel: nativeFace.CHANNEL };
    console.info('[UmengAnalytics] 初始化成功', details);
  } catch (error) {
    console.warn('[UmengAnalytics] 初始化失败:', error);
  } finally {
    starting = false;
  }
}

/**
 * The methods are handed over detached from `nativeFace`, so they must not rely on `this`.
 */
export const trackSignIn = tracker('signIn', nativeFace.signIn);
export const trackSignOut = tracker('signOut', nativeFace.signOut);
export const trackEnterPage = tracker('enterPage', nativeFace.enterPage);
export const trackLeavePage = tracker('leavePage', nativeFace.leavePage);
export const trackEvent = tracker('sendEvent', nativeFace.sendEvent);
export const trackEventLabel = tracker('sendEventLabel', nativeFace.sendEventLabel);
export const trackEventData = tracker('sendEventData', nativeFace.sendEventData);
export const trackEventCounter = tracker('sendEventCounter', nativeFace.sendEventCounter);
export const trackError = tracker('sendError', nativeFace.sendError);

/** Nobody who reports something waits for it or sees it fail. */
function tracker<Details extends unknown[]>(name: string, send: (...details: Details) => void) {
  return (...details: Details) => {
    if (!initialised) return;
    try {
      send(...details);
    } catch (error) {
      console.warn(`[UmengAnalytics] ${name} failed:`, error);
    }
  };
}
