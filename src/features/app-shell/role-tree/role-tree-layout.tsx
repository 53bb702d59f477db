import { Stack } from 'expo-router';
import { RoleProvider } from '@/core/navigation/role-context';
import type { AppRole } from '@/core/storage';
import { RoleAuthGate } from './role-auth-gate';

export const UserLayout = () => <RoleTreeLayout initialRole="user" />;
export const PilotLayout = () => <RoleTreeLayout initialRole="pilot" />;

function RoleTreeLayout({ initialRole }: { initialRole: AppRole }) {
  return (
    <RoleProvider initialRole={initialRole}>
      <RoleAuthGate>
        <Stack screenOptions={{ headerShown: false }}>
          <Stack.Screen name="(tabs)" />
        </Stack>
      </RoleAuthGate>
    </RoleProvider>
  );
}
