import { test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';

export { expect };

/** Every journey has local services of its own, and fails on an error in the browser's console. */
export const test = base.extend<{ accessTokenSeconds: number; sandbox: Sandbox }>({
  accessTokenSeconds: [600, { option: true }],
  sandbox: async ({ accessTokenSeconds }, use) => {
    const sandbox = await startSandbox({ ports: 'free', accessTokenSeconds });
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.urls.app),
  page: async ({ page }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      // The browser itself logs each refused request, and expired sessions are refused.
      const isRefusal = message.text().includes('status of 401');
      if (message.type() === 'error' && !isRefusal) errors.push(message.text());
    });
    await use(page);
    expect(errors).toEqual([]);
  },
});
