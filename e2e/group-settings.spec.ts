/*
 * Opens the settings of one group on two pages and checks that what one member changes appears on
 * the other's without a reload. The steps build on each other: the new name is used from then on,
 * and the pilot can leave only after the handover.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { expect, test } from './app';
import { openChat, press } from './steps';

const GROUP = '岗集水稻飞防';

async function openSettings(page: Page, sandbox: Sandbox, role: 'user' | 'pilot') {
  await openChat(page, sandbox, role, GROUP);
  await press(page, '聊天设置');
}

/** Of a row of the settings. */
const row = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, words: string) => page.getByText(words).filter({ visible: true });

test('a group is renamed, handed over and left, and its other members see each', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  await openSettings(user, sandbox, 'user');
  await openSettings(pilot, sandbox, 'pilot');
  // The pilot gets this row with the handover, so pressing it later also waits for that news to
  // arrive.
  await expect(row(pilot, '退出群聊')).toHaveCount(0);

  await press(user, GROUP);
  await user.getByRole('textbox', { name: '修改群名称' }).fill('长丰水稻飞防');
  await press(user, '确定');
  await expect(row(pilot, '长丰水稻飞防')).toBeVisible();

  await press(user, '转让群主');
  await user.getByRole('radio', { name: '陈默 · 东边' }).click();
  await press(user, '确定');
  await expect(row(user, '转让群主')).toHaveCount(0);

  await press(pilot, '退出群聊');
  await press(pilot, '确定');
  await expect(pilot.getByRole('heading', { name: '消息中心' })).toBeVisible();
  await expect(pilot.getByRole('tab', { name: '消息' })).toBeVisible();
  // Waits for a group that stays, or the check below could pass on a list that is still empty.
  await expect(text(pilot, '合肥飞防互助群')).toBeVisible();
  await expect(text(pilot, '长丰水稻飞防')).toHaveCount(0);

  await press(user, '发送消息');
  await expect(user.getByRole('heading', { name: '长丰水稻飞防' })).toBeVisible();
  // The chat must tell of all three changes, the leaving included.
  await expect(text(user, '修改群名为“长丰水稻飞防”')).toBeVisible();
  await expect(text(user, '陈默 · 东边成为新的群主')).toBeVisible();
  await expect(text(user, '陈默 · 东边退出群组')).toBeVisible();
});
