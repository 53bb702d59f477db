import type { Page } from '@playwright/test';
import { expect } from './app';

/** In the order's table; a closing dialog may still name it too. */
export const billOf = (page: Page, workLog: string) =>
  page.locator('#root').getByText(workLog, { exact: true }).filter({ visible: true }).locator('..');

export const pressInBill = (page: Page, workLog: string, name: string) =>
  billOf(page, workLog).getByRole('button', { name }).click();

/** In the dialog that asks. */
export const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

/** In the form of a bill, which takes the focus a moment after it has opened. */
export async function fillBill(page: Page, yuan: string, workLog: string) {
  const amount = page.getByLabel('金额');
  await expect(amount).toBeFocused();
  await amount.fill(yuan);
  await page.getByLabel('工作日志').fill(workLog);
}
