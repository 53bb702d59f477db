/*
 * Draws the test checkout, where a person picks the outcome of a payment. The channel decides the
 * colour, the name and the list of choices, which become buttons carrying their outcome as value.
 * The script in the page posts the chosen outcome together with the id from the page's address,
 * and shows what the service answers.
 */
import { escapeHtml } from '../http/escape-html';
import type { Channel, PayOrder } from '../world/payments';
import { barePage } from './page';

interface Choice {
  outcome: string;
  label: string;
  /**
   * True for processing as well as for paid: the money can be gone while the result is still
   * pending.
   */
  takesMoney: boolean;
}

/**
 * The order is the order of the buttons, and the style fills the first one with the channel's
 * colour.
 */
const ALIPAY_CHOICES: Choice[] = [
  { outcome: 'paid', label: '支付成功', takesMoney: true },
  { outcome: 'processing', label: '支付处理中', takesMoney: true },
  { outcome: 'cancelled', label: '取消支付', takesMoney: false },
  { outcome: 'failed', label: '支付失败', takesMoney: false },
];

/** How a payment can end. Only WeChat may refuse to take it over. */
export const CHOICES: Record<Channel, Choice[]> = {
  alipay: ALIPAY_CHOICES,
  wechat: [...ALIPAY_CHOICES, { outcome: 'refused', label: '微信拒绝受理', takesMoney: false }],
};

const CHANNELS = {
  wechat: { name: '微信支付', colour: '#087F45' },
  alipay: { name: '支付宝', colour: '#1466D9' },
};

const STYLE = `
:root { color-scheme: light; }
* { box-sizing: border-box; }
body { max-width: 480px; min-height: 100vh; margin: 0 auto; padding: 16px 20px 28px; background: #F5F5F3; color: #1C1D20; font: 15px/1.6 -apple-system, 'PingFang SC', 'Noto Sans SC', 'Microsoft YaHei', sans-serif; overflow-wrap: anywhere; }
h1 { margin: 0; font-size: 15px; font-weight: 400; text-align: center; }
.amount { margin: 4px 0 24px; font-size: 40px; font-weight: 600; line-height: 1.3; text-align: center; font-variant-numeric: tabular-nums; }
.amount small { margin-right: 4px; font-size: 24px; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 12px 20px; margin: 0 0 24px; padding: 18px 16px; border-radius: 12px; background: #FFFFFF; }
dt { color: #5F636A; }
dd { margin: 0; text-align: right; }
h2 { margin: 0 0 12px; font-size: 15px; }
.choices { display: grid; gap: 10px; }
button { min-height: 48px; border: 1px solid #D8D8D3; border-radius: 12px; background: #FFFFFF; color: inherit; font: inherit; cursor: pointer; }
button:first-child { border: 0; background: var(--channel); color: #FFFFFF; font-weight: 600; }
button:disabled { opacity: 0.5; }
[role=status] { min-height: 24px; margin: 16px 0; text-align: center; }
.note { margin: 0; color: #5F636A; font-size: 13px; text-align: center; }
`;

/**
 * The id is the last part of the path, so the page has to be served at an address that ends with
 * it. The buttons are disabled before the request, so a second click sends nothing. They stay
 * disabled after code 0; another code shows its message, and a failed request or an answer that
 * isn't JSON shows the text in the catch, and both enable them again for a new try.
 */
const SCRIPT = `
const buttons = document.querySelectorAll('button');
const status = document.querySelector('[role=status]');
const id = location.pathname.split('/').pop();
async function choose(outcome) {
  for (const button of buttons) button.disabled = true;
  try {
    const body = JSON.stringify({ id, outcome });
    const answer = await (await fetch('/pay/choose', { method: 'POST', body })).json();
    status.textContent = answer.code === 0 ? '已提交，请返回应用' : answer.message;
    if (answer.code === 0) return;
  } catch {
    status.textContent = '无法连接支付服务，请重试';
  }
  for (const button of buttons) button.disabled = false;
}
for (const button of buttons) button.addEventListener('click', () => choose(button.value));
addEventListener('keydown', ({ key }) => key === 'Escape' && choose('cancelled'));
`;

/**
 * Not the shared page of the same name: this one has neither its header nor its style.
 */
const page = (body: string) => barePage({ title: '收银台', style: STYLE, body });

/** Where whoever tries the app decides how a payment ends. */
export function paymentWindowPage({ channel, outTradeNo, bill }: PayOrder): string {
  const { name, colour } = CHANNELS[channel];
  const buttons = CHOICES[channel].map(
    ({ outcome, label }) => `<button value="${outcome}">${label}</button>`,
  );
  // The amount is in hundredths of a yuan: 12345 is shown as 123.45, and 500 as 5.00. The bill's
  // title is plain text and has to be escaped before it goes into the markup.
  return page(`
<main style="--channel: ${colour}">
<h1>向禾翼云途付款</h1>
<p class="amount"><small>¥</small>${(bill.amount / 100).toFixed(2)}</p>
<dl>
<dt>商品</dt><dd>${escapeHtml(bill.title)}</dd>
<dt>支付方式</dt><dd>${name}</dd>
<dt>支付单号</dt><dd>${outTradeNo}</dd>
</dl>
<h2>请选择这笔支付的结果</h2>
<div class="choices">${buttons.join('')}</div>
<p role="status"></p>
<p class="note">这是本机的测试收银台，不会产生真实扣款。</p>
</main>
<script>${SCRIPT}</script>`);
}

/**
 * Built once at load, since it depends on no order.
 */
export const staleWindowPage = page('<main><h1>没有找到这笔支付，请返回应用重试。</h1></main>');
