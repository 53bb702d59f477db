// The only place that reads build settings. Expo's configuration imports it before every build, so a
// missing setting stops the build by name. Node runs this file as it is, hence plain JavaScript, and
// the bundler replaces the text `process.env.NAME`, hence every name is written out.

/**
 * @param {string} name
 * @param {string | undefined} value
 */
function required(name, value) {
  if (!value) throw new Error(`Missing build setting ${name}`);
  return value;
}

/**
 * Whether requests may go there: plain http is for services on this machine only.
 * @param {string} url
 */
export const isSafeAddress = (url) =>
  /^(https:\/\/|http:\/\/(127\.0\.0\.1|localhost)(:\d+)?(\/|$))/.test(url);

/**
 * A base address without a slash at its end.
 * @param {string} name
 * @param {string | undefined} value
 */
function baseUrl(name, value) {
  const url = required(name, value);
  if (!isSafeAddress(url)) {
    throw new Error(`Build setting ${name} must be an https address`);
  }
  return url.replace(/\/+$/, '');
}

/**
 * @param {string} name
 * @param {string | undefined} value
 */
function sixteenCharacters(name, value) {
  const text = required(name, value);
  if (text.length !== 16) throw new Error(`Build setting ${name} must have 16 characters`);
  return text;
}

/** Scheme of the app's own links. */
export const APP_SCHEME = 'derezir';

const productDomain = required(
  'EXPO_PUBLIC_PRODUCT_DOMAIN',
  process.env.EXPO_PUBLIC_PRODUCT_DOMAIN,
);
const shareH5Url = baseUrl(
  'EXPO_PUBLIC_SHARE_H5_BASE_URL',
  process.env.EXPO_PUBLIC_SHARE_H5_BASE_URL,
);
if (!shareH5Url.endsWith(productDomain)) {
  throw new Error('The shared links must lie in the product domain, or nobody can open them');
}

export const settings = {
  apiUrl: baseUrl('EXPO_PUBLIC_API_URL', process.env.EXPO_PUBLIC_API_URL),
  h5Url: baseUrl('EXPO_PUBLIC_H5_URL', process.env.EXPO_PUBLIC_H5_URL),
  imageUrl: baseUrl('EXPO_PUBLIC_IMAGE_URL', process.env.EXPO_PUBLIC_IMAGE_URL),
  /** The product's web site, with its legal pages. */
  siteUrl: baseUrl('EXPO_PUBLIC_SITE_URL', process.env.EXPO_PUBLIC_SITE_URL),
  /** The push vendor's web site, with its privacy policy. */
  pushVendorUrl: baseUrl('EXPO_PUBLIC_PUSH_VENDOR_URL', process.env.EXPO_PUBLIC_PUSH_VENDOR_URL),
  /** Registrable domain of the product's web site; copied links are recognised by it. */
  productDomain,
  /** The links that the app shares begin with this address, and copied ones are told by its host. */
  shareH5Url,
  shareHost: shareH5Url.replace(/^.*:\/\//, ''),
  imServiceUrl: baseUrl('EXPO_PUBLIC_IM_SERVICE_URL', process.env.EXPO_PUBLIC_IM_SERVICE_URL),
  /** The chat service's pictures: the faces of those who have none. */
  imImagesUrl: baseUrl('EXPO_PUBLIC_IM_IMAGES_URL', process.env.EXPO_PUBLIC_IM_IMAGES_URL),
  pushServiceUrl: baseUrl('EXPO_PUBLIC_PUSH_SERVICE_URL', process.env.EXPO_PUBLIC_PUSH_SERVICE_URL),
  analyticsServiceUrl: baseUrl(
    'EXPO_PUBLIC_ANALYTICS_SERVICE_URL',
    process.env.EXPO_PUBLIC_ANALYTICS_SERVICE_URL,
  ),
  /** The video service: its signed calls, and where the app asks for the address of a video. */
  vodServiceUrl: baseUrl('EXPO_PUBLIC_VOD_SERVICE_URL', process.env.EXPO_PUBLIC_VOD_SERVICE_URL),
  /** Pages of the map vendor; directions open there when no map app does. */
  mapSiteUrl: baseUrl('EXPO_PUBLIC_MAP_SITE_URL', process.env.EXPO_PUBLIC_MAP_SITE_URL),
  /** A whole number, higher with every release: the stores take none twice. */
  buildNumber: required('EXPO_PUBLIC_BUILD_NUMBER', process.env.EXPO_PUBLIC_BUILD_NUMBER),
  appPackage: required('EXPO_PUBLIC_APP_PACKAGE', process.env.EXPO_PUBLIC_APP_PACKAGE),
  /** Key of the encrypted store, 16 characters for AES-128. */
  storeKey: sixteenCharacters('EXPO_PUBLIC_STORE_KEY', process.env.EXPO_PUBLIC_STORE_KEY),
  smsLogSalt: sixteenCharacters('EXPO_PUBLIC_SMS_LOG_SALT', process.env.EXPO_PUBLIC_SMS_LOG_SALT),
  /** What the page about the app names: where to write to, and whose the app is. */
  contactEmail: required('EXPO_PUBLIC_CONTACT_EMAIL', process.env.EXPO_PUBLIC_CONTACT_EMAIL),
  rightsNotice: required('EXPO_PUBLIC_RIGHTS_NOTICE', process.env.EXPO_PUBLIC_RIGHTS_NOTICE),
  /** Chat account of the marketplace's customer service. */
  serviceImUserId: required(
    'EXPO_PUBLIC_SERVICE_IM_USER_ID',
    process.env.EXPO_PUBLIC_SERVICE_IM_USER_ID,
  ),
  /** The payment kits are part of the build only with this. */
  payServiceUrl:
    process.env.EXPO_PUBLIC_PAY_SERVICE_URL &&
    baseUrl('EXPO_PUBLIC_PAY_SERVICE_URL', process.env.EXPO_PUBLIC_PAY_SERVICE_URL),
  /** Each payment app knows this app by an id of its own. */
  wechatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
  wechatUniversalLink: process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK ?? '',
  alipayAppId: process.env.EXPO_PUBLIC_ALIPAY_APP_ID ?? '',
  /** "true" makes payments take ready parameters only, without asking the backend for them. */
  useMockPrepay: process.env.EXPO_PUBLIC_USE_MOCK_PREPAY === 'true',
  /** The app's number in the iOS store, the store's host and the one it had before. */
  iosStoreId: process.env.EXPO_PUBLIC_IOS_STORE_ID ?? '',
  iosStoreHost: process.env.EXPO_PUBLIC_IOS_STORE_HOST ?? '',
  iosStoreFormerHost: process.env.EXPO_PUBLIC_IOS_STORE_FORMER_HOST ?? '',
  /** Over-the-air updates stay off while this is empty. */
  updatesUrl: process.env.EXPO_PUBLIC_UPDATES_URL ?? '',
  /** Analytics and push stay off while these are empty. */
  umengAndroidAppKey: process.env.EXPO_PUBLIC_UMENG_ANDROID_APP_KEY ?? '',
  umengIosAppKey: process.env.EXPO_PUBLIC_UMENG_IOS_APP_KEY ?? '',
  umengMessageSecret: process.env.EXPO_PUBLIC_UMENG_MESSAGE_SECRET ?? '',
};
