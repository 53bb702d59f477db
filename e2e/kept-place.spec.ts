/*
 * Scrolls far down a list of orders, cancels one there while two more arrive, and checks that its
 * row is back at the same height on the screen. The orders are put straight into the sandbox's
 * world, so the list is long before the page first loads it.
 */
import { expect, test } from './app';
import { answer } from './bills';
import { press, startAt } from './steps';

test('a long list of orders keeps its place while one far down is cancelled and others come', async ({
  page,
  sandbox,
}) => {
  const { droneOrders, nextId, ready } = sandbox.world;
  const [open] = droneOrders.filter(({ status }) => status === 'pending');
  const addOrders = (count: number) => {
    for (let added = 0; added < count; added += 1) {
      // Each copy gets its own id and owner, as the row is later found by its id.
      droneOrders.push({ ...open, id: nextId('orders'), user: ready.user });
    }
  };
  addOrders(40);
  // With 40 orders added, this is the sixteenth of them, with 24 after it.
  const order = droneOrders[droneOrders.length - 25];
  await startAt(page, sandbox, '/profile/my-orders');
  const row = page.getByRole('button', { name: `查看订单${order.id}` });
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(row).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  // A row without a box gives NaN, which is not less than 5, so the poll goes on.
  const placeOf = async () => (await row.boundingBox())?.y ?? Number.NaN;
  const place = await placeOf();

  await row.click();
  addOrders(2);
  await press(page, '取消订单');
  await answer(page, '确定取消');
  await expect(page.getByRole('heading', { name: '已取消' })).toBeVisible();
  await page.goBack();
  await expect(row.locator('..')).toContainText('已取消');
  await expect.poll(async () => Math.abs((await placeOf()) - place)).toBeLessThan(5);
});
