import { expect, test } from './app';
import { startLoggedIn } from './steps';

test.use({
  permissions: ['geolocation'],
  geolocation: { longitude: 117.22, latitude: 31.82 },
});

test('a user opens a nearby pilot’s homepage, and reads the reviews to their end', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('button', { name: '查看飞手何师傅高空清洗' }).click();
  const title = page.getByRole('heading', { name: '何师傅高空清洗的主页' });
  await expect(title).toHaveCSS('color', 'rgb(254, 254, 254)');
  await expect(page.getByText('合肥市·蜀山区')).toBeVisible();

  await page.getByRole('tab', { name: '评价' }).click();
  await expect(page.getByText('共 12 条评价')).toBeVisible();
  const last = page.getByText('年年都要洗，吊绳的师傅越来越难找，以后就找他了。');
  await expect(last).toHaveCount(0);
  await page.mouse.move(190, 500);
  await page.mouse.wheel(0, 5000);
  await expect(last).toHaveCount(1);
  await expect(title).toHaveCSS('color', 'rgb(26, 26, 26)');
  await expect(page.getByRole('button', { name: '加载更多评价' })).toHaveCount(0);
});

test('reviews fill a tall window by themselves', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 375, height: 2600 });
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('button', { name: '查看飞手何师傅高空清洗' }).click();
  await page.getByRole('tab', { name: '评价' }).click();
  await expect(page.getByText('年年都要洗，吊绳的师傅越来越难找，以后就找他了。')).toBeVisible();
});
