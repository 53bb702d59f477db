/*
 * Takes a new pilot from a missing price template to certification, with the test itself deciding
 * on the application through the sandbox. It is refused once with a reason, sent again and then
 * accepted. After each decision the page is left and opened again before the new state is looked
 * for.
 */
import type { Page } from '@playwright/test';
import { expect, IN_HEFEI, test } from './app';
import { pickRegion } from './order-form';
import { chooseFiles, press, startLoggedIn } from './steps';

test.use(IN_HEFEI);

const PHONE = '13912345678';
const PHOTO = 'assets/images/app/icon.png';

test('a new pilot writes a price template, applies, is refused, and then certified', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'pilot', PHONE);
  // The login with a new number has just added this account, so it is the last in the list.
  const applicant = sandbox.world.accounts[sandbox.world.accounts.length - 1];
  // With a reason the application is refused, without one it is accepted.
  const judge = (reason?: string) => sandbox.world.applications.judge(applicant, reason);
  // Written straight into the account, so the journey passes through no identity check.
  Object.assign(applicant, { realPerson: 1, cardName: '谢远航', cardNo: '340111199706182214' });

  await page.getByRole('tab', { name: '我的' }).click();
  await press(page, '稍后再说');
  await press(page, '飞手认证');
  await press(page, '提交申请');
  // Applying comes first on purpose: with no price template yet, the form has to name that as what
  // is missing.
  await expect(page.getByRole('alert')).toHaveText('请先添加至少一条作业报价');

  await page.getByRole('button', { name: /作业报价/ }).click();
  await press(page, '新增报价模板');
  await page.getByRole('textbox', { name: '模板名称' }).fill('果园吊运');
  for (const [label, text] of Object.entries({
    高低落差起始值: '0',
    高低落差结束值: '50',
    运距起始值: '0',
    运距结束值: '2',
    第1条阶梯起始值: '0',
    第1条阶梯结束值: '10',
    第1条阶梯单位: '吨',
    第1条阶梯单价: '180',
  }))
    await page.getByLabel(label).fill(text);
  await press(page, '保存');
  await expect(page.getByText('180.00 元/吨')).toBeVisible();
  await press(page, '返回');
  await expect(page.getByText('已添加1条')).toBeVisible();

  await fillIn(page);
  const adders = page.getByRole('button', { name: '添加图片' });
  const photos = page.getByRole('button', { name: '预览图片' });
  await chooseFiles(adders.first(), [PHOTO]);
  // The first picture has to be there before the second is chosen, so that each count shows the
  // success of its own upload.
  await expect(photos).toHaveCount(1);
  await chooseFiles(adders.last(), [PHOTO]);
  await expect(photos).toHaveCount(2);
  await page.getByRole('radio', { name: '中型' }).click();
  await page.getByRole('textbox', { name: '机型名称' }).fill('禾翼 T50');
  await press(page, '提交申请');
  await expect(page.getByText('审核中')).toBeVisible();

  judge('执照照片不清晰');
  await press(page, '返回');
  await press(page, '飞手认证');
  await expect(page.getByText('执照照片不清晰')).toBeVisible();
  await press(page, '重新认证');
  // Taken over from the refused application, which is why `fillIn` leaves the drone out.
  await expect(page.getByRole('textbox', { name: '机型名称' })).toHaveValue('禾翼 T50');
  await fillIn(page);
  await press(page, '提交申请');
  await expect(page.getByText('审核中')).toBeVisible();

  judge();
  await press(page, '返回');
  await expect(page.getByText('飞手已认证')).toBeVisible();
  await press(page, '飞手认证');
  await expect(page.getByText('已认证', { exact: true })).toBeVisible();
  // The sandbox's record joins the three picks of the region into one name.
  expect(sandbox.world.pilots.get(applicant)).toMatchObject({
    regionName: '安徽省合肥市包河区',
    droneName: '禾翼 T50',
    serviceType: ['吊运作业'],
  });
});

/** What an application doesn't take over from the last one. */
async function fillIn(page: Page) {
  await page.getByRole('textbox', { name: '联系电话' }).fill(PHONE);
  await page.getByRole('button', { name: /^所在地区/ }).click();
  await pickRegion(page, ['安徽省', '合肥市', '包河区']);
  await page.getByRole('checkbox', { name: '吊运作业' }).click();
  await page.getByRole('checkbox', { name: /^我已阅读/ }).click();
}
