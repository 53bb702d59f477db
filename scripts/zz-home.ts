/*
 * Takes a series of pictures of the user's mall page in a sandbox: at three window sizes, scrolled
 * down, and along the steps of the form that reports a missing brand or model. All steps share one
 * page, so each picture depends on what the steps before it left there. A button or field that
 * can't be found ends the run, after the browser and the sandbox have been closed.
 */
import { chromium } from '@playwright/test';
import { startAt } from '../e2e/steps';
import { startSandbox } from '../sandbox/server';
import { findBrowser } from './lib/install.js';

const sandbox = await startSandbox({ ports: 'free' });
const browser = await chromium.launch({ executablePath: findBrowser('chromium') });
const out = '/tmp/home-zz/';
try {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    locale: 'zh-CN',
  });
  page.on('console', (m) => m.type() === 'error' && console.log('ERR', m.text()));
  await startAt(page, sandbox, '/user/mall', 'user');
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${out}m-375.png` });
  for (const [w, h] of [
    [320, 568],
    [430, 932],
  ]) {
    await page.setViewportSize({ width: w, height: h });
    await page.waitForTimeout(500);
    await page.screenshot({ path: `${out}m-${w}.png` });
  }
  // The loop leaves the page at 430 by 932, so the first size has to be set again.
  await page.setViewportSize({ width: 375, height: 812 });
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page's
  // content first.
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, 5000);
  await page.waitForTimeout(700);
  await page.screenshot({ path: `${out}m-end.png` });
  await page.getByRole('button', { name: '反馈缺少的品牌或机型' }).click();
  await page.waitForTimeout(700);
  await page.screenshot({ path: `${out}f-0.png` });
  await page.getByRole('radio', { name: '没有找到品牌' }).click();
  await page.waitForTimeout(400);
  await page.screenshot({ path: `${out}f-1.png` });
  await page.getByRole('radio', { name: '没有找到机型' }).click();
  await page.getByRole('textbox', { name: '品牌名称' }).fill('大禾');
  await page.getByRole('textbox', { name: '机型名称' }).fill('T50');
  await page.waitForTimeout(400);
  await page.screenshot({ path: `${out}f-2.png` });
  await page.getByRole('button', { name: '提交反馈' }).click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: `${out}f-3.png` });
} finally {
  await browser.close();
  await sandbox.close();
}
