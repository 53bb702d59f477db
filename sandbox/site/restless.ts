/**
 * A stranger's page that asks all the time to be left for the app's mall, which may only happen once
 * somebody presses it. Like most pages it doesn't know the app, and so never tells a title.
 */
export const restlessPage = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<p>按一下本页，就会打开 App 的商城。</p>
<script>
setInterval(() => parent.postMessage({ link: 'derezir://deeplink?page=/user/mall' }, '*'), 90);
</script>
</html>`;
