import './src/core/settings.js';

/** @type {import('expo/config').ExpoConfig} */
export default {
  name: '禾翼云途',
  slug: 'heyi',
  scheme: 'derezir',
  version: '1.0.0',
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-router', { root: './src/routes', asyncRoutes: { web: 'production', default: false } }],
  ],
};
