import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { initUmengAnalytics } from '@/services/analytics';
import { initIMAutoLogin } from '@/services/im-login';
import { initUmengPush } from '@/services/push';
import { bindPushFor, getCurrentUserInfo } from '@/session';
import { LocationReporter } from './location-reporter';

let started = false;

/** Starts, once, what may only run with privacy consent. Nothing waits for any of it. */
export function startServices() {
  if (started) return;
  started = true;

  enterChat();
  // Another window may have logged somebody else in meanwhile.
  onForeground(enterChat);
  initUmengAnalytics().then(initUmengPush);

  if (isRoleLoggedIn(getCurrentRole())) bindPushFor(getCurrentUserInfo());
  LocationReporter.start();
}

function enterChat() {
  initIMAutoLogin().catch((error) => console.warn('IM auto login failed:', error));
}
