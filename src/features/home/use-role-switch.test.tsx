/*
 * Checks where a role switch leads when it starts from the user role, with the session call and
 * the router mocked. Each case supplies what `switchAppRole` does and whether the pilot role has a
 * login. Two calls in a row must give one switch and one route replacement, and leave the loading
 * notice hidden.
 */
import { act, renderHook } from '@testing-library/react';
import { router } from 'expo-router';
import { loading } from '@/core/loading';
import { RoleProvider } from '@/core/navigation/role-context';
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import { switchAppRole } from '@/session';
import { useRoleSwitch } from './use-role-switch';

jest.mock('expo-router', () => ({ router: { replace: jest.fn() } }));
jest.mock('@/session', () => ({ switchAppRole: jest.fn() }));

const openUserTree = () =>
  renderHook(useRoleSwitch, {
    wrapper: ({ children }) => <RoleProvider initialRole="user">{children}</RoleProvider>,
  }).result;

beforeEach(() => {
  jest.clearAllMocks();
  localStorage.clear();
  setCurrentRole('user');
});

const becomePilot = async () => setCurrentRole('pilot');
const logInPilot = () => getRoleStorage('pilot').setSession({ token: 'token' });

// Reaching '/pilot' takes both a changed current role and a pilot login. The second case lacks the
// login, the third leaves the role unchanged, and the fourth throws.
test.each<[string, () => Promise<void>, boolean, string]>([
  ['works', becomePilot, true, '/pilot'],
  ['leads to a role without a login', becomePilot, false, '/login'],
  ['ends with the expired session', async () => {}, true, '/login'],
  ['fails', () => Promise.reject(new Error('lost')), true, '/login'],
])('a switch that %s', async (_name, switchRole, pilotLoggedIn, target) => {
  if (pilotLoggedIn) logInPilot();
  jest.mocked(switchAppRole).mockImplementation(() => {
    // Checked inside the mocked call, because the text has to be up while the switch is still
    // under way.
    expect(loading.getSnapshot().loadingText).toBe('正在切换中...');
    return switchRole();
  });
  const press = openUserTree();
  await act(async () => {
    press.current();
    press.current();
  });
  expect(jest.mocked(switchAppRole).mock.calls).toEqual([['pilot']]);
  expect(jest.mocked(router.replace).mock.calls).toEqual([[target]]);
  expect(loading.getSnapshot().visible).toBe(false);
});
