/*
 * Sends a feedback and a report through their forms and compares the picture in each request with
 * the one stored last. Both forms are opened by typed address, and each must lead home once it is
 * sent.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { addPicture, press, skipSplash, startAt } from './steps';

test('feedback and a report arrive with their picture, and home follows a typed address', async ({
  page,
  sandbox,
}) => {
  const { accounts, objects } = sandbox.world;
  // A map keeps its keys in the order of insertion, so the last one is the newest upload.
  const lastStored = () => [...objects.keys()].at(-1);
  const home = page.getByRole('tab', { name: '首页' });

  await startAt(page, sandbox, '/profile/feedback');
  await page.getByRole('textbox', { name: '问题与建议' }).fill('地图打不开');
  await addPicture(page);
  const feedback = await submit(page, '提交');
  expect(feedback.imageUrls).toEqual([lastStored()]);
  await expect(home).toBeVisible();
  await expect(page.getByText('反馈已提交')).toBeVisible();

  const { id, nickname } = accounts[2];
  await page.goto(`/profile/content-report?targetUserId=${id}&nickname=${nickname}`);
  await skipSplash(page);
  await expect(page.getByText(nickname)).toBeVisible();
  await page.getByRole('radio', { name: '诈骗' }).click();
  await page.getByRole('textbox', { name: '举报描述' }).fill('收了定金不来作业');
  await addPicture(page);
  const report = await submit(page, '提交举报');
  expect(report.images).toBe(lastStored());
  await expect(home).toBeVisible();
  await expect(page.getByText(/^举报单号：JB\d{12}$/)).toBeVisible();
});

/** Gives what was sent. */
async function submit(page: Page, button: string) {
  // The wait starts before the press, or a quick request could be missed.
  const request = page.waitForRequest(/\/submit$/);
  await press(page, button);
  return (await request).postDataJSON();
}
