/*
 * Checks which links redirectSystemPath lets through to the router and which it answers with null.
 * Consent and followedLinks outlive a single test, so both are set anew before each.
 */
import { resetPrivacyConsent, setPrivacyConsented } from '@/core/storage';
import { followedLinks, redirectSystemPath } from './system-path';

const MALL = 'derezir://deeplink?page=/user/mall';
const REFUSED = 'derezir://deeplink?page=/settings';

beforeEach(() => {
  setPrivacyConsented();
  followedLinks.clear();
});

// A path such as profile/settings is no deeplink address and passes unchecked. The other links
// must name an allowed page, and the payment return is held back.
test.each([
  [MALL, true],
  ['derezir://profile/settings', true],
  [REFUSED, false],
  ['derezir://deeplink', false],
  ['derezir://', false],
  ['derezir://SafePay/?result=9000', false],
])('the running app turns to %s: %s', (path, moves) => {
  expect(redirectSystemPath({ path, initial: false })).toBe(moves ? path : null);
});

test('a link that was followed before, or comes before the consent, leaves the open page on top', () => {
  followedLinks.add(MALL);
  expect(redirectSystemPath({ path: MALL, initial: false })).toBeNull();
  followedLinks.clear();
  resetPrivacyConsent();
  expect(redirectSystemPath({ path: MALL, initial: false })).toBeNull();
});

// The same refused link gives null when the app is already running.
test('only a start needs a page, whatever the link', () => {
  expect(redirectSystemPath({ path: REFUSED, initial: true })).toBe(REFUSED);
});
