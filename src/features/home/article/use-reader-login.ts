import { useNavigation } from 'expo-router';
import { loading } from '@/core/loading';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import { isRoleLoggedIn } from '@/core/storage';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { shareLogin } from '@/session';

/**
 * Everybody can read the news, but likes and comments are a user's, and a pilot may have no such login.
 * Gives a function that tells whether it is there, and offers it if not.
 */
export function useReaderLogin() {
  const navigation = useNavigation();

  async function logIn() {
    await loading.run(() => shareLogin('user'), { loadingText: '正在登录...' }).catch(() => {});
    if (isRoleLoggedIn('user')) toast.success('登录成功');
    else if (navigation.isFocused()) {
      openPage({ pathname: commonRoutes.loginSms, params: { role: 'user' } });
    }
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
