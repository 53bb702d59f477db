/*
 * Runs the same pull-to-refresh checks on two kinds of content, first with a finger, then with the
 * mouse. The labels that appear are recorded from the start, and later steps read on in the same
 * list, so the order of the pulls matters. Each refresh stays under way until the test presses the
 * button for success or failure.
 */
import { expect, piecesTest as test } from './app';
import { createFingers } from './fingers';
import { recordPullLabels } from './steps';

test.use({ hasTouch: true });

for (const path of ['/pull', '/pull?kind=list']) {
  test(`content at ${path} is pulled by finger and mouse, refreshes, and tells how it ended`, async ({
    page,
  }) => {
    await page.goto(path);
    const content = page.getByRole('main');
    const strip = page.getByRole('group', { name: '横排' });
    const fingers = await createFingers(page);
    const labels = await recordPullLabels(page);

    // Neither way is a pull.
    await fingers.move([[300, 90]], [[100, 110]]);
    await expect.poll(() => strip.evaluate((view) => view.scrollLeft)).toBeGreaterThan(50);
    await fingers.move([[200, 500]], [[200, 400]]);
    await expect.poll(() => content.evaluate((view) => view.scrollTop)).toBeGreaterThan(50);
    await fingers.move([[200, 300]], [[200, 600]]);
    await expect.poll(() => content.evaluate((view) => view.scrollTop)).toBe(0);

    // Too short a pull, and then one that begins on the strip.
    await fingers.move([[200, 200]], [[200, 260]]);
    // That nothing happens can't be polled for, so the test waits a while and then looks once.
    await page.waitForTimeout(500);
    expect(await labels()).toEqual([]);
    await fingers.move([[200, 90]], [[200, 300]]);
    await expect(page.getByText('更新 1 次')).toBeVisible();
    await page.getByRole('button', { name: '成功' }).click();
    await expect.poll(labels).toEqual(['松开刷新', '正在更新', '已更新', '下拉刷新']);

    // The mouse lets go of the button that it pulled by, and the button doesn't take it for a press.
    const button = page.getByRole('button', { name: '按过 0 次' });
    await button.hover();
    await page.mouse.down();
    await page.mouse.move(190, 300, { steps: 10 });
    // The way back up undoes the pull, and the label returns to 下拉刷新 before the last move. These
    // labels follow the finger's four, hence the slice.
    await page.mouse.move(190, 40, { steps: 10 });
    await page.mouse.move(190, 300, { steps: 10 });
    await page.mouse.up();
    await expect(page.getByText('更新 2 次')).toBeVisible();
    await page.getByRole('button', { name: '失败' }).click();
    await expect
      .poll(async () => (await labels()).slice(4))
      .toEqual(['松开刷新', '下拉刷新', '松开刷新', '正在更新', '刷新失败', '下拉刷新']);
    await expect(button).toBeVisible();
    // Dragging with the mouse normally selects text, and a pull must not.
    expect(await page.evaluate(() => String(getSelection()))).toBe('');
  });
}
