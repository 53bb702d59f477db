/*
 * Follows a reader through the posts of the circle: liking, commenting with a picture, answering,
 * and finding the liked post again; then coming back to the same place far down in the feed. A
 * last test sees that a tab behind takes no focus. The first two hold what the page shows against
 * the sandbox's own posts.
 */
import { expect, test } from './app';
import { addPicture, press, startLoggedIn } from './steps';

test('a reader likes a post, talks about it with a picture, and finds it again', async ({
  page,
  sandbox,
}) => {
  const post = sandbox.world.posts.find(({ title }) => title === '起飞前的十分钟');
  const { user } = sandbox.world.ready;
  // Comments are kept newest first. This one is remembered to see it move down by exactly one
  // place.
  const [newestBefore] = post?.comments ?? [];
  const { likeCount } = post?.likes.seenBy(user.id) ?? {};
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '用户圈' }).click();
  await page.getByRole('button', { name: /^起飞前的十分钟/ }).click();
  await press(page, `点赞，${likeCount}`);

  await addPicture(page);
  // The double click must send one comment only; a second copy would stand where `newestBefore` is
  // expected below.
  await page.getByRole('button', { name: '发送' }).dblclick();
  await expect(page.getByText('评论成功')).toBeVisible();
  const [newest, second] = post?.comments ?? [];
  // A comment of nothing but a picture carries a zero-width space as its text.
  expect(newest).toMatchObject({ content: '\u200B', author: user });
  // The images are kept as JSON text. The last key in the sandbox's store belongs to the newest
  // upload, which is the picture just added.
  expect(JSON.parse(newest.images)).toEqual([[...sandbox.world.objects.keys()].at(-1)]);
  expect(second).toBe(newestBefore);

  // The newest comment is on top, and the one below it gets an answer.
  await page.getByText('回复', { exact: true }).nth(1).click();
  await expect(page.getByPlaceholder(`回复 ${second.author.nickname}`)).toBeFocused();
  await page.keyboard.type('还有绳子');
  await press(page, '发送');
  await expect(page.getByText('还有绳子')).toBeVisible();
  // Replies run the other way from comments: the newest is last.
  expect(second.replies.at(-1)).toMatchObject({ content: '还有绳子', author: user });

  await press(page, '返回');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: /我的喜欢/ }).click();
  await page.getByRole('button', { name: '起飞前的十分钟', exact: true }).click();
  await expect(
    page.getByRole('button', { name: `取消点赞，${(likeCount ?? 0) + 1}` }),
  ).toBeVisible();
});

test('whoever comes back from a post far down goes on there, and sees what its like has changed', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '用户圈' }).click();
  const post = page.getByRole('button', { name: /^关于那条毛巾/ });
  await page.mouse.move(180, 500);
  // Each round scrolls 600 further and gives the post 200 ms to show, until it does.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(post).toBeVisible({ timeout: 200 });
  }).toPass();
  // It is pressed at once, before the feed hears where the scroll has ended.
  await post.scrollIntoViewIfNeeded();
  // Measured right before the click, since the way back has to end at exactly this place.
  const place = await post.boundingBox();
  await post.click();
  await expect(page).toHaveURL(/detail/);
  const { likes } = sandbox.world.posts.find(({ title }) => title.startsWith('关于那条毛巾')) ?? {};
  // Reads the sandbox anew at each call, so that it can be polled and gives the new number after
  // the like.
  const count = () => likes?.seenBy(0).likeCount;
  const before = count();
  await page
    .getByRole('button', { name: `点赞，${before}` })
    .last()
    .click();
  await expect.poll(count).not.toBe(before);
  await page.goBack();
  await expect(post).toHaveAccessibleName(new RegExp(`，${count()}个赞$`));
  await expect(post.getByText('关于那条毛巾')).toBeInViewport();
  expect(await post.boundingBox()).toEqual(place);
});

test('keys reach the tab in front alone', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  // The button stays in the page while another tab is in front, so it has to be looked for among
  // hidden elements too. Focusing it must fail then, and work again once its tab is back.
  const order = page.getByRole('button', { name: '去下单', includeHidden: true });
  await page.getByRole('tab', { name: '用户圈' }).click();
  await page.getByRole('heading', { name: '圈内动态' }).waitFor();
  await order.focus();
  await expect(order).not.toBeFocused();
  await page.getByRole('tab', { name: '首页' }).click();
  await order.focus();
  await expect(order).toBeFocused();
});
