import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '@/core/navigation/use-route-params';
import {
  fetchArticleCommentList,
  likeComment,
  publishComment,
} from '@/services/api/article-comment';
import { getCurrentUserInfo } from '@/session';
import { AppNavBar } from '@/ui/app-nav-bar';
import { CommentedPage } from '@/ui/comments/commented-page';
import { useComments } from '@/ui/comments/use-comments';
import { ListEmptyState } from '@/ui/list-empty-state';
import { spacing } from '@/ui/theme';
import { ArticleActions } from './article-actions';
import { ARTICLE_COMMENTS } from './article-comments';
import { ArticleContent } from './article-content';
import { CommentImagePreview } from './comment-image-preview';
import { useArticle } from './use-article';

/** An article with what people say about it. */
export function NewsDetailPage() {
  const { id = '' } = useRouteParams<'/news/[id]'>();
  const [viewerId] = useState(() => getCurrentUserInfo()?.userId);
  const article = useArticle(id, viewerId);
  const comments = useComments({
    fetchPage: (page) => fetchArticleCommentList({ articleId: id, userId: viewerId, ...page }),
    likeComment,
  });
  const [openPictures, setOpenPictures] = useState<{ addresses: string[]; initialIndex: number }>();
  const { top } = useSafeAreaInsets();

  function retry() {
    article.reload();
    comments.refresh();
  }

  return (
    <>
      <CommentedPage
        actions={
          <ArticleActions
            commentTotal={comments.total}
            isLiked={article.data?.isLiked ?? false}
            likeCount={article.data?.likeCount ?? 0}
            onLike={article.like}
            onShare={article.share}
          />
        }
        bar={
          <AppNavBar
            style={{ paddingTop: top + spacing.xxs }}
            title={article.data?.title ?? '资讯详情'}
          />
        }
        comments={comments}
        kind={ARTICLE_COMMENTS}
        loading={article.loading}
        onPicturePress={(addresses, initialIndex) => setOpenPictures({ addresses, initialIndex })}
        onPublished={article.countComment}
        publish={(comment) => publishComment({ articleId: id, ...comment })}
        refreshSubject={article.refresh}
        subject={
          article.data ? (
            <ArticleContent article={article.data} />
          ) : (
            <ListEmptyState error={article.error} onRetry={retry} />
          )
        }
        viewerId={viewerId}
      />
      {openPictures && (
        <CommentImagePreview {...openPictures} onClose={() => setOpenPictures(undefined)} />
      )}
    </>
  );
}
