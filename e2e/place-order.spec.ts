/*
 * Takes the order form through its whole life in the browser: filled by hand, refused while
 * incomplete, left by the back button, reloaded halfway. The first test compares three views of
 * one order: what was typed, what the order page shows, and what the sandbox's world has stored,
 * down to the bytes of the pictures. The later ones check that the form outlives the sheets and
 * pages opened over it. The helpers at the end hold the shared waits: a layer must be open before
 * the browser goes back, and a refusal must be read before its reason is mended.
 */
import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import { expect, IN_HEFEI, test } from './app';
import {
  addAddress,
  chooseAddress,
  chooseDay,
  chooseService,
  expectRow,
  openRow,
  pickAddress,
  signContract,
} from './order-form';
import { measureInk } from './signature';
import { chooseFiles, press, skipSplash, startAt, startLoggedIn } from './steps';

test.use(IN_HEFEI);

const BED_PHOTO = 'assets/images/app/icon.png';
const FIELD_PHOTO = 'assets/images/app/splash-logo.png';

test('an order is put together by hand, arrives as it was entered, and is cancelled', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const phone = '13912345678';
  // The signs in these two texts have a meaning in URLs or JSON (%, #, &, quotes), so a text
  // passed on unescaped would arrive changed or cut off.
  const address = '径山镇 100% 茶园 #2';
  const remark = '坡度 30% & 有"高压线" #3';
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '去下单');

  await openRow(page, '请选择服务');
  await press(page, '查看详情 果园精细喷洒');
  await press(page, '选择规格');
  await page.getByRole('textbox', { name: '作业面积' }).fill('86');
  await press(page, '增加平均树高');
  await press(page, '增加平均树高');
  await press(page, '确认选择');
  await expectRow(page, '请选择服务', '农业植保 · 果园精细喷洒');

  await openRow(page, '指定飞手');
  await page.getByRole('radio', { name: '云帆植保队' }).click();
  await press(page, '确认选择，云帆植保队');
  await expectRow(page, '指定飞手', '云帆植保队');

  await openRow(page, '作业相关');
  await answer(page, '地面协同地勤人员', '有');
  await answer(page, '作业餐食', '无');
  await answer(page, '住宿', '有');
  await page.getByRole('textbox', { name: '需求描述' }).fill(remark);
  // Both queries find the buttons of two groups of pictures: the first adder feeds
  // `staySceneImages`, the last one `workSceneImages`. Two different files are used so that a
  // mix-up of the groups would show.
  const adders = page.getByRole('button', { name: '添加图片' });
  const photos = page.getByRole('button', { name: '预览图片' });
  await chooseFiles(adders.first(), [BED_PHOTO]);
  await expect(photos).toHaveCount(1);
  await chooseFiles(adders.last(), [FIELD_PHOTO]);
  await expect(photos).toHaveCount(2);
  await press(page, '保存并返回');
  await expectRow(page, '作业相关', '已填写');

  await openRow(page, '请选择作业地址');
  await addAddress(page, phone, ['浙江省', '杭州市', '余杭区'], address);
  await pickAddress(page, address);
  await expectRow(page, '请选择作业地址', `浙江省 杭州市 余杭区 ${address}`);

  await openRow(page, '请选择开始作业时间');
  await page.getByRole('tab', { name: '指定时间段' }).click();
  await press(page, '下个月');
  // Names match by part, so the 月 is needed: 3日 alone would also find 13日 and 23日.
  await page.getByRole('button', { name: '月3日' }).click();
  await page.getByRole('button', { name: '月6日' }).click();
  // The month depends on the day the test runs, so the period is read from the sheet. It has the
  // form `…-03 至 …-06`, and its two halves serve as the expected days from here on.
  const period = await page.getByText(/-03 至 .*-06$/).innerText();
  await press(page, '确定');
  await expectRow(page, '请选择开始作业时间', period);
  const [firstDay, lastDay] = period.split(' 至 ');

  await page.getByRole('radio', { name: '用户出价' }).click();
  // Shown with two decimals and stored in hundredths: 2680.5 becomes ¥2680.50 and then 268050.
  await page.getByPlaceholder('请输入您的出价金额').fill('2680.5');
  await signContract(page, ['农业植保 · 果园精细喷洒', address, '许国栋']);
  await press(page, '提交订单');

  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
  await expect(page.getByRole('button', { name: '查看第 1 张图片' })).toHaveCount(2);
  for (const text of [
    phone,
    `浙江省杭州市余杭区${address}`,
    `预约时间：${firstDay} - ${lastDay}`,
    '果园精细喷洒',
    '86亩',
    '3米丨1天',
    '¥2680.50',
    '有地面协同地勤人员',
    '无餐食   有住宿',
    remark,
  ])
    await expect(page.getByText(text, { exact: true })).toBeVisible();

  // This is the world's own object, not a copy: its `status` is read again after the cancelling.
  const [order] = world.droneOrders.slice(-1);
  expect(order).toMatchObject({
    user: world.ready.user,
    wantedPilot: { nickname: '云帆植保队' },
    terms: {
      itemName: '果园精细喷洒',
      customSpecsSnap: [
        { desc: '作业面积', value: 86, unit: '亩' },
        { desc: '平均树高', value: 3, unit: '米' },
        { desc: '作业天数', value: 1, unit: '天' },
      ],
      ...{ provinceName: '浙江省', cityName: '杭州市', districtName: '余杭区', address, phone },
      ...{ startTime: `${firstDay} 00:00:00`, endTime: `${lastDay} 00:00:00` },
      ...{ accompanying: 1, meal: 0, stay: 1, remark, amount: 268_050 },
    },
  });
  // A key that isn't stored gives an empty buffer, which equals neither photo. `photoOf` then
  // returns undefined, and the comparison fails with file names to read instead of bytes.
  const bytesOf = (key: string) => world.objects.get(key)?.bytes ?? Buffer.of();
  const photoOf = (key: string) =>
    [BED_PHOTO, FIELD_PHOTO].find((file) => bytesOf(key).equals(readFileSync(file)));
  expect(order.terms.staySceneImages?.map(photoOf)).toEqual([BED_PHOTO]);
  expect(order.terms.workSceneImages?.map(photoOf)).toEqual([FIELD_PHOTO]);
  const signature = bytesOf(order.userSignature);
  expect(signature.toString('latin1', 1, 4)).toBe('PNG');
  expect(await measureInk(page, signature)).toEqual({
    isLandscape: true,
    fromLeft: [1, 4],
    fromTop: [2, 3],
  });

  await press(page, '取消订单');
  await press(page, '确定取消');
  await expect(page.getByRole('heading', { name: '已取消' })).toBeVisible();
  expect(order.status).toBe('cancelled');
});

