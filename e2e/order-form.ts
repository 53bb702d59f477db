/*
 * Drives the order form by its visible labels, so that a test can place a whole order or stop
 * after one part of it. The choose functions open a row by its placeholder text, work through what
 * opens behind it and confirm. placeOrder runs them in turn, signs the contract and sends the
 * form. The address helpers expect the address book, or its region sheet, to be open already.
 */
import type { Page } from '@playwright/test';
import { expect } from './app';
import { signByHand } from './signature';
import { press } from './steps';

/**
 * Hidden matches are dropped, because a click or an assertion fails in Playwright when its locator
 * finds two elements. A string name also matches a part of the label.
 */
const findRow = (page: Page, label: string) =>
  page.getByRole('button', { name: label }).filter({ visible: true });

export const openRow = (page: Page, label: string) => findRow(page, label).click();

export const expectRow = (page: Page, label: string, value: string) =>
  expect(findRow(page, label)).toContainText(value);

/** Takes the quantities as they stand. */
export async function chooseService(page: Page) {
  await openRow(page, '请选择服务');
  await press(page, '查看详情 水稻飞防');
  await press(page, '选择规格');
  await press(page, '确认选择');
}

export async function chooseAddress(page: Page) {
  await openRow(page, '请选择作业地址');
  await pickAddress(page);
}

/** In the address book, by a part of it. */
export async function pickAddress(page: Page, name = '岗集镇') {
  // The name is matched as a part of the radio's label, so it must fit just one address.
  await page.getByRole('radio', { name }).click();
  await press(page, '确认选择地址');
}

/** In the address book. */
export async function addAddress(page: Page, phone: string, region: string[], address: string) {
  await press(page, '新增地址');
  await page.getByRole('textbox', { name: '手机号码' }).fill(phone);
  await press(page, '选择地区，请选择');
  await pickRegion(page, region);
  await page.getByRole('textbox', { name: '作业地址' }).fill(address);
  await press(page, '保 存');
}

/** In the open sheet. */
export async function pickRegion(page: Page, region: string[]) {
  // One click is awaited before the next, so region must follow the order in which the sheet
  // offers its choices.
  for (const name of region) await page.getByRole('radio', { name }).click();
  await press(page, '确定');
}

export async function chooseDay(page: Page) {
  await openRow(page, '请选择开始作业时间');
  await press(page, '下个月');
  // '月8日' fits the 8th whatever the month, but not '月18日', where a 1 stands between.
  await page.getByRole('button', { name: '月8日' }).click();
  await press(page, '确定');
}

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

/** Fills in all but the pilot, and sends the order. */
export async function placeOrder(page: Page) {
  await chooseService(page);
  await chooseAddress(page);
  await chooseDay(page);
  await signContract(page);
  await press(page, '提交订单');
  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
}
