import { router } from 'expo-router';
import { loading } from '@/core/loading';
import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { type AppRole, getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { showAlert } from '@/platform/alert';
import { completeLogout, switchAppRole } from '@/session';
import { useSingleRun } from '@/ui/use-single-run';

/** Switching from the current role to the other and logging it out; one at a time. */
export function useAccountActions() {
  const { run } = useSingleRun();

  const switchRole = () =>
    run(async () => {
      const target = getCurrentRole() === 'pilot' ? 'user' : 'pilot';
      const switched = await loading.run(() => trySwitch(target), {
        loadingText: '正在切换中...',
      });
      router.replace(switched ? getRoleHomeRoute(target) : getRoleLoginRoute(target));
    });

  const logOut = () =>
    run(async () => {
      if (!(await confirmLogout())) return;
      const role = getCurrentRole();
      await loading.run(() => completeLogout(role), { loadingText: '正在退出...' });
      router.replace(getRoleLoginRoute(role));
    });

  return { switchRole, logOut };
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

function confirmLogout(): Promise<boolean> {
  return new Promise((answer) => {
    showAlert('提示', '是否确认退出登录？', [
      { text: '取消', style: 'cancel', onPress: () => answer(false) },
      { text: '确认', style: 'destructive', onPress: () => answer(true) },
    ]);
  });
}
