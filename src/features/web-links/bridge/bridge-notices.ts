import { getOwnPlaces } from '@/features/web-links/host-rules';
import type { PageNotice } from '@/platform/web-view';
import type { WebViewAppContext } from './app-context';
import { WEBVIEW_BRIDGE_CHANNEL } from './bridge-message';

const READY_EVENT = 'HYYT_APP_READY';
const RESPONSE_EVENT = 'HYYT_BRIDGE_RESPONSE';

/** The app's answer to a page, without the channel. */
export interface BridgeResponse {
  action: string;
  requestId: string | number;
  payload?: unknown;
  error?: string;
}

export const toContextNotice = (context: WebViewAppContext): PageNotice => ({
  script: buildInjectedAppContextScript(context),
  event: READY_EVENT,
  detail: context,
});

export const toResponseNotice = (response: BridgeResponse): PageNotice => ({
  script: buildBridgeResponseScript(response),
  event: RESPONSE_EVENT,
  // Without what JSON leaves out, as the script has it.
  detail: JSON.parse(toResponseJson(response)),
});

/**
 * Phones run it in every page that the view comes to, so it first looks whether that is one of the
 * app's own. It calls no method for that: a stranger's page may have replaced any of them, and a
 * function can read the text of its caller, which holds the token.
 */
export function buildInjectedAppContextScript(context: WebViewAppContext): string {
  return `(function (places) {
  function isOwn(place) {
    var end = place.host;
    var start = location.host.length - end.length;
    if (location.protocol !== 'https:' && location.protocol !== place.protocol) return false;
    if (start < 0 || (start > 0 && location.host[start - 1] !== '.')) return false;
    for (var i = 0; i < end.length; i++) if (location.host[start + i] !== end[i]) return false;
    return true;
  }
  for (var i = 0; i < places.length; i++) {
    if (!isOwn(places[i])) continue;
    window.__HYYT_APP__ = ${toLiteral(JSON.stringify(context))};
    ${fireEvent(READY_EVENT, 'window.__HYYT_APP__')}
    break;
  }
})(${toLiteral(JSON.stringify(getOwnPlaces(context.role)))});
true;`;
}

export function buildBridgeResponseScript(response: BridgeResponse): string {
  return `${fireEvent(RESPONSE_EVENT, toLiteral(toResponseJson(response)))} true;`;
}

const fireEvent = (name: string, detail: string) =>
  `window.dispatchEvent(new CustomEvent('${name}', { detail: ${detail} }));`;

const toResponseJson = (response: BridgeResponse) =>
  JSON.stringify({ channel: WEBVIEW_BRIDGE_CHANNEL, ...response });

/** Older phones take these two signs, which JSON allows in a text, for the end of a line. */
const toLiteral = (json: string) =>
  json.replace(/[\u2028\u2029]/g, (sign) => (sign === '\u2028' ? '\\u2028' : '\\u2029'));
