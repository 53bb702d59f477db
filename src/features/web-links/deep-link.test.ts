/*
 * Gives app links to handleDeepLink and checks the address that reaches the mocked router, or that
 * none does.
 */
import { router } from 'expo-router';
import { handleDeepLink } from './deep-link';

jest.mock('expo-router', () => ({ router: { dismissTo: jest.fn() } }));

const dismissTo = jest.mocked(router.dismissTo);
const LONG = 'a'.repeat(300);

beforeEach(() => dismissTo.mockReset());

// In %252Fuser the query parser undoes one layer of escaping and the path code the next. A
// repeated id keeps its first place but takes the last value, so id=1 and id=2 give id=2 ahead of
// "from". The id=lost goes missing because the link is read only up to its second question mark.
test.each([
  ['page=/profile/real-name-auth&authToken=t', '/profile/real-name-auth?authToken=t'],
  [`page=/profile/x&authToken=${LONG}`, `/profile/x?authToken=${LONG.slice(0, 256)}`],
  ['page=%252Fuser%252Fmall', '/user/mall'],
  ['page=profile/settings', '/profile/settings'],
  ['page=/user/../profile/settings', '/profile/settings'],
  ['page=/../../user//./mall', '/user/mall'],
  ['page=/chat-demo/', '/chat-demo'],
  ['page=/news/1&id=1&token=t&id=2&from=短信', '/news/1?id=2&from=%E7%9F%AD%E4%BF%A1'],
  ['page=/news/1?id=lost', '/news/1'],
  ['page=/user/mall%3Ftoken%3Dt%23x', '/user/mall'],
  ['page=/user/mall%2523x', '/user/mall'],
])('the link with %s opens %s', (query, target) => {
  expect(handleDeepLink(`derezir://deeplink?${query}`)).toBe(true);
  expect(dismissTo).toHaveBeenCalledWith(target);
});

// "/profile" lacks the slash that its prefix ends in, and "/user/.." shrinks to "/".
test.each(['', '?', '?page=', '?id=1', '?page=/settings', '?page=/profile', '?page=/user/..'])(
  'the link ending in "%s" is refused',
  (ending) => {
    expect(handleDeepLink(`derezir://deeplink${ending}`)).toBe(false);
    expect(dismissTo).not.toHaveBeenCalled();
  },
);

test('a failed navigation is logged without the parameters', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  dismissTo.mockImplementation(() => {
    throw new Error('not ready');
  });
  expect(handleDeepLink('derezir://deeplink?page=/profile/x&authToken=secret')).toBe(false);
  expect(warn.mock.calls.flat().join(' ')).not.toContain('secret');
});
