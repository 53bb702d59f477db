import { type AppRole, getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { initUmengAnalytics } from '@/services/analytics';
import { getIMLoginUserId } from '@/services/im-login';
import { initUmengPush } from '@/services/push';
import { bindPushFor, getCurrentImInfo, getCurrentUserInfo } from '@/session';
import { enterChat } from './enter-chat';
import { LocationReporter } from './location-reporter';
import { renewToken } from './token-refresher';

let started = false;

/** Starts, once, what may only run with privacy consent. Nothing waits for any of it. */
export function startServices() {
  if (started) return;
  started = true;

  enterChat();
  // The credentials may have run out since.
  onForeground(enterChat);
  initUmengAnalytics().then(initUmengPush);

  if (isRoleLoggedIn(getCurrentRole())) bindPushFor(getCurrentUserInfo());
  LocationReporter.start();
}

let servedRole: AppRole | undefined;

/** For a role whose screens have come to the front. A chat that is its account's already stays. */
export function serveCurrentRole() {
  if (!started) return;
  const role = getCurrentRole();
  // Not at every page that opens: a session without an expiry would ask for a new token each time.
  if (role !== servedRole) renewToken();
  servedRole = role;
  if (getIMLoginUserId() !== getCurrentImInfo()?.userId) enterChat();
}
