import { router } from 'expo-router';
import { loading } from '@/core/loading';
import { getRoleLoginRoute } from '@/core/navigation/routes';
import type { AppRole } from '@/core/storage';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { completeLogout } from '@/session';

/** Logs the role out and goes to its login, also when the page is left meanwhile. */
export function useLeaveAccount(role: AppRole) {
  const { run } = useSingleRun();
  return () =>
    run(async () => {
      try {
        await loading.run(() => completeLogout(role), { loadingText: '正在退出...' });
        router.replace(getRoleLoginRoute(role));
      } catch {
        showAlert('退出失败', '请稍后重试');
      }
    });
}
