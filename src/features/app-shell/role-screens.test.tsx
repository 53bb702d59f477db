/*
 * Checks that a page restored by the browser starts the window anew once its account has gone.
 */
import { render } from '@testing-library/react';
import { getRoleStorage, USER_INFO_KEY } from '@/core/storage';
import { startWindowAnew } from '@/platform/other-windows';
import { clearRoleSession } from '@/session';
import { RoleScreens } from './role-screens';

// The screens count as in front, so their listeners are set up on the first render.
jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('./start-up/start-services', () => ({ serveCurrentRole() {} }));
// Only the restart is replaced; the rest of the module stays real.
jest.mock('@/platform/other-windows', () => ({
  ...jest.requireActual('@/platform/other-windows'),
  startWindowAnew: jest.fn(),
}));

test('a page that the browser has kept over a logout shows nothing of the person any more', () => {
  getRoleStorage('user').setJSON(USER_INFO_KEY, { userId: '1' });
  render(<RoleScreens role="user">{null}</RoleScreens>);
  // A plain Event has no persisted field, so it is added by hand.
  const comeBack = () =>
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  comeBack();
  expect(startWindowAnew).not.toHaveBeenCalled();
  clearRoleSession('user');
  comeBack();
  expect(startWindowAnew).toHaveBeenCalledTimes(1);
});
