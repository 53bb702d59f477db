import { APP_SCHEME } from '@/core/settings';
import { isPrivacyConsented } from '@/core/storage';
import { parseURL } from './deep-link';

/** Links that name their page in the query, or none at all. */
const APP_LINK = new RegExp(`^${APP_SCHEME}:/*(deeplink)?/*([?#]|$)`, 'i');

/** Of this run. The browser's back button can make the root view anew, with the first link. */
export const followedLinks = new Set<string>();

/** The payment app returns with such an address; the payment kit reads the result by itself. */
export function isAlipaySafepayCallback(pathOrUrl: string): boolean {
  return /safepay/i.test(pathOrUrl);
}

/** Each link is followed once, and none before the consent. */
export function isToFollow(url: string): boolean {
  return isPrivacyConsented() && !isAlipaySafepayCallback(url) && !followedLinks.has(url);
}

/** Every path that the system hands to the router passes here first; null keeps the router still. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }) {
  if (isAlipaySafepayCallback(path)) return null;
  // The router would lay a page of its own above the open one, and then another home.
  const isIgnored = APP_LINK.test(path) && !(isToFollow(path) && parseURL(path));
  return isIgnored && !initial ? null : path;
}
