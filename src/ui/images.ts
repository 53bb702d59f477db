/*
 * Gathers the bundled pictures into named groups that components can read by key. Each `require`
 * has a literal path because the bundler resolves it at build time, so a path can't be put
 * together from variables. The groups are plain objects filled when the module loads, and
 * `appIcon` is shared between two of them.
 */
import type { ImageSource } from 'expo-image';

/** What `require` gives for a picture: a number on phones, an address with its size in the browser. */
type Picture = number | ImageSource;

/**
 * Returns the very object it is given; its work is done by the type checker. `Key` is inferred
 * from the names in the literal, so reading a name that isn't there fails to compile, while each
 * value is seen as a `Picture`.
 */
const group = <Key extends string>(pictures: Record<Key, Picture>) => pictures;

/**
 * Has to stand above the groups that use it, since they read the constant while the module loads.
 */
export const appIcon: Picture = require('../../assets/images/app/logo.svg');
export const splashImage: Picture = require('../../assets/images/app/splash.svg');

export const loginImages = group({
  decorGlow: require('../../assets/images/login/decor-glow.svg'),
  decorWave: require('../../assets/images/login/decor-wave.svg'),
  logo: appIcon,
  roleUser: require('../../assets/images/login/role-user.svg'),
  rolePilot: require('../../assets/images/login/role-pilot.svg'),
  decorGlowSms: require('../../assets/images/login/decor-glow-sms.svg'),
  decorWaveSms: require('../../assets/images/login/decor-wave-sms.svg'),
  fieldBg: require('../../assets/images/login/field-bg.svg'),
  btnLogin: require('../../assets/images/login/btn-login.svg'),
  icCheckboxOff: require('../../assets/images/login/ic-checkbox-off.svg'),
  icCheckboxOn: require('../../assets/images/login/ic-checkbox-on.svg'),
});

/**
 * `whiteLogo` is the same value as `loginImages.logo`, so another file for `appIcon` changes both.
 */
export const profileImages = group({
  icChatOutline: require('../../assets/images/profile/ic-chat-outline.svg'),
  whiteLogo: appIcon,
});

export const orderImages = group({
  headerBg: require('../../assets/images/order/header-bg.svg'),
  serviceThumb: require('../../assets/images/order/service-thumb.svg'),
  icCamera: require('../../assets/images/order/ic-camera.svg'),
});

/**
 * Each tab has an active and an inactive picture; the centre button has just one.
 */
export const tabBarImages = group({
  tabAddCenter: require('../../assets/images/tab-bar/add-center.svg'),
  tabHomeActive: require('../../assets/images/tab-bar/home-active.svg'),
  tabHomeInactive: require('../../assets/images/tab-bar/home-inactive.svg'),
  tabCircleActive: require('../../assets/images/tab-bar/circle-active.svg'),
  tabCircleInactive: require('../../assets/images/tab-bar/circle-inactive.svg'),
  tabMallActive: require('../../assets/images/tab-bar/mall-active.svg'),
  tabMallInactive: require('../../assets/images/tab-bar/mall-inactive.svg'),
  tabMessageActive: require('../../assets/images/tab-bar/message-active.svg'),
  tabMessageInactive: require('../../assets/images/tab-bar/message-inactive.svg'),
  tabProfileActive: require('../../assets/images/tab-bar/profile-active.svg'),
  tabProfileInactive: require('../../assets/images/tab-bar/profile-inactive.svg'),
});

export const emptyImages = group({
  general: require('../../assets/images/empty/general.svg'),
  message: require('../../assets/images/empty/message.svg'),
  notFound: require('../../assets/images/empty/not-found.svg'),
});

/** `white` for dark backgrounds, `dark` for light ones. */
export const spinnerImages = group({
  white: require('../../assets/images/spinner/white.webp'),
  dark: require('../../assets/images/spinner/dark.webp'),
});
