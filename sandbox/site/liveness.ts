/*
 * Renders a page whose three links all lead back to the check's callback address. The choice
 * travels solely as the authToken in that address: the token for passed, the token for failed, or
 * none for a cancelled check. A second, fixed page serves a check that is over.
 */
import { escapeHtml } from '../http/escape-html';
import type { LivenessCheck } from '../world/liveness-checks';
import { page } from './page';

/**
 * The first link gets the strong colour, so the order of the links below decides which one stands
 * out.
 */
const STYLE = `
.choices { display: grid; gap: 12px; margin: 28px 0 0; }
.choices a { display: block; padding: 12px; border-radius: 12px; background: #FFFFFF; text-align: center; text-decoration: none; }
.choices a:first-child { background: #C9652A; color: #FFFFFF; font-weight: 600; }
`;

/** Stands in for the camera: whoever tries the app decides how the verification ends. */
export function livenessPage({ cardName, callbackUrl, tokens }: LivenessCheck): string {
  // Escaping is needed since the address may hold an & before authToken.
  const link = (text: string, token?: string) =>
    `<a href="${escapeHtml(returnAddress(callbackUrl, token))}">${text}</a>`;
  return page({
    title: '人脸识别',
    subtitle: `核验 ${escapeHtml(cardName)} 本人`,
    body: `
<style>${STYLE}</style>
<h2>请选择这次核验的结果</h2>
<p>选择之后会回到禾翼云途 App。</p>
<div class="choices">
${link('认证通过', tokens.passed)}
${link('认证不通过', tokens.failed)}
${link('取消认证')}
</div>
<div class="note"><p>正式版本在这里打开摄像头进行活体检测。您打开的是在本机运行的试用版本，不会拍摄，也不会核对证件。</p></div>
`,
  });
}

/**
 * Holds nothing of a particular check, so one text built at import serves every request.
 */
export const livenessGonePage = page({
  title: '人脸识别',
  subtitle: '这次核验已经结束',
  body: '<h2>怎样继续</h2><p>请返回禾翼云途 App，重新发起实名认证。</p>',
});

/** Adds the token as the address stands: the app compares its beginning. */
function returnAddress(callbackUrl: string, token?: string): string {
  // Throws if callbackUrl isn't an absolute address.
  const url = new URL(callbackUrl);
  // Appends to the query as text, because searchParams would write the existing part anew and
  // might change its encoding. With the token abc, '?id=7' becomes '?id=7&authToken=abc', and an
  // empty query becomes '?authToken=abc'. A fragment stays behind the query.
  if (token) url.search += `${url.search ? '&' : '?'}authToken=${token}`;
  return url.href;
}
