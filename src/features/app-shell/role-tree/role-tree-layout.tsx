/*
 * Builds the layout of each role's tree around one shared component. The provider is outermost
 * because the gate reads the role from it. Without a login the gate draws nothing, which also
 * unmounts the stack and its screens.
 */
import { Stack } from 'expo-router';
import { RoleProvider } from '@/core/navigation/role-context';
import type { AppRole } from '@/core/storage';
import { RoleScreens } from '@/features/app-shell/role-screens';
import { RoleAuthGate } from './role-auth-gate';

export const UserLayout = () => <RoleTreeLayout initialRole="user" />;
export const PilotLayout = () => <RoleTreeLayout initialRole="pilot" />;

function RoleTreeLayout({ initialRole }: { initialRole: AppRole }) {
  return (
    <RoleProvider initialRole={initialRole}>
      <RoleAuthGate>
        <RoleScreens role={initialRole}>
          <Stack screenOptions={{ headerShown: false }}>
            <Stack.Screen name="(tabs)" />
          </Stack>
        </RoleScreens>
      </RoleAuthGate>
    </RoleProvider>
  );
}
