import { settings } from '@/core/settings';

export const umengPushConfig = {
  androidAppKey: settings.umengAndroidAppKey,
  androidMessageSecret: settings.umengMessageSecret,
  iosAppKey: settings.umengIosAppKey,
  channel: 'official',
};

export const UMENG_RESOURCE_PACKAGE_NAME = settings.appPackage;

/** The alias is the user id. */
export const UMENG_ALIAS_TYPE_USER_ID = 'hyyt';
/** The alias is the login phone. */
export const UMENG_ALIAS_TYPE_PHONE = 'hyyt_phone';
export const UMENG_ALIAS_TYPE = UMENG_ALIAS_TYPE_USER_ID;

export function hasUmengPushConfig(): boolean {
  return umengPushConfig.androidAppKey !== '';
}
