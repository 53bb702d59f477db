/*
 * Chooses the page for a request by its path, for the product's site, the app's own pages, a
 * stranger's site and the vendors' pages. The openers build their bridge page once and return a
 * handler that keeps it; the other two functions handle a request directly. Handlers pass their
 * HTML, or undefined when nothing fits, to one sender that turns the latter into a 404.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Answer, send } from '../http/answer';
import { CONTRACT_PATH, IMAGES_PATH, type Origins } from '../http/origins';
import type { World } from '../world/world';
import { bridgePage } from './bridge';
import { contractPage } from './contract';
import { downloadPage } from './download';
import { livenessGonePage, livenessPage } from './liveness';
import { missingPage } from './missing';
import { navigationPage } from './navigation';
import { noFlyMapPage } from './no-fly-map/page';
import { openInAppPage } from './open-in-app';
import { pilotCoursePage } from './pilot-course';
import { privacyPage } from './privacy';
import { pushPolicyPage } from './push-policy';
import { restlessPage } from './restless';
import { servicePage } from './service';

/**
 * Paths are compared exactly, which is why the map is listed with and without its last slash.
 */
const PAGES = new Map([
  ['/', downloadPage],
  ['/service.html', servicePage],
  ['/privacy.html', privacyPage],
  ['/download', downloadPage],
  ['/pilot-course', pilotCoursePage],
  ['/caacnofly/map', noFlyMapPage],
  ['/caacnofly/map/', noFlyMapPage],
]);
const LIVENESS_PATH = '/liveness/';
/**
 * Takes /store/12 and /invite, but neither /store/ nor /store/12/more.
 */
const SHARED_LINK = /^\/((store|product|pilot|order)\/[^/]+|invite)$/;

/** The product's web site. */
export function answerWebSite(world: World, request: IncomingMessage, response: ServerResponse) {
  const [path] = splitUrl(request);
  if (path.startsWith(LIVENESS_PATH)) {
    // What follows the prefix is the id of the check. An unknown one gets a page of its own with
    // status 200, not the 404.
    const check = world.livenessChecks.find(path.slice(LIVENESS_PATH.length));
    return sendPage(response, check ? livenessPage(check) : livenessGonePage);
  }
  sendPage(response, SHARED_LINK.test(path) ? openInAppPage : PAGES.get(path));
}

/** The app's own web pages: whoever knows the address of a contract may read it. */
export function openOwnSite(world: World, urls: Origins<string>): Answer {
  const answerBridge = openBridgeSite('自有页面', urls);
  return (request, response) => {
    const [path] = splitUrl(request);
    if (!path.startsWith(CONTRACT_PATH)) return answerBridge(request, response);
    const token = path.slice(CONTRACT_PATH.length);
    // Orders without an acceptance give undefined here, which never equals the token from the
    // path.
    const order = world.droneOrders.find(({ acceptance }) => acceptance?.contractToken === token);
    const imagesUrl = urls.api + IMAGES_PATH;
    // Without a matching order this passes undefined on, and so ends in the 404.
    sendPage(response, order?.acceptance && contractPage(order, order.acceptance, imagesUrl));
  };
}

/**
 * Adds two badly behaved pages to the bridge page: one that gives no answer, and one that keeps
 * sending messages to its parent.
 */
export function openForeignSite(urls: Origins<string>): Answer {
  const answerBridge = openBridgeSite('外部页面', urls);
  return (request, response) => {
    const [path] = splitUrl(request);
    // Whoever asks waits for ever.
    if (path === '/silent') return;
    if (path === '/restless') return sendPage(response, restlessPage);
    answerBridge(request, response);
  };
}

/** The app's own site and a stranger's both have this page. */
function openBridgeSite(name: string, urls: Origins<string>): Answer {
  const page = bridgePage(name, urls);
  return (request, response) =>
    sendPage(response, splitUrl(request)[0] === '/bridge' ? page : undefined);
}

/** The push vendor's policy, and the map vendor's directions. */
export function answerVendorSite(request: IncomingMessage, response: ServerResponse) {
  const [path, query] = splitUrl(request);
  if (path === '/page/policy') return sendPage(response, pushPolicyPage);
  // Without a question mark in the address the query is undefined, which makes empty parameters.
  if (path === '/navigation') return sendPage(response, navigationPage(new URLSearchParams(query)));
  sendPage(response);
}

/**
 * Gives the path and then the query: /navigation?a=1 becomes /navigation and a=1.
 */
const splitUrl = ({ url = '' }: IncomingMessage) => url.split('?');

function sendPage(response: ServerResponse, html?: string) {
  send(response, html ? 200 : 404, 'html', html ?? missingPage);
}
