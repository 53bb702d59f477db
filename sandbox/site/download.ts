import { page } from './page';

/** Where the app's update dialog leads. */
export const downloadPage = page({
  title: '下载禾翼云途',
  subtitle: '民用无人机服务平台 · 用户与飞手共用一个 App',
  body: `
<div class="note"><p>您打开的是在本机运行的试用版本，这里没有安装包。要更新试用版本，请更新代码后重新执行 npm start。</p></div>

<h2>更新之前</h2>
<ul>
<li>新版本直接覆盖安装，不需要卸载；登录状态和聊天记录都会保留。</li>
<li>安装包约 60 MB，建议连接无线网络后下载。</li>
<li>正在作业的飞手，请在作业结束后再更新。</li>
</ul>

<h2>装不上怎么办</h2>
<p>先确认手机剩余空间不少于 500 MB，再重新下载一次。仍然失败时，请在 App 的「意见反馈」里告诉我们手机型号。</p>
`,
});
