import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { AppRole } from '@/core/storage';
import { getCurrentRole } from '@/core/storage';

const RoleContext = createContext<AppRole | null>(null);

interface RoleProviderProps {
  /** Left out by the root view, which keeps the role that was stored when the app started. */
  initialRole?: AppRole;
  children: ReactNode;
}

export function RoleProvider({ initialRole, children }: RoleProviderProps) {
  const role = useMemo(() => initialRole ?? getCurrentRole(), [initialRole]);
  return <RoleContext value={role}>{children}</RoleContext>;
}

export function useRole(): AppRole {
  const role = useContext(RoleContext);
  if (!role) throw new Error('useRole must be used within RoleProvider');
  return role;
}
