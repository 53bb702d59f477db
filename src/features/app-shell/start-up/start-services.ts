import { initIMAutoLogin } from '@/chat-kit/im-login';
import {
  getCurrentUserInfo,
  isRoleLoggedIn,
  resolvePushIdentityFromUserInfo,
} from '@/core/session';
import { getCurrentRole } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { initUmengAnalytics } from '@/services/analytics';
import { bindPushAliases, initUmengPush } from '@/services/push';

let started = false;

/** Starts, once, what may only run with privacy consent. Nothing waits for any of it. */
export function startServices() {
  if (started) return;
  started = true;

  enterChat();
  // Another window may have logged somebody else in meanwhile.
  onForeground(enterChat);
  initUmengAnalytics().then(initUmengPush);

  if (!isRoleLoggedIn(getCurrentRole())) return;
  const identity = resolvePushIdentityFromUserInfo(getCurrentUserInfo());
  if (identity) bindPushAliases(identity);
}

function enterChat() {
  initIMAutoLogin().catch((error) => console.warn('IM auto login failed:', error));
}