test('an incomplete order says what it lacks, one thing after the other', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '去下单');

  await openRow(page, '作业相关');
  // The order of the entries is the order in which the form must complain. Four entries mean five
  // presses: each of the first four is refused, and the fifth saves.
  await supply(page, '保存并返回', {
    请选择是否有地面协同地勤人员: () => answer(page, '地面协同地勤人员', '无'),
    请选择是否有作业餐食: () => answer(page, '作业餐食', '无'),
    请选择是否有住宿: () => answer(page, '住宿', '无'),
    请填写需求描述: () => page.getByRole('textbox', { name: '需求描述' }).fill('路窄'),
  });

  const bid = page.getByPlaceholder('请输入您的出价金额');
  await page.getByRole('radio', { name: '用户出价' }).click();
  // 0.004 is above zero, but only 0.4 of the hundredths in which amounts are stored, so it must be
  // refused as well.
  await bid.fill('0.004');

  // Holds back the request for the new order's details, so that the loading overlay stays up while
  // both boxes are measured. `loadOrder` does nothing until the request has arrived, and then lets
  // it go on.
  let loadOrder = () => {};
  await page.route('**/order/user/detail', (route) => {
    loadOrder = () => void route.continue();
  });
  await supply(page, '提交订单', {
    请选择作业时间: () => chooseDay(page),
    请输入有效的出价金额: () => bid.fill('1200'),
    请选择作业地址: () => chooseAddress(page),
    请选择服务: () => chooseService(page),
    请签订服务合同: () => signContract(page),
  });

  // The toast and the loading overlay are both there, and neither hides the other.
  const loading = await boxOf(page.getByRole('progressbar', { name: '加载订单...' }));
  const toast = await boxOf(page.getByRole('alert').filter({ hasText: '下单成功' }));
  // The overlay's middle must lie within half a pixel of 406, the middle of a window 812 high, and
  // the toast must end above the overlay's box.
  expect(loading.y + loading.height / 2).toBeCloseTo(812 / 2, 0);
  expect(toast.y + toast.height).toBeLessThan(loading.y);
  loadOrder();
  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
});

