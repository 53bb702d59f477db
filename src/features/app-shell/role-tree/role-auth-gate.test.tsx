/*
 * Runs the real role layouts in a small route tree whose screens are only texts, and checks which
 * text is in front after logins, logouts and navigation. Sessions are written straight to storage,
 * and the tests then navigate so that the gate asks again. Storage and mocks outlive a test, so
 * both are reset before the next one.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { Text } from 'react-native';
import { RoleProvider } from '@/core/navigation/role-context';
import { type AppRole, getCurrentRole, getRoleStorage, setCurrentRole } from '@/core/storage';
import { CommonLayout } from '@/features/app-shell/common-layout';
import { openRoutes } from '@/test/open-routes';
import { PilotLayout, UserLayout } from './role-tree-layout';

/**
 * In seconds, as sessions take their lifetime; the clock mock below multiplies by 1000 for
 * milliseconds.
 */
const HOUR = 3600;

/** Remembers whether it was pressed. */
function Page({ text }: { text: string }) {
  // Kept in the component, so it is lost when the screen is unmounted. That tells a kept tree from
  // a new one.
  const [pressed, setPressed] = useState(false);
  return <Text onPress={() => setPressed(true)}>{pressed ? `${text}, pressed` : text}</Text>;
}

/** Reads at once whose it is, as screens do. */
const Account = () => <Text>{`for the ${useState(getCurrentRole)[0]}`}</Text>;

const page = (text: string) => () => <Page text={text} />;

const Screens = () => <Stack screenOptions={{ headerShown: false }} />;

/** The app's route tree with a text in place of each screen. */
const openApp = (location: string) =>
  openRoutes(location, {
    './_layout.tsx': () => (
      <RoleProvider>
        <Screens />
      </RoleProvider>
    ),
    './(common)/_layout.tsx': CommonLayout,
    './(common)/login/index.tsx': page('login'),
    './(common)/login/sms.tsx': page('sms login'),
    './(common)/scan.tsx': page('scan'),
    './(common)/publish.tsx': page('publish'),
    './(common)/account.tsx': Account,
    './user/_layout.tsx': UserLayout,
    './user/(tabs)/index.tsx': page('user home'),
    './user/account.tsx': Account,
    './pilot/_layout.tsx': PilotLayout,
    './pilot/(tabs)/index.tsx': page('pilot home'),
    './pilot/account.tsx': Account,
  });

const logIn = (role: AppRole, accessExpiresIn?: number) =>
  getRoleStorage(role).setSession({ token: 'token', refreshToken: 'refresh', accessExpiresIn });

const logOut = (role: AppRole) => getRoleStorage(role).clearSession();

/**
 * Screens lower in the stack can stay in the document under a hidden ancestor, so finding the text
 * isn't enough. One match outside such an ancestor will do, and no match gives false.
 */
const shown = (text: string) => {
  const texts = screen.queryAllByText(text);
  return texts.some((element) => element.closest('[style*="display: none"]') === null);
};

beforeEach(() => {
  localStorage.clear();
  jest.restoreAllMocks();
  // The common layout names screens that this small app lacks.
  jest.spyOn(console, 'warn').mockReturnValue();
});

test.each<[string, string, string, () => void]>([
  ['no login', '/pilot', 'login', () => {}],
  ['only the other role logged in', '/pilot', 'login', () => logIn('user', HOUR)],
  [
    'an expired login',
    '/user',
    'login',
    () => {
      logIn('user', HOUR);
      // Comes after the login, so the one-hour session is already an hour past its end at the
      // mocked time.
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * HOUR * 1000);
    },
  ],
  ['a login without an end', '/user', 'user home', () => logIn('user')],
])('with %s, %s opens the %s', (_name, path, text, prepare) => {
  prepare();
  openApp(path);
  expect(shown(text)).toBe(true);
  // The login has to replace the gated page: a pushed one would leave that page to go back to.
  expect(router.canGoBack()).toBe(false);
});

test('a tree below other screens still sends its logged-out person to the login, once', () => {
  logIn('user', HOUR);
  openApp('/user');
  act(() => router.push('/scan'));
  logOut('user');
  // Clearing the session draws nothing by itself. This change of path makes the covered user tree
  // ask its guard again.
  act(() => router.push('/publish'));
  expect(shown('login')).toBe(true);

  // The path is a login path again, so the guard answers ready and the sms page isn't replaced.
  act(() => router.push('/login/sms'));
  expect(shown('sms login')).toBe(true);
});

test('who logs in after an expired session finds one new tree', () => {
  logIn('user', HOUR);
  openApp('/user');
  fireEvent.click(screen.getByText('user home'));
  expect(shown('user home, pressed')).toBe(true);
  act(() => router.push('/scan'));
  logOut('user');
  act(() => router.replace('/login'));
  act(() => router.push('/login/sms'));

  logIn('user', HOUR);
  act(() => router.dismissTo('/user'));
  // The pattern also finds the pressed text, and hidden matches count too. Exactly one unpressed
  // home means that the old tree is gone and not merely covered.
  expect(screen.queryAllByText(/user home/).map((element) => element.textContent)).toEqual([
    'user home',
  ]);
  expect(router.canGoBack()).toBe(false);
});

test("a logged-out tree below the other role's screens leaves them alone", () => {
  logIn('user', HOUR);
  openApp('/user');
  act(() => router.push('/scan'));
  logOut('user');
  act(() => router.replace('/login'));

  logIn('pilot', HOUR);
  // The user tree has no session here, but a path under the pilot's home keeps its guard from
  // redirecting.
  act(() => router.dismissTo('/pilot'));
  expect(shown('pilot home')).toBe(true);
});

test('screens belong to the role of their tree, or to the one that opened them', () => {
  logIn('user', HOUR);
  logIn('pilot', HOUR);
  // The opposite of the tree opened next, so the first check fails unless the tree sets its role
  // before its screens read it.
  setCurrentRole('pilot');
  openApp('/user/account');
  expect(shown('for the user')).toBe(true);
  act(() => router.push('/account'));
  expect(shown('for the user')).toBe(true);
  act(() => router.push('/pilot/account'));
  expect(shown('for the pilot')).toBe(true);

  // Coming back to the common page must also bring back the role that opened it, not just its
  // text.
  act(() => router.back());
  expect(getCurrentRole()).toBe('user');
});

test('a tree whose login has ended does not take the role back', () => {
  logIn('user', HOUR);
  logIn('pilot', HOUR);
  openApp('/user');
  act(() => router.push('/pilot'));
  logOut('user');
  act(() => router.back());
  expect(shown('login')).toBe(true);
  // The user tree is in front again but without a session, so it leads to a login while the stored
  // role stays the pilot's.
  expect(getCurrentRole()).toBe('pilot');
});
