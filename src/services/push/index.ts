export {
  bindPushAlias,
  bindPushAliases,
  getUmengDeviceToken,
  type PushIdentity,
  unbindPushAlias,
  unbindPushAliases,
} from './push-aliases';
export {
  hasUmengPushConfig,
  UMENG_ALIAS_TYPE,
  UMENG_ALIAS_TYPE_PHONE,
  UMENG_ALIAS_TYPE_USER_ID,
  UMENG_RESOURCE_PACKAGE_NAME,
  umengPushConfig,
} from './push-config';
export { initUmengPush } from './push-start';
