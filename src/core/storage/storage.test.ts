/*
 * Runs the storage functions through their public exports against the browser storage of the test
 * environment. Before each test the clock is fixed and localStorage emptied, but the role objects,
 * the epochs and the window's own role aren't reset here. Tests of epochs therefore compare with a
 * value read just before, and the test of a missing role has to come before those that set one.
 */
import {
  appKV,
  getCurrentRole,
  getRoleStorage,
  getSessionEpoch,
  isPrivacyConsented,
  isRoleLoggedIn,
  setCurrentRole,
  setPrivacyConsented,
} from '@/core/storage';

const HOUR = 3_600_000;
const NOW = 1_700_000_000_000;
const user = getRoleStorage('user');
const pilot = getRoleStorage('pilot');

beforeEach(() => {
  localStorage.clear();
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
});

test('only the exact text counts as consent', () => {
  for (const text of ['1', 'TRUE', '']) {
    appKV.set('privacy_consent_accepted', text);
    expect(isPrivacyConsented()).toBe(false);
  }
  setPrivacyConsented();
  expect(isPrivacyConsented()).toBe(true);
});

test('a missing or foreign current role reads as user', () => {
  expect(getCurrentRole()).toBe('user');
  // Written past setCurrentRole, so the window still has no role of its own and the stored text is
  // what gets judged.
  appKV.set('hyyt/app/current_role', 'admin');
  expect(getCurrentRole()).toBe('user');
  setCurrentRole('pilot');
  expect(getCurrentRole()).toBe('pilot');
});

test('a page that the browser has kept goes on in its own role', () => {
  // This also notes the role in the module's memory, from where the pageshow listener writes it
  // back over the "pilot" set below.
  setCurrentRole('user');
  // As a later page of the same window does.
  sessionStorage.setItem('hyyt/app/current_role', 'pilot');
  // The persisted flag marks a page that comes back from the browser's cache instead of being
  // loaded. A plain Event has no such field, so it is assigned by hand.
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  expect(getCurrentRole()).toBe('user');
});

test('a session without refresh token or expiry drops the old refresh token and keeps the old expiry', () => {
  user.setSession({ token: 'a', refreshToken: 'r', accessExpiresIn: 3600 });
  expect(user.getAccessExpiresAt()).toBe(NOW + HOUR);
  // The empty refresh token removes "r", while an expiry of 0 seconds is skipped, so the hour
  // counted from the first call still stands.
  user.setSession({ token: 'b', refreshToken: '', accessExpiresIn: 0 });
  expect(user.getAccessToken()).toBe('b');
  expect(user.getRefreshToken()).toBeNull();
  expect(user.getAccessExpiresAt()).toBe(NOW + HOUR);
});

test('unreadable items read as nothing', () => {
  // "{" makes JSON.parse throw, and "abc" becomes NaN; both must end as null and not as an error.
  user.setItem('auth/user_info', '{');
  user.setItem('auth/access_expires_at', 'abc');
  expect(user.getJSON('auth/user_info')).toBeNull();
  expect(user.getJSON('never written')).toBeNull();
  expect(user.getAccessExpiresAt()).toBeNull();
});

test('clearing a session leaves the other role and the app keys alone', () => {
  for (const storage of [user, pilot]) {
    storage.setSession({ token: 't', refreshToken: 'r', accessExpiresIn: 60 });
    storage.setJSON('auth/user_info', { nickname: '张三' });
  }
  setCurrentRole('user');
  setPrivacyConsented();
  // Read before the clearing, since epochs only count up and their absolute value depends on the
  // tests that ran earlier.
  const pilotEpoch = getSessionEpoch('pilot');
  const userEpoch = getSessionEpoch('user');

  user.clearSession();

  expect([user.getAccessToken(), user.getRefreshToken(), user.getAccessExpiresAt()]).toEqual([
    null,
    null,
    null,
  ]);
  expect(user.getItem('auth/user_info')).toBeNull();
  expect(pilot.getRefreshToken()).toBe('r');
  expect(pilot.getJSON('auth/user_info')).toEqual({ nickname: '张三' });
  expect(appKV.getString('hyyt/app/current_role')).toBe('user');
  expect(isPrivacyConsented()).toBe(true);
  expect(getSessionEpoch('user')).not.toBe(userEpoch);
  expect(getSessionEpoch('pilot')).toBe(pilotEpoch);
});

test('removing by prefix spares keys that only look alike', () => {
  // The two keys differ right after "hyyt": an underscore here, a slash in the prefix. A looser
  // match would log the person out.
  appKV.set('hyyt_user_access_token', 't');
  appKV.set('hyyt/user/draft', 'd');
  appKV.removeByPrefix('hyyt/user/');
  expect(appKV.getString('hyyt_user_access_token')).toBe('t');
  expect(appKV.getString('hyyt/user/draft')).toBeUndefined();
});

// Each row gives the stored token, the stored expiry and the expected answer; null leaves the item
// unwritten. An expiry must lie after the present to count, so NOW + 1 is logged in and NOW isn't,
// while 0 is treated like no expiry at all.
test.each([
  ['no token', null, String(NOW + HOUR), false],
  ['an empty token', '', null, false],
  ['a token without expiry', 't', null, true],
  ['an expiry of 0', 't', '0', true],
  ['an expiry ahead', 't', String(NOW + 1), true],
  ['an expiry that is reached', 't', String(NOW), false],
])('the login state with %s', (_name, token, expiresAt, expected) => {
  if (token !== null) appKV.set('hyyt_user_access_token', token);
  if (expiresAt !== null) user.setItem('auth/access_expires_at', expiresAt);
  expect(isRoleLoggedIn('user')).toBe(expected);
});
