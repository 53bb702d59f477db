/*
 * Loads one article and binds the reader's actions to it. The record holds the data; liking and
 * publishing change it through `change`, so the page shows the new numbers without another load.
 * Only liking asks for a login in here; whoever calls `publish` has to check `hasLogin` first.
 */
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { shareText } from '@/core/share-text';
import { isRoleLoggedIn } from '@/core/storage';
import { useRecord } from '@/hooks/use-record';
import { fetchArticleDetail, likeArticle, shareArticle } from '@/services/api/article';
import { publishComment } from '@/services/api/article-comment';
import type { NewComment } from '@/services/api/comment';
import { toggleLike } from '@/ui/likes';
import { useReaderLogin } from './use-reader-login';

/** An article and what can be done with it. Likes and shares do nothing while there is none. */
export function useArticle(id: string, viewerId?: string) {
  const article = useRecord(
    () => fetchArticleDetail({ articleId: id, userId: viewerId }),
    [id, viewerId],
    { failureText: '文章加载失败' },
  );
  const { data, change } = article;
  const guard = useNavigationGuard();
  const hasLogin = useReaderLogin();

  function like() {
    // The article is checked first, so nobody is asked to log in for a like that has no target.
    if (data && hasLogin()) change(toggleLike, likeArticle(data.articleId));
  }

  async function publish(comment: NewComment) {
    await publishComment({ articleId: id, ...comment });
    // Reached only when the request succeeded. A failure is thrown to the caller and leaves the
    // count alone.
    change((last) => ({ ...last, commentCount: last.commentCount + 1 }));
  }

  async function share() {
    if (!data) return;
    // Taken before the wait, so the share is reported for the article that was pressed.
    const { articleId, title } = data;
    const isShared = await shareText({ title, message: title });
    if (isShared && isRoleLoggedIn('user')) await shareArticle(articleId, 'native');
  }

  // The guarded `share` swallows its errors, so a failed report of a share stays silent.
  return { ...article, hasLogin, like, publish, share: () => guard(() => share().catch(() => {})) };
}
