/*
 * Walks through the shops as their customers do: a school that sells a course, a repair shop that
 * takes a booking, the mall's search, and the tabs of one store. Besides what gets bought or
 * booked, the tests watch the position of things on the screen, comparing bounding boxes before
 * and after a step. Only the first two tests set a place, through the `describe` around them; the
 * others run without it.
 */
import { expect, IN_HEFEI, test } from './app';
import { choosePaid, noticeGone, openOrders, press, startAt, startLoggedIn } from './steps';

test.describe(() => {
  test.use(IN_HEFEI);

  test('a beginner finds a school nearby, watches a course, buys it and gets its code', {
    tag: '@firefox',
  }, async ({ page, sandbox }) => {
    const { mallOrders, ready } = sandbox.world;
    await startLoggedIn(page, sandbox, 'user');
    await page.getByRole('tab', { name: '用户圈' }).click();
    await page.getByRole('tab', { name: '飞校' }).click();
    await press(page, '查看全部飞校');
    await expect(page.getByRole('tab', { name: '附近', selected: true })).toBeVisible();
    await press(page, '查看江淮无人机飞行培训中心');
    await page.getByRole('button', { name: /^查看小型多旋翼视距内执照班/ }).click();

    await press(page, '播放');
    const video = page.locator('video');
    const time = () => video.evaluate((one: HTMLVideoElement) => one.currentTime);
    // A time that has moved past half a second proves that the video really plays.
    await expect.poll(time).toBeGreaterThan(0.5);
    await press(page, '立即购买');
    await expect(page.getByRole('textbox', { name: '预留电话' })).toBeVisible();
    // It was stopped, and hasn't come to its end.
    const state = video.evaluate(({ paused, ended }: HTMLVideoElement) => ({ paused, ended }));
    expect(await state).toEqual({ paused: true, ended: false });

    await page.getByRole('textbox', { name: '预留电话' }).pressSequentially('13900000001');
    await press(page, '提交订单并支付');
    await choosePaid(page);
    await expect(page.getByText(/^\d{8}$/)).toBeVisible();
    const order = mallOrders.at(-1);
    expect(order).toMatchObject({ buyer: ready.user, status: 'paid' });
    // The way back passes the course and then its school, so the steps of paying must have left no
    // page of their own in between.
    for (const heading of [/^小型多旋翼/, '江淮无人机飞行培训中心']) {
      await press(page, '返回');
      await expect(page.getByRole('heading', { name: heading }).first()).toBeVisible();
    }
    await press(page, '返回');
    await press(page, '返回');
    await openOrders(page, '飞校');
    await press(page, `查看订单${order?.id}`);
    // If the order had no voucher, the page would be searched for `none`, not for an empty text.
    await expect(page.getByText(order?.voucher?.voucherCode ?? 'none')).toBeVisible();
  });

  test('a pilot finds a repair shop by name, books a repair, and is led there', async ({
    page,
    sandbox,
  }) => {
    await startLoggedIn(page, sandbox, 'pilot');
    await page.getByRole('tab', { name: '飞手圈' }).click();
    await page.getByRole('tab', { name: '维修点' }).click();
    await press(page, '查看全部维修点');
    await press(page, '搜索维修网点名称');
    await page.getByPlaceholder('搜索维修网点名称').fill('皖西');
    await press(page, '搜索');
    await press(page, '详情皖西无人机技术服务中心');

    const firstRepair = page.getByRole('button', { name: /^查看山区巡回保养/ });
    // Where the first repair lies while the introduction is folded. Unfolding must push it down by
    // more than 40 pixels, and folding must bring it back to exactly this place.
    const foldedPlace = await firstRepair.boundingBox();
    await press(page, '展开店铺介绍');
    await expect
      .poll(async () => (await firstRepair.boundingBox())?.y)
      .toBeGreaterThan((foldedPlace?.y ?? 0) + 40);
    await press(page, '收起店铺介绍');
    await expect.poll(() => firstRepair.boundingBox()).toEqual(foldedPlace);

    await firstRepair.click();
    await press(page, '预约');
    await page.getByPlaceholder('请输入联系人姓名').fill('丽丽');
    await page.getByRole('radio', { name: '女' }).click();
    await page.getByPlaceholder('请输入手机号码').fill('13900000001');
    const bookings: string[] = [];
    // Listens before the double press, so that both presses are covered: a single entry in
    // `bookings` means that the second sent nothing.
    page.on('request', (request) => {
      if (request.url().endsWith('/appointment/submit')) bookings.push(request.method());
    });
    // The second press meets a form that has been sent, and is closing.
    await page.getByRole('button', { name: '提交预约' }).dblclick({ delay: 60 });
    await noticeGone(page, '预约成功');
    expect(bookings).toEqual(['POST']);
    await press(page, '在线咨询商家');
    await expect(
      page.getByRole('listitem').getByText(/^丽丽女士您好.*山区巡回保养.*13900000001/),
    ).toBeVisible();

    await press(page, '返回');
    await press(page, '返回');
    await press(page, '到店导航');
    // The popup is awaited together with the press, since it may open before the press returns.
    const [map] = await Promise.all([page.waitForEvent('popup'), press(page, '网页导航')]);
    await expect(map.getByRole('heading', { name: '皖西无人机技术服务中心' })).toBeVisible();
  });
});

test('a farmer searches the mall for a brand, a shop and a machine, and comes back to what was found', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '商城' }).click();
  await press(page, '搜索品牌、机型或配件');
  await page.getByPlaceholder('搜索商品').fill('禾');
  await press(page, '搜索');
  // Opens a result and comes back, which must leave it where it was on the screen. Scrolling comes
  // before measuring, or the click itself might scroll and spoil the place that is compared.
  // Hidden buttons of the same name are left out.
  const open = async (name: string | RegExp, title: string | RegExp) => {
    const found = page.getByRole('button', { name }).filter({ visible: true });
    await found.scrollIntoViewIfNeeded();
    const place = await found.boundingBox();
    await found.click();
    await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
    await press(page, '返回');
    await expect.poll(() => found.boundingBox()).toEqual(place);
  };
  await open('查看禾翎品牌', '禾翎');
  await page.getByRole('tab', { name: '门店' }).click();
  await open('进店皖中飞防装备行', '皖中飞防装备行');
  await page.getByRole('tab', { name: '无人机' }).click();
  await open(/^查看.*秋穗 10/, /秋穗 10/);
});

test('the tabs of a shop stay where they are pressed, whatever comes below them', async ({
  page,
  sandbox,
}) => {
  const shop = sandbox.world.stores.find(({ name }) => name === '皖中飞防装备行');
  await startAt(page, sandbox, `/mall/store-detail?storeId=${shop?.id}`);
  const tabs = page.getByRole('tablist');
  const topOfTabs = async () => (await tabs.boundingBox())?.y;
  // The pointer has to lie over the goods, or the wheel might not reach them.
  await page.getByRole('button', { name: /^查看.*秋穗 40/ }).hover();
  await page.mouse.wheel(0, 1000);
  await expect.poll(topOfTabs).toBeLessThan(100);
  const top = await topOfTabs();
  for (const [name, goods] of [
    ['二手机', /^查看.*秋穗 20/],
    ['维修', /^查看交机前检查/],
  ] as const) {
    await tabs.getByRole('tab', { name }).click();
    await page.getByRole('button', { name: goods }).waitFor();
    // Checked once and without polling: by the time the goods are there, the tabs must be at
    // exactly the same height, however much or little lies below them.
    expect(await topOfTabs()).toBe(top);
  }
});
