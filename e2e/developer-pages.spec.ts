/*
 * Tries the demo and debug pages: answers and broadcasts between stacked pages, the browser's
 * history, pulling to refresh, and uploads. Three tests open a page of the app with startAt, while
 * the last one opens an upload field through piecesTest and holds back a request to see the
 * waiting state. Both upload tests share the same pictures and the same pattern for keys.
 */
import type { Page } from '@playwright/test';
import { expect, piecesTest, test } from './app';
import { chooseFiles, drag, press, recordPullLabels, startAt } from './steps';

const PICTURES = ['assets/images/app/icon.png', 'assets/images/app/splash-logo.png'];
/**
 * Raw, so that the backslashes reach the RegExp built from it. It fits
 * uploads/00000001/5_ab12cd34.png, for instance.
 */
const KEY = String.raw`uploads/\d{8}/\d+_[0-9a-z]{8}\.png`;

test('demo pages answer each other, talk, and upload pictures both ways', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '/demo1');

  await press(page, '打开 demo2');
  // Leaving with the browser's button must not count as an answer, so the first page still says
  // that none came.
  await page.goBack();
  await expect(seen(page, '尚未收到回传')).toBeVisible();
  await press(page, '打开 demo2');
  await page.getByPlaceholder('请输入...').fill(' 改过的值 ');
  await press(page, '打开 demo3');
  await press(page, '广播消息');
  await press(page, '计数器 +1');
  await page.goBack();
  await expect(seen(page, '来自 demo3 的广播消息')).toBeVisible();
  await press(page, '确认回传');
  // The value was typed with spaces around it and comes back without them.
  await expect(seen(page, 'confirmed=true value=改过的值')).toBeVisible();
  // The broadcast reached this page too, although two others lay above it when it was sent.
  await expect(seen(page, '来自 demo3 的广播消息')).toBeVisible();

  await chooseFiles(page.getByRole('button', { name: '选择多张图片' }), PICTURES);
  await expect(seen(page, '已选择的图片 (2)')).toBeVisible();
  await press(page, '后端上传');
  await expect(seen(page, /^1\. http.*\.png$/)).toBeVisible();
  await press(page, 'COS 直传');
  await expect(seen(page, new RegExp(`^2\\. ${KEY}$`))).toBeVisible();
});

test("the browser's buttons find the first page as it was left", async ({ page, sandbox }) => {
  await startAt(page, sandbox, '/debug-view');
  const orderId = page.getByPlaceholder('输入订单 ID');
  await orderId.fill('1001');
  await press(page, '登录');
  await expect(seen(page, '选择您的身份')).toBeVisible();
  await page.goBack();
  await expect(orderId).toHaveValue('1001');
  await page.goForward();
  await expect(seen(page, '选择您的身份')).toBeVisible();
  await page.goBack();
  await expect(orderId).toHaveValue('1001');
});

test('the list demo loads its post, and again when it is pulled', async ({ page, sandbox }) => {
  await startAt(page, sandbox, '/refresh-list-demo');
  await expect(seen(page, '示例文章 #1')).toBeVisible();
  await expect(seen(page, '没有更多了')).toBeVisible();

  // Recording starts before the drag, as the labels change too fast to be checked one after the
  // other.
  const labels = await recordPullLabels(page);
  await drag(page, [180, 300], [180, 560]);
  await expect.poll(labels).toEqual(['松开刷新', '正在更新', '已更新', '下拉刷新']);
});

piecesTest('an upload field gives the keys of its pictures', async ({ page, sandbox }) => {
  // The session is started in the sandbox's world and its token handed over in the address, so no
  // login is needed here.
  const { token } = sandbox.world.sessions.start(sandbox.world.ready.user, 'user');
  await page.goto(`/upload?token=${token}`);
  const field = page.getByRole('group', { name: '最多三张' });
  let letUploadsGo = () => {};
  // The executor runs at once, so letUploadsGo is the real release before any request can be held.
  // Without the hold, the uploads could be over before their notice is looked for.
  const held = new Promise<void>((go) => {
    letUploadsGo = go;
  });
  await page.route('**/api/v1/cos/sts', async (route) => {
    await held;
    await route.continue();
  });

  await chooseFiles(field.getByRole('button', { name: '添加图片' }), PICTURES);
  await expect(page.getByText('正在上传...')).toBeVisible();
  letUploadsGo();
  await expect(field.getByRole('status')).toHaveText(new RegExp(`^提交：${KEY} ${KEY}$`));
  await expect(page.getByText('正在上传...')).toBeHidden();

  await field.getByRole('button', { name: '删除图片' }).first().click();
  await expect(field.getByRole('status')).toHaveText(new RegExp(`^提交：${KEY}$`));
  await expect(field.getByRole('button', { name: '预览图片' })).toHaveCount(1);
});

/**
 * May stand below its uses, because the tests run only after the whole module has been loaded.
 */
const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
