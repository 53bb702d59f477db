import type { Page } from '@playwright/test';
import { expect } from './app';
import { signByHand } from './signature';
import { press } from './steps';

const findRow = (page: Page, label: string) =>
  page.getByRole('button', { name: label }).filter({ visible: true });

export const openRow = (page: Page, label: string) => findRow(page, label).click();

export const expectRow = (page: Page, label: string, value: string) =>
  expect(findRow(page, label)).toContainText(value);

/** Finds the texts in the contract, and signs it. */
export async function signContract(page: Page, texts: string[] = []) {
  await openRow(page, '合同签订');
  const contract = page.getByRole('dialog', { name: '合同签订' });
  for (const text of texts) await expect(contract).toContainText(text);
  await press(page, '签署合同');
  await signByHand(page);
  await expect(contract.getByRole('img', { name: '甲方签名' })).toBeVisible();
  await contract.getByRole('button', { name: '返回' }).click();
  await expectRow(page, '合同签订', '已签订');
}
