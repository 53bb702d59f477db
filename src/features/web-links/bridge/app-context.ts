import { APP_VERSION } from '@/core/app-info';
import type { AppRole } from '@/core/storage';

/** What the app's own pages know of the app. */
export interface WebViewAppContext {
  role: AppRole;
  accessToken: string | null;
  platform: 'android';
  appVersion: string;
}

export function createAppContext(role: AppRole, accessToken: string | null): WebViewAppContext {
  // Pages know the app by this name on every phone.
  return { role, accessToken, platform: 'android', appVersion: APP_VERSION };
}
