import { router } from 'expo-router';
import { loading } from '@/core/loading';
import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { type AppRole, getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { useSingleRun } from '@/hooks/use-single-run';
import { switchAppRole } from '@/session';

/** Gives a function that leads to the other role's home, or to the login where that isn't possible. */
export function useRoleSwitch() {
  const { run } = useSingleRun();

  return () =>
    run(async () => {
      const target = getCurrentRole() === 'pilot' ? 'user' : 'pilot';
      const switched = await loading.run(() => trySwitch(target), {
        loadingText: '正在切换中...',
      });
      router.replace(switched ? getRoleHomeRoute(target) : getRoleLoginRoute(target));
    });
}

async function trySwitch(target: AppRole): Promise<boolean> {
  try {
    await switchAppRole(target);
    // An expired session ends the switch without an error and leaves the role as it was.
    return getCurrentRole() === target && isRoleLoggedIn(target);
  } catch {
    return false;
  }
}