test("the browser's back button closes what lies on top, and the order stays", {
  tag: '@firefox',
}, async ({ page, sandbox }) => {
  const { world, urls } = sandbox;
  const [service] = world.services;
  service.content += `<a href="${urls.site}/pilot-course">飞手考证</a>`;
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '去下单');
  await page.getByRole('radio', { name: '用户出价' }).click();
  // In Firefox React hears nothing of `fill`, and nothing of keys that no keyboard has.
  await page.getByPlaceholder('请输入您的出价金额').pressSequentially('1200');

  await openRow(page, '请选择服务');
  await press(page, `查看详情 ${service.itemName}`);
  const description = page.frameLocator('iframe');
  // Until it has told its height, it moves below the press.
  await expect(page.locator('iframe')).not.toHaveCSS('height', '200px');
  await description.getByRole('link', { name: '飞手考证' }).press('Enter');
  await expect(description.getByText('课程安排')).toBeVisible();
  await press(page, '选择规格');
  // The frame has moved on to another page meanwhile, yet one back must close 选择规格 and the next
  // 服务详情.
  await closeByBackButton(page, '选择规格');
  await closeByBackButton(page, '服务详情');
  await press(page, `查看详情 ${service.itemName}`);
  await press(page, '选择规格');
  await press(page, '确认选择');

  await openRow(page, '作业相关');
  for (const question of ['地面协同地勤人员', '作业餐食', '住宿'])
    await answer(page, question, '无');
  await page.getByRole('textbox', { name: '需求描述' }).pressSequentially('4WD');
  await chooseFiles(page.getByRole('button', { name: '添加图片' }).last(), [FIELD_PHOTO]);
  await press(page, '预览图片');
  await closeByBackButton(page, '图片预览');
  await press(page, '保存并返回');

  await openRow(page, '请选择作业地址');
  await press(page, '新增地址');
  await press(page, '选择地区，请选择');
  await closeByBackButton(page, '选择地区');
  await press(page, '保 存');
  await closeByBackButton(page, '提示');
  // Sooner it would count as the second press of a double press.
  await page.waitForTimeout(400);
  // There is no dialog left to close: this back leaves the form for a new address, and the address
  // book beneath it is used next.
  await page.goBack();
  await pickAddress(page);

  await openRow(page, '请选择开始作业时间');
  await closeByBackButton(page, '开始作业时间');
  await openRow(page, '请选择开始作业时间');
  // The second press finds the sheet on its way out.
  await Promise.all([page.goBack(), page.waitForTimeout(100).then(() => page.goBack())]);
  await openRow(page, '请选择开始作业时间');
  await press(page, '下个月');
  await page.getByRole('button', { name: '月8日' }).click();
  // The way forward is still open, to the address book.
  await page.goForward();
  await press(page, '确定');

  await openRow(page, '合同签订');
  await press(page, '签署合同');
  const pad = page.locator('canvas');
  await pad.waitFor();
  // One back takes away only the pad. The contract's dialog stays beneath it and needs a back of
  // its own.
  await page.goBack();
  await expect(pad).toBeHidden();
  // Sooner it would count as the second press of a double press.
  await page.waitForTimeout(400);
  await closeByBackButton(page, '合同签订');
  await signContract(page, [service.itemName, '岗集镇']);
  await press(page, '提交订单');

  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
  const { terms } = world.droneOrders[world.droneOrders.length - 1];
  expect(terms).toMatchObject({ itemName: service.itemName, remark: '4WD', amount: 120_000 });
});

test('at a typed address back closes a sheet, too, and then leads to the site before', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  // Two full loads put `/pilot-course` directly before the form in the browser's history, which is
  // where the second back must lead.
  await page.goto(`${sandbox.urls.site}/pilot-course`);
  await page.goto('/user/create-order');
  await skipSplash(page);
  await openRow(page, '请选择开始作业时间');
  await closeByBackButton(page, '开始作业时间');
  // Sooner it would count as the second press of a double press.
  await page.waitForTimeout(400);
  await page.goBack();
  await expect(page.getByText('课程安排')).toBeVisible();
});

test('the address book leads back to the order form after a reload', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '去下单');
  await openRow(page, '请选择作业地址');
  await page.reload();
  await skipSplash(page);
  await pickAddress(page);
  // Nobody waits for the address any more.
  await expectRow(page, '请选择作业地址', '请选择作业区域');
  await openRow(page, '请选择作业地址');
  await pickAddress(page);
  await expectRow(page, '请选择作业地址', '岗集镇');
});

test('an order for a pilot stays with the pilot when a page of the form is reloaded', async ({
  page,
  sandbox,
}) => {
  const { id, nickname } = sandbox.world.ready.pilot;
  await startAt(page, sandbox, `/profile/intro?id=${id}`);
  await press(page, '找TA下单');
  await openRow(page, '请选择服务');
  await page.reload();
  await skipSplash(page);
  // The reload happened on the page of services, one step beyond the form, so the chosen pilot
  // must be found again without what the form held in memory.
  await press(page, '返回');
  await expectRow(page, '指定飞手', nickname);
});

test('a shortcut opens its services only once, also after a reload', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '高空清洗');
  await press(page, '查看详情 外墙清洗');
  await page.reload();
  await skipSplash(page);
  // Back must lead to the bare form, with no service chosen, and a second back to home. Services
  // that opened again would stand in the way of that.
  await press(page, '返回');
  await expectRow(page, '请选择服务', '请选择服务类型');
  // Long enough for the services to open again.
  await page.waitForTimeout(500);
  await press(page, '返回');
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not drawn');
  return box;
}

/**
 * Waits for the layer first. A back sent before the layer is open could leave the page beneath it
 * instead.
 */
async function closeByBackButton(page: Page, name: string) {
  const layer = page.getByRole('dialog', { name });
  await layer.waitFor();
  await page.goBack();
  await expect(layer).toBeHidden();
}

const answer = (page: Page, question: string, choice: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: choice }).click();

/** Presses the button once for each refusal and mends its reason, and then once more. */
async function supply(page: Page, button: string, missing: Record<string, () => Promise<void>>) {
  for (const [refusal, mend] of Object.entries(missing)) {
    await press(page, button);
    // The whole text is compared, and retried until it fits, so the toast of the refusal before
    // gets time to give way.
    await expect(page.getByRole('alert')).toHaveText(refusal);
    await mend();
  }
  await press(page, button);
}
