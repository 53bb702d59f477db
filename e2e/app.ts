import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { PIECES } from '../scripts/lib/build.js';

export { expect };

/** Every journey has local services of its own, and fails on an error in the browser's console. */
export const test = base.extend<{
  accessTokenSeconds: number;
  appFolder: string;
  expectedErrors: RegExp;
  sandbox: Sandbox;
  /** Somebody else's browser. */
  otherPage: Page;
}>({
  accessTokenSeconds: [600, { option: true }],
  appFolder: ['dist', { option: true }],
  // The browser itself logs each refused request, and expired sessions are refused.
  expectedErrors: [/status of 401/, { option: true }],
  sandbox: async ({ accessTokenSeconds, appFolder }, use) => {
    const sandbox = await startSandbox({ ports: 'free', accessTokenSeconds, appFolder });
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.urls.app),
  page: async ({ page, expectedErrors }, use) => {
    const errors = recordErrors(page, expectedErrors);
    await use(page);
    expect(errors).toEqual([]);
  },
  otherPage: async ({ browser, expectedErrors }, use) => {
    const page = await browser.newPage();
    const errors = recordErrors(page, expectedErrors);
    await use(page);
    expect(errors).toEqual([]);
    await page.close();
  },
});

function recordErrors(page: Page, expected: RegExp): string[] {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() === 'error' && !expected.test(text)) errors.push(text);
  });
  return errors;
}

/** For `test.use`: the person is in 合肥市, and the app may know it. */
export const IN_HEFEI = {
  permissions: ['geolocation'],
  geolocation: { longitude: 117.22, latitude: 31.82 },
};

/** Journeys on the pages of `e2e/pieces`, which try the shared pieces without a login. */
export const piecesTest = test.extend({ appFolder: PIECES.output });
