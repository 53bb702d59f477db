import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { type AppRole, getCurrentRole, isRoleLoggedIn, setWindowRole } from '@/core/storage';
import { onKeptPageShown } from '@/platform/foreground';
import { onLogoutElsewhere, onOtherWindowWrite, startWindowAnew } from '@/platform/other-windows';
import { belongsToAnother, getRoleUserInfo } from '@/session';
import { serveCurrentRole } from './start-up/start-services';

interface RoleScreensProps {
  role: AppRole;
  children: ReactNode;
}

/** By page, the last ones only: no browser leads further forward. */
const openers = new Map<string, AppRole>();
const LONGEST_HISTORY = 50;

/** A page that both roles reach. It keeps the role under which it was opened. */
export function OpenersScreen({ pageKey, children }: { pageKey: string; children: ReactNode }) {
  const [role] = useState(() => {
    // The browser's forward button opens a closed page again, perhaps after a change of the role.
    const opener = openers.get(pageKey);
    return opener && isRoleLoggedIn(opener) ? opener : getCurrentRole();
  });
  useEffect(() => {
    openers.delete(pageKey);
    openers.set(pageKey, role);
    const [oldest] = openers.keys();
    if (openers.size > LONGEST_HISTORY) openers.delete(oldest);
  }, [pageKey, role]);
  return <RoleScreens role={role}>{children}</RoleScreens>;
}

/** Screens of one role and one account. Whenever they come to the front, that role becomes current. */
export function RoleScreens({ role, children }: RoleScreensProps) {
  const [userId] = useState(() => getRoleUserInfo(role)?.userId);
  const isInFront = useIsFocused();
  const [wasInFront, setWasInFront] = useState(false);

  if (isInFront !== wasInFront) {
    setWasInFront(isInFront);
    // Not in an effect: the screens below read the account as soon as they are drawn.
    if (isInFront) setWindowRole(role);
  }

  useEffect(() => {
    if (!isInFront) return;
    serveCurrentRole();
    if (!userId) return;
    const leaveToAnother = () => {
      if (belongsToAnother(role, userId)) startWindowAnew();
    };
    leaveToAnother();
    const stopWatching = onOtherWindowWrite(leaveToAnother);
    // Only a person's own logout: after an expired one, what is typed here can still be sent.
    const stopHearing = onLogoutElsewhere((left) => left === role && startWindowAnew());
    const stopWaking = onKeptPageShown(() => {
      if (getRoleUserInfo(role)?.userId !== userId) startWindowAnew();
    });
    return () => {
      stopWatching();
      stopHearing();
      stopWaking();
    };
  }, [isInFront, role, userId]);

  return children;
}
