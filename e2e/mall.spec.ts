/*
 * Visits the mall as a pilot who books a look at a machine, as a user who asks a shop a question,
 * and with a mouse that pulls a page to refresh it. The first two start from the list of products
 * and end in a conversation with the shop, where the answer shows that the request has arrived.
 */
import { expect, test } from './app';
import { noticeGone, press, recordPullLabels, startLoggedIn } from './steps';

test('a pilot finds a machine by its tank, books a visit, and the shop writes', {
  tag: '@firefox',
}, async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'pilot');
  await page.getByRole('tab', { name: '商城' }).click();
  await press(page, '场景选机');
  await press(page, '筛选场景选机商品');
  await page.getByRole('checkbox', { name: '农业植保' }).click();
  await page.getByRole('radio', { name: '60升以上' }).click();
  await press(page, '提交');
  // A locator and not a list: it is evaluated again at each use, and so also counts the cards
  // after the return from the product. Hidden cards of other pages are left out.
  const cards = page.getByRole('button', { name: /^查看/ }).filter({ visible: true });
  await expect(cards).toHaveCount(4);

  await cards.filter({ hasText: '秋穗 60' }).click();
  await expect(page.getByRole('heading', { name: /秋穗 60/ })).toBeVisible();
  await press(page, '预约');
  await page.getByPlaceholder('请输入联系人姓名').pressSequentially('Lily');
  await page.getByRole('radio', { name: '女' }).click();
  await page.getByPlaceholder('请输入手机号码').pressSequentially('13900000001');
  await press(page, '提交预约');
  await noticeGone(page, '预约成功');

  await press(page, '返回');
  // The same four cards mean that the filter has outlived the visit to the product.
  await expect(cards).toHaveCount(4);
  await press(page, '返回');
  await page.getByRole('tab', { name: /^消息/ }).click();
  await page.getByRole('button', { name: /^皖中飞防装备行，.*1条未读$/ }).click();
  // The shop's message has to carry the form's entries: the name, the form of address that goes
  // with the chosen 女, the machine and the phone number, in this order.
  await expect(
    page.getByRole('listitem').getByText(/^Lily女士您好.*秋穗 60.*13900000001/),
  ).toBeVisible();
});

test('a user asks the shop about a used machine, and gets an answer', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '商城' }).click();
  await press(page, '二手机交易');
  await page.getByRole('button', { name: /^查看.*秋穗 40/ }).click();
  await expect(page.getByRole('heading', { name: /秋穗 40/ })).toBeVisible();
  await press(page, '在线咨询商家');
  await expect(page.getByRole('heading', { name: '云翼无人机维修站' })).toBeVisible();
  const field = page.getByPlaceholder('请输入消息');
  await field.fill('电池是几成新');
  await field.press('Enter');
  // The answer comes from the sandbox in its own time, so it is waited for.
  await page.getByRole('listitem').getByText('电池循环次数可以当面接电脑看').waitFor();
});

test('a page is pulled by a mouse that lets go above its description', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '商城' }).click();
  await press(page, '零配件');
  await page.getByRole('button', { name: /智能电池 30 安时/ }).click();
  // The taller window leaves room to let go at a height of 850.
  await page.setViewportSize({ width: 375, height: 1000 });
  await page.getByText('商家信息').hover();
  // Recording starts before the button goes down, because a label may be gone again before a check
  // could see it.
  const labels = await recordPullLabels(page);
  await page.mouse.down();
  // Ten steps send movements along the way, where a single jump would hardly look like a pull.
  await page.mouse.move(180, 850, { steps: 10 });
  await page.mouse.up();
  await expect.poll(labels).toContain('已更新');
});
