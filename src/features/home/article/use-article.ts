import { useEffect } from 'react';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { shareText } from '@/core/share-text';
import { toast } from '@/core/toast';
import { fetchArticleDetail, likeArticle, shareArticle } from '@/services/api/article';
import { toggleLike } from '@/ui/likes';
import { useRecord } from '@/ui/use-record';

/** An article and what can be done with it, which does nothing while there is none. */
export function useArticle(id: string, viewerId?: string) {
  const { data, loading, error, refresh, reload, change } = useRecord(
    () => fetchArticleDetail({ articleId: id, userId: viewerId }),
    [id, viewerId],
    '文章加载失败',
  );
  const guard = useNavigationGuard();

  useEffect(() => {
    if (error) toast.error('加载失败', '文章加载失败，请返回重试');
  }, [error]);

  function like() {
    if (data) change(toggleLike, likeArticle(data.articleId));
  }

  async function share() {
    if (!data) return;
    const { articleId, title } = data;
    if (await shareText({ title, message: title })) await shareArticle(articleId, 'native');
  }

  const countComment = () =>
    change((article) => ({ ...article, commentCount: article.commentCount + 1 }));

  return {
    data,
    loading,
    error,
    refresh,
    reload,
    like,
    share: () => guard(() => share().catch(() => {})),
    countComment,
  };
}
