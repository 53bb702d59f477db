import { defineConfig } from '@playwright/test';
import { loadLocalSettings } from './scripts/lib/build.js';
import { findChromium } from './scripts/lib/install.js';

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
    launchOptions: { executablePath: findChromium() ?? undefined },
    screenshot: 'only-on-failure',
  },
});
