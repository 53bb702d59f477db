import { defineConfig } from '@playwright/test';
import { loadLocalSettings } from './scripts/lib/build.js';
import { findBrowser } from './scripts/lib/install.js';

// The journeys start the local services, which share modules with the app.
loadLocalSettings();

export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  use: {
    viewport: { width: 375, height: 812 },
    locale: 'zh-CN',
    screenshot: 'only-on-failure',
  },
  projects: [
    { name: 'chromium', use: { launchOptions: { executablePath: findBrowser('chromium') } } },
    {
      name: 'firefox',
      grep: /@firefox/,
      use: {
        browserName: 'firefox',
        // As it comes. From 1.65 on Playwright asks it for what only later versions of Firefox know.
        channel: 'moz-firefox',
        launchOptions: { executablePath: findBrowser('firefox-esr') },
      },
    },
  ],
});
