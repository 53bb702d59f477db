import { page } from './page';

/** What a shared link shows in a browser. */
export const openInAppPage = page({
  title: '请在禾翼云途 App 中打开',
  subtitle: '这是一条来自禾翼云途的分享链接',
  body: `
<h2>怎样打开</h2>
<p>复制这条链接，然后回到禾翼云途 App。App 会认出它，并询问您是否前往对应的页面。</p>
`,
});
