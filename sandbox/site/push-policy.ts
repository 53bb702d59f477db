import { page } from './page';

/** Stands where the push vendor's own page is linked from the consent dialog. */
export const pushPolicyPage = page({
  title: '推送服务隐私说明',
  subtitle: '本机试用页面，并非友盟发布的政策',
  body: `
<div class="note"><p>正式版本从这里打开友盟官方网站上的《友盟隐私权政策》。您打开的是在本机运行的试用版本，因此由本页代替。</p></div>

<h2>本机试用时发生了什么</h2>
<p>推送和统计由这台电脑上的本地服务模拟，没有信息发往友盟或手机厂商。在您点击「同意」之前，App 也不会与本地推送服务通信。</p>

<h2>本地服务收到的信息</h2>
<ul>
<li>为这个浏览器随机生成的推送标识；</li>
<li>登录后绑定的别名，即您的用户编号和登录手机号，用于把通知送到正确的设备；</li>
<li>使用统计事件，例如打开了哪个页面。</li>
</ul>
<p>这些信息只保存在内存里，本地服务停止后即被清除。</p>

<h2>如何停止接收通知</h2>
<p>退出登录后，别名随即解除绑定；您也可以在系统或浏览器的设置中关闭通知权限。</p>
`,
});
