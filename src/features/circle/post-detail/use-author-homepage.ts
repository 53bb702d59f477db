import { useNavigation } from 'expo-router';
import { getErrorText } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';

/** Opens the homepage of whoever wrote a post, if there is one: not every author is a pilot. */
export function useAuthorHomepage() {
  const navigation = useNavigation();
  const { busy, run } = useSingleRun();

  async function open(authorId: string) {
    const userId = authorId.trim();
    if (!userId) return void toast.info('暂无法查看作者主页');
    try {
      const homepage = await fetchPilotPublicHomepage({ userId });
      // Whoever has gone on or back meanwhile would be torn away.
      if (!navigation.isFocused()) return;
      if (homepage.userId) openPage(commonRoutes.userHomepage(homepage.userId));
      else toast.info('作者的飞手主页暂不可用');
    } catch (error) {
      if (navigation.isFocused()) tellWhyNot(getErrorText(error, '请稍后重试'));
    }
  }

  return { busy, open: (authorId: string) => run(() => open(authorId)) };
}

function tellWhyNot(text: string) {
  if (text.includes('尚未通过审核')) toast.info('该作者尚未通过飞手认证');
  else if (text.includes('用户不存在')) toast.info('作者的飞手主页暂不可用');
  else toast.error('查看飞手主页失败', text);
}
