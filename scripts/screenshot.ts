// npm run screenshot -- /user/mall mall.png [user|pilot] [WIDTHxHEIGHT]
import { chromium } from '@playwright/test';
import { startAt } from '../e2e/steps';
import { startSandbox } from '../sandbox/server';
import { findBrowser } from './lib/install.js';

/**
 * All arguments are optional: with none given, the path `/` is taken as a user at 375 by 812.
 */
const [path = '/', file = 'screenshot.png', role = 'user', size = '375x812'] =
  process.argv.slice(2);
/**
 * `430x932` gives 430 and 932, and the scale factor of 2 below makes that a picture of 860 by 1864
 * pixels.
 */
const [width, height] = size.split('x').map(Number);

const sandbox = await startSandbox({ ports: 'free' });
const browser = await chromium.launch({ executablePath: findBrowser('chromium') });
try {
  const page = await browser.newPage({
    viewport: { width, height },
    deviceScaleFactor: 2,
    locale: 'zh-CN',
  });
  await startAt(page, sandbox, path, role === 'pilot' ? 'pilot' : 'user');
  await page.waitForTimeout(1000);
  await page.screenshot({ path: file });
  console.log(`Saved ${file}`);
} finally {
  await browser.close();
  await sandbox.close();
}
