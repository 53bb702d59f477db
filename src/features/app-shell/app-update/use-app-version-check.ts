import { useEffect, useState } from 'react';
import { APP_VERSION } from '@/core/app-info';
import { getErrorMessage } from '@/core/http';
import { isPrivacyConsented } from '@/core/storage';
import { toast } from '@/core/toast';
import { openInAppBrowser } from '@/platform/in-app-browser';
import { fetchAppVersionCheck } from '@/services/api/app-version';
import { type AppVersionUpdateInfo, resolveAppVersionUpdate } from './app-version-update';

const CHECK_DELAY_MS = 400;

interface UpdateState {
  /** Unknown until the app's start has looked for the consent. */
  isCheckDue?: boolean;
  info?: AppVersionUpdateInfo;
}

/** In memory, since the browser's back button can make the root view anew. */
export const updateState: UpdateState = {};

/** Asks once per run of the app whether there is a newer version, if consent was given before it. */
export function useAppVersionCheck() {
  const [updateInfo, setUpdateInfo] = useState(updateState.info);

  function change(info?: AppVersionUpdateInfo) {
    updateState.info = info;
    setUpdateInfo(info);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once per root view.
  useEffect(() => {
    updateState.isCheckDue ??= isPrivacyConsented();
    if (!updateState.isCheckDue) return;
    let gone = false;

    async function check() {
      try {
        const answer = await fetchAppVersionCheck({ version: APP_VERSION, platform: 'android' });
        if (!gone) change(resolveAppVersionUpdate(APP_VERSION, answer));
      } catch (error) {
        console.warn('[AppVersion] 版本检查失败:', error);
      }
      if (!gone) updateState.isCheckDue = false;
    }

    const timer = setTimeout(check, CHECK_DELAY_MS);
    return () => {
      gone = true;
      clearTimeout(timer);
    };
  }, []);

  function dismissUpdate() {
    if (!updateInfo?.forceUpdate) change(undefined);
  }

  async function confirmUpdate() {
    if (!updateInfo?.updateUrl.trim()) {
      toast.info('更新地址无效');
      return;
    }
    try {
      await openAppUpdateUrl(updateInfo.updateUrl);
    } catch (error) {
      console.warn('[AppVersion] 打开更新地址失败:', error);
      toast.info(getErrorMessage(error, '无法打开更新页面'));
    }
  }

  return { updateInfo, dismissUpdate, confirmUpdate };
}

export async function openAppUpdateUrl(url: string): Promise<void> {
  const address = url.trim();
  if (!address) throw new Error('更新地址为空');
  await openInAppBrowser(address);
}
