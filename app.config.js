import { APP_SCHEME, settings } from './src/core/settings.js';

const APP_DARK = '#121216';

/** @type {import('expo/config').ExpoConfig} */
export default {
  name: '禾翼云途',
  slug: 'heyi-yuntu',
  scheme: APP_SCHEME,
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/images/app/icon.png',
  backgroundColor: APP_DARK,
  ios: { bundleIdentifier: settings.appPackage },
  android: {
    package: settings.appPackage,
    permissions: ['POST_NOTIFICATIONS'],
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
    ['expo-router', { root: './src/routes', sitemap: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/app/splash-logo.png', backgroundColor: APP_DARK },
    ],
  ],
};
