/*
 * Answers requests for three web sites: the product's own, that of the push vendor and that of the
 * map vendor. Each of them picks a page by the address alone, without looking at the request's
 * method, and ends the response once, either with HTML and status 200 or with a short text and
 * status 404. Only the liveness page depends on the world.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { downloadPage } from './site/download';
import { livenessGonePage, livenessPage } from './site/liveness';
import { navigationPage } from './site/navigation';
import { openInAppPage } from './site/open-in-app';
import { pilotCoursePage } from './site/pilot-course';
import { privacyPage } from './site/privacy';
import { pushPolicyPage } from './site/push-policy';
import { servicePage } from './site/service';
import type { World } from './world';

const LIVENESS_PATH = '/liveness/';
/**
 * Matches the whole path: `/store/12` and `/invite` fit, `/store/` and `/store/12/edit` don't.
 */
const SHARED_LINK = /^\/((store|product|pilot|order)\/[^/]+|invite)$/;

/** The product's web site. */
export function answerWebSite(world: World, request: IncomingMessage, response: ServerResponse) {
  // Without its query, `/invite?code=1` counts as `/invite`.
  const [path = ''] = (request.url ?? '').split('?');
  if (path === '/service.html') return sendPage(response, servicePage);
  if (path === '/privacy.html') return sendPage(response, privacyPage);
  if (path === '/download') return sendPage(response, downloadPage);
  if (path === '/pilot-course') return sendPage(response, pilotCoursePage);
  if (path.startsWith(LIVENESS_PATH)) {
    // The rest of the path is the key of the check. An unknown one still gets a page with status
    // 200, which says so.
    const check = world.livenessChecks.find(path.slice(LIVENESS_PATH.length));
    return sendPage(response, check ? livenessPage(check) : livenessGonePage);
  }
  if (SHARED_LINK.test(path)) return sendPage(response, openInAppPage);
  sendMissing(response);
}

/** The web site of the push vendor. */
export function answerPushVendorSite(request: IncomingMessage, response: ServerResponse) {
  if (request.url === '/page/policy') return sendPage(response, pushPolicyPage);
  sendMissing(response);
}

/** The map vendor's web page for directions. */
export function answerMapSite(request: IncomingMessage, response: ServerResponse) {
  // Without a question mark `query` is undefined, which gives empty parameters.
  const [path, query] = (request.url ?? '').split('?');
  if (path === '/navigation') return sendPage(response, navigationPage(new URLSearchParams(query)));
  sendMissing(response);
}

function sendPage(response: ServerResponse, html: string) {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(html);
}

function sendMissing(response: ServerResponse) {
  response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('没有这个页面');
}
