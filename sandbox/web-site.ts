import type { IncomingMessage, ServerResponse } from 'node:http';
import { openInAppPage } from './site/open-in-app';
import { pilotCoursePage } from './site/pilot-course';
import { privacyPage } from './site/privacy';
import { pushPolicyPage } from './site/push-policy';
import { servicePage } from './site/service';

const SHARED_LINK = /^\/((store|product|pilot|order)\/[^/]+|invite)$/;

/** The product's web site. */
export function answerWebSite(request: IncomingMessage, response: ServerResponse) {
  const [path = ''] = (request.url ?? '').split('?');
  if (path === '/service.html') return sendPage(response, servicePage);
  if (path === '/privacy.html') return sendPage(response, privacyPage);
  if (path === '/pilot-course') return sendPage(response, pilotCoursePage);
  if (SHARED_LINK.test(path)) return sendPage(response, openInAppPage);
  sendMissing(response);
}

/** The web site of the push vendor. */
export function answerPushVendorSite(request: IncomingMessage, response: ServerResponse) {
  if (request.url === '/page/policy') return sendPage(response, pushPolicyPage);
  sendMissing(response);
}

/** The map vendor's web page for directions. */
export function answerMapSite(_request: IncomingMessage, response: ServerResponse) {
  sendMissing(response);
}

function sendPage(response: ServerResponse, html: string) {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(html);
}

function sendMissing(response: ServerResponse) {
  response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('没有这个页面');
}
