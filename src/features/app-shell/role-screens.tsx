import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { type AppRole, getCurrentRole, setWindowRole } from '@/core/storage';
import { onLogoutElsewhere, onOtherWindowWrite, startWindowAnew } from '@/platform/other-windows';
import { belongsToAnother, getRoleUserInfo } from '@/session';
import { serveCurrentRole } from './start-up/start-services';

interface RoleScreensProps {
  /** Left out by screens that both roles reach: they keep the role under which they were opened. */
  role?: AppRole;
  children: ReactNode;
}

/** Screens of one role and one account. Whenever they come to the front, that role becomes current. */
export function RoleScreens({ role: ownRole, children }: RoleScreensProps) {
  const [role] = useState(() => ownRole ?? getCurrentRole());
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
    return () => {
      stopWatching();
      stopHearing();
    };
  }, [isInFront, role, userId]);

  return children;
}
