/*
 * Builds a page with which one can send messages to the app by hand and read what comes back. Each
 * button carries its whole message as JSON in its value; the script parses it on a click and posts
 * it through window.ReactNativeWebView. Nothing waits for a particular answer: responses arrive as
 * HYYT_BRIDGE_RESPONSE events and are listed with the newest on top. The app's context takes a
 * separate way, through window.__HYYT_APP__ and the HYYT_APP_READY event.
 */
import { escapeHtml } from '../http/escape-html';
import type { Origins } from '../http/origins';
import { page } from './page';

/**
 * The hint that there are no answers yet hangs on :empty, so the list in the body must stay
 * without even a space between its tags.
 */
const STYLE = `
.buttons { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; margin: 0 0 12px; }
.buttons > * { min-height: 48px; padding: 10px 12px; border: 1px solid #D8D8D3; border-radius: 12px; background: #FFFFFF; color: inherit; font: inherit; font-size: 15px; text-align: center; text-decoration: none; cursor: pointer; }
output, #answers { display: block; margin: 0; padding: 0; list-style: none; font-size: 13px; }
output, #answers li { margin: 0 0 8px; padding: 10px 12px; border-radius: 8px; background: #FFFFFF; }
#answers:empty::before { content: '还没有回答'; color: #5F636A; }
`;

/**
 * showContext runs both at once and on the event, because the context may be there already or come
 * later. toText replaces a filled accessToken at any depth, so the page shows that a token came
 * but not its value. Only messages with an action get a channel and a requestId, counted from 1
 * after each load; OPEN_CHAT has a type instead and goes out as it stands. Answers are set as
 * textContent, so markup in them is shown and not run.
 */
const SCRIPT = `
const context = document.querySelector('output');
const answers = document.querySelector('#answers');
const toText = (value) =>
  JSON.stringify(value, (name, it) => (name === 'accessToken' && it ? '（已收到，不显示）' : it));

// On phones the app has put it here before this script runs.
function showContext() {
  context.textContent = window.__HYYT_APP__ ? toText(window.__HYYT_APP__) : '没有收到';
}
addEventListener('HYYT_APP_READY', showContext);
showContext();

addEventListener('HYYT_BRIDGE_RESPONSE', ({ detail }) => {
  const answer = document.createElement('li');
  answer.textContent = toText(detail);
  answers.prepend(answer);
});

let requestId = 0;
for (const button of document.querySelectorAll('button')) {
  button.addEventListener('click', () => {
    const message = JSON.parse(button.value);
    if (message.action) Object.assign(message, { channel: 'HYYT', requestId: ++requestId });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
    else alert('请在禾翼云途 App 中打开本页');
  });
}
`;

/** Tries whatever a page can ask of the app that shows it. */
export function bridgePage(name: string, urls: Origins<string>): string {
  // The keys are the button labels, in the order shown. The payloads differ on purpose in shape:
  // openExternal gets an object once and a bare string once, the title has spaces around it, and
  // 'fly' has no payload at all.
  const requests = {
    读取应用信息: { action: 'getAppContext' },
    修改标题: { action: 'setTitle', payload: ' 新的标题 ' },
    弹出提示: { action: 'toast', payload: { message: '来自网页的提示' } },
    打开外部网页: { action: 'openExternal', payload: { url: `${urls.site}/pilot-course` } },
    打开无效地址: { action: 'openExternal', payload: 'file:///etc/hosts' },
    未知操作: { action: 'fly' },
    打开聊天: { type: 'OPEN_CHAT', data: 'C2Cservice' },
    关闭页面: { action: 'close' },
  };
  // Plain links, which don't pass through the button handler: they test navigation, with the same
  // path on two origins and one address that isn't a web page.
  const links = {
    自有页面: `${urls.pages}/bridge`,
    外部页面: `${urls.foreign}/bridge`,
    不存在的页面: `${urls.pages}/missing`,
    拨打电话: 'tel:4000000000',
  };
  // JSON is full of double quotes, which would end the attribute early. The browser undoes the
  // escaping, so button.value is the exact JSON again.
  const buttons = Object.entries(requests).map(
    ([label, message]) =>
      `<button value="${escapeHtml(JSON.stringify(message))}">${label}</button>`,
  );
  const anchors = Object.entries(links).map(([label, url]) => `<a href="${url}">${label}</a>`);
  // The script stands last because it looks up the output, the list and the buttons as soon as it
  // runs.
  return page({
    title: name,
    subtitle: '网页与 App 的通信',
    body: `
<style>${STYLE}</style>
<h2>App 告诉本页的信息</h2>
<output></output>
<h2>向 App 提出请求</h2>
<div class="buttons">${buttons.join('')}</div>
<h2>App 的回答</h2>
<ol id="answers"></ol>
<h2>链接</h2>
<div class="buttons">${anchors.join('')}</div>
<script>${SCRIPT}</script>`,
  });
}
