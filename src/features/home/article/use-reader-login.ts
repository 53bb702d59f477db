import { loading } from '@/core/loading';
import { commonRoutes } from '@/core/navigation/routes';
import { useAskPage } from '@/core/navigation/use-ask-page';
import { isRoleLoggedIn } from '@/core/storage';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { shareLogin } from '@/session';

/**
 * Everybody can read the news, but likes and comments are a user's, and a pilot may have no such login.
 * Gives a function that tells whether it is there, and offers it if not.
 */
export function useReaderLogin() {
  const ask = useAskPage();

  async function logIn() {
    await loading.run(() => shareLogin('user'), { loadingText: '正在登录...' }).catch(() => {});
    if (!isRoleLoggedIn('user')) {
      await ask({ pathname: commonRoutes.loginSms, params: { role: 'user' } });
    }
    if (isRoleLoggedIn('user')) toast.success('登录成功');
  }

  return function hasLogin(): boolean {
    const isThere = isRoleLoggedIn('user');
    if (!isThere) {
      showAlert('请先登录用户版', '点赞和留言需要用户身份', [
        { text: '取消', style: 'cancel' },
        { text: '去登录', onPress: logIn },
      ]);
    }
    return isThere;
  };
}
