import type { AppVersionUpdateInfo } from './app-version-update';

interface UpdateState {
  /** Unknown until the app's start has looked for the consent. */
  isCheckDue?: boolean;
  info?: AppVersionUpdateInfo;
}

/** In memory, since the browser's back button can make the root view anew. */
export const updateState: UpdateState = {};
