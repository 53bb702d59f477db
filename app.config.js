import { APP_SCHEME, settings } from './src/core/settings.js';

const APP_DARK = '#121216';
/** Shown when the system asks. Two libraries set each of these texts, and only one of them wins. */
const PHOTOS_REASON = '用于从相册选择图片和视频，以便上传、发送或识别二维码';
const CAMERA_REASONS = {
  cameraPermission: '用于拍摄照片和视频、扫码，以及实名认证时的人脸识别',
  microphonePermission: '用于拍摄视频时录音，以及实名认证时的人脸识别',
};

/** @type {import('expo/config').ExpoConfig} */
export default {
  name: '禾翼云途',
  slug: 'heyi-yuntu',
  scheme: APP_SCHEME,
  version: '2.4.9',
  orientation: 'portrait',
  icon: './assets/images/app/icon.png',
  backgroundColor: APP_DARK,
  ios: {
    bundleIdentifier: settings.appPackage,
    buildNumber: settings.buildNumber,
    infoPlist: {
      // Else iOS labels what it draws inside the app, such as the in-app browser, in English.
      CFBundleDevelopmentRegion: 'zh-Hans',
      // For web pages, pictures and videos of others: no narrower key lets pictures through, and each
      // of them would switch this one off. `sendRequest` keeps the app's own calls to https.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: true },
      NSLocationWhenInUseUsageDescription: '用于定位当前城市、查找附近飞手和上报作业位置',
      // On the dark picture that stands there until the app draws.
      UIStatusBarStyle: 'UIStatusBarStyleLightContent',
    },
  },
  android: {
    package: settings.appPackage,
    versionCode: Number(settings.buildNumber),
    // It would carry the logins to another phone.
    allowBackup: false,
    permissions: [
      'POST_NOTIFICATIONS',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      // Nobody is asked for it, but without it web pages find no microphone.
      'MODIFY_AUDIO_SETTINGS',
    ],
    // Only development builds draw over other apps, and have the permission anyway.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './assets/images/app/adaptive-icon.png',
      backgroundColor: APP_DARK,
    },
  },
  runtimeVersion: { policy: 'appVersion' },
  // The app itself asks for updates, some seconds after its start.
  updates: {
    enabled: settings.updatesUrl !== '',
    url: settings.updatesUrl || undefined,
    checkAutomatically: 'NEVER',
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/app/favicon.png' },
  plugins: [
    './config/with-android-rules.js',
    ['expo-router', { root: './src/routes', sitemap: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/app/splash-logo.png', backgroundColor: APP_DARK },
    ],
    ['expo-image-picker', { photosPermission: PHOTOS_REASON, ...CAMERA_REASONS }],
    ['expo-camera', CAMERA_REASONS],
    ['expo-video', { supportsPictureInPicture: true }],
    [
      'expo-media-library',
      {
        photosPermission: PHOTOS_REASON,
        savePhotosPermission: '用于把图片保存到相册',
        granularPermissions: ['photo'],
      },
    ],
  ],
};
