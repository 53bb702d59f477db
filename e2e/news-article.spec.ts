/*
 * Covers news articles: how foreign content is shown in a frame, and how readers comment on it,
 * with a picture, from far down the page or by way of a login. The first test answers the request
 * for the article itself with content made to misbehave, and the others read an article of the
 * sandbox's world, whose comments show what was really stored.
 */
import { expect, test } from './app';
import { addPicture, enterCode, press, startAt, startLoggedIn } from './steps';

// The browser logs each script that it kept from running.
test.use({ expectedErrors: /Content Security Policy/ });

test('an article shows in full, runs no script and stays when its links open', async ({
  page,
  sandbox,
}) => {
  // The content tries to lead away by a refresh and to run code by a script and by a picture's
  // onload. The paragraph, its colour and the link have to survive.
  const content = `
    <meta http-equiv="refresh" content="0;url=${sandbox.urls.site}">
    <p style="color:green">正文</p>
    <script>document.body.append('脚本')</script>
    <img src="/banners/spraying.svg" onload="document.body.append('脚本')">
    <p>详见<a href="${sandbox.urls.site}/privacy.html">规定</a></p>`;
  const answer = { articleId: '7', title: '秋收之前', content, list: [], total: 0 };
  // Set before the page starts, so that the first request for the article already gets this
  // answer.
  await page.route('**/api/v1/user/article/**', (route) =>
    route.fulfill({ json: { code: 200, data: answer } }),
  );
  await startAt(page, sandbox, '/news/7');
  // Presses in a frame don't wait until nothing lies above it.
  await expect(page.getByRole('button', { name: /^跳过/ })).toHaveCount(0);

  const article = page.frameLocator('iframe[title="图文介绍"]');
  await expect(article.getByText('正文')).toHaveCSS('color', 'rgb(0, 128, 0)');
  // A natural width shows that the picture has loaded, so its onload would have had its chance
  // before the scripts' text is looked for.
  await expect(article.getByRole('img')).toHaveJSProperty('naturalWidth', 750);
  const { height = 0 } = (await article.locator('body').boundingBox()) ?? {};
  // The frame has to be as high as its content, rounded up: a body of 412.3 needs 413px. Anything
  // less would cut the content off or make it scroll inside the frame.
  await expect(page.locator('iframe')).toHaveCSS('height', `${Math.ceil(height)}px`);
  await expect(article.getByText('脚本')).toHaveCount(0);

  // The link has to open in the app's own page, whose address is checked next, and not inside the
  // frame.
  await article.getByRole('link').click();
  await expect(page).toHaveURL(/webview/);
  await page.goBack();
  await expect(article.getByText('正文')).toBeVisible();
});

test('a reader finds an article on the home, and adds a comment with a picture', async ({
  page,
  sandbox,
}) => {
  const [article] = sandbox.world.articles;
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '资讯' }).click();
  await page.getByRole('button', { name: article.title }).click();
  // The picture is added before the text, and both go out with one press.
  await addPicture(page);
  await page.getByRole('textbox', { name: '留言' }).fill('竹竿已经插上了');
  // Pressed twice on purpose: the second press may not send the comment again, which the
  // comparison of the two newest comments proves.
  await page.getByRole('button', { name: '发送' }).dblclick();
  await expect(page.getByText('评论成功')).toBeVisible();

  const [newest, second] = article.comments;
  expect(newest).toMatchObject({ content: '竹竿已经插上了', author: sandbox.world.ready.user });
  // The images are kept as a JSON list of keys. This one was uploaded last, so its key is the last
  // in the store.
  expect(JSON.parse(newest.images)).toEqual([[...sandbox.world.objects.keys()].at(-1)]);
  expect(second.content).not.toBe(newest.content);
});

test('whoever comments from far down the page still sees the comments there', async ({
  page,
  sandbox,
}) => {
  const [article] = sandbox.world.articles;
  const countInView = () =>
    page.getByRole('button', { name: '举报' }).evaluateAll((buttons) => {
      const tops = buttons.map((button) => button.getBoundingClientRect().top);
      // Each button stands for one comment, and counts when its top lies within the window.
      return tops.filter((top) => top > 0 && top < window.innerHeight).length;
    });
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '资讯' }).click();
  await page.getByRole('button', { name: article.title }).click();
  // Puts the mouse over the frame, so the wheel has to move the whole page even from there.
  await page.frameLocator('iframe').getByRole('img').first().hover();
  // The page may still grow, as its pictures come.
  async function scrollOn() {
    await page.mouse.wheel(0, 5000);
    return countInView();
  }
  // Each poll scrolls again before it counts, so a page that has grown in the meantime is followed
  // to its end.
  await expect.poll(scrollOn).toBeGreaterThan(2);

  await page.getByRole('textbox', { name: '留言' }).fill('竹竿已经插上了');
  await page.getByRole('button', { name: '发送' }).click();
  await expect(page.getByText('评论成功')).toBeVisible();
  // This poll doesn't scroll. Were the page to jump up after the comment, the count would stay too
  // low.
  await expect.poll(countInView).toBeGreaterThan(2);
});

test('a pilot gets a login as a user on the way to a comment, and stays at the article', async ({
  page,
  sandbox,
}) => {
  const [article] = sandbox.world.articles;
  await startAt(page, sandbox, `/news/${article.id}`, 'pilot');
  await page.getByRole('textbox', { name: '留言' }).fill('竹竿已经插上了');
  await press(page, '发送');
  // No code is entered on this way: the login as a user comes about by this press alone, and the
  // text is still in the field when it is sent.
  await press(page, '去登录');
  await expect(page.getByText('登录成功')).toBeVisible();
  await press(page, '发送');
  await expect(page.getByText('评论成功')).toBeVisible();
  expect(article.comments[0].content).toBe('竹竿已经插上了');
  await press(page, '返回');
  // One step back leads to the pilot's home, so the login may leave no page of its own in between.
  await expect(page).toHaveURL(/pilot$/);
});

test('a pilot who logs in as somebody else comes back to the article and the comment', async ({
  page,
  sandbox,
}) => {
  const { articles, ready } = sandbox.world;
  const [article] = articles;
  await startAt(page, sandbox, `/news/${article.id}`, 'pilot');
  await page.getByRole('textbox', { name: '留言' }).fill('竹竿已经插上了');
  await press(page, '发送');
  // Refuses the quick way to a login, so the app has to ask for a code. It is set after the start,
  // which therefore runs undisturbed.
  await page.route('**/login/refresh', (route) =>
    route.fulfill({ json: { code: 400, message: '请重新验证手机号' } }),
  );
  await press(page, '去登录');
  await enterCode(page, sandbox, ready.user.phone);
  await expect(page.getByText('登录成功')).toBeVisible();
  await press(page, '发送');
  await expect(page.getByText('评论成功')).toBeVisible();
  // The author is the user who has just entered the code, not the pilot who wrote the text.
  expect(article.comments[0]).toMatchObject({ content: '竹竿已经插上了', author: ready.user });
  await press(page, '返回');
  await expect(page).toHaveURL(/pilot$/);
});
