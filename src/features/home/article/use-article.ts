import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { shareText } from '@/core/share-text';
import { fetchArticleDetail, likeArticle, shareArticle } from '@/services/api/article';
import { toggleLike } from '@/ui/likes';
import { useRecord } from '@/ui/use-record';

/** An article and what can be done with it, which does nothing while there is none. */
export function useArticle(id: string, viewerId?: string) {
  const article = useRecord(
    () => fetchArticleDetail({ articleId: id, userId: viewerId }),
    [id, viewerId],
    { failureText: '文章加载失败' },
  );
  const { data, change } = article;
  const guard = useNavigationGuard();

  function like() {
    if (data) change(toggleLike, likeArticle(data.articleId));
  }

  async function share() {
    if (!data) return;
    const { articleId, title } = data;
    if (await shareText({ title, message: title })) await shareArticle(articleId, 'native');
  }

  return { ...article, like, share: () => guard(() => share().catch(() => {})) };
}
