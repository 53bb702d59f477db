/*
 * Puts an article and its comments on one page. The route's id and the viewer's id feed both
 * hooks: one loads the article and acts on it, the other pages through the comments, and
 * `CommentedPage` receives the two. Actions and content appear only once there is an article,
 * while the comments don't wait for it. Liking a comment and publishing one both go through the
 * article's login check.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOnReturn } from '@/hooks/use-on-return';
import { fetchArticleCommentList, likeComment } from '@/services/api/article-comment';
import { getCurrentUserInfo, getRoleUserInfo } from '@/session';
import { CommentedPage } from '@/ui/comments/commented-page';
import { useComments } from '@/ui/comments/use-comments';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { layout, spacing } from '@/ui/theme';
import { ArticleActions } from './article-actions';
import { ARTICLE_COMMENTS } from './article-comments';
import { ArticleContent } from './article-content';
import { CommentImagePreview } from './comment-image-preview';
import { useArticle } from './use-article';

/** An article with what people say about it. */
export function NewsDetailPage() {
  // The empty default keeps the id a string when the route brings none.
  const { id = '' } = useRouteParams<'/news/[id]'>();
  // The function is passed, not called, so React runs it for the first render only; later changes
  // come through the return below.
  const [viewerId, setViewerId] = useState(getViewerId);
  // A pilot may come back from the login as a user.
  useOnReturn(() => setViewerId(getViewerId()));
  // A new viewer id loads the article again, since what is liked depends on who looks.
  const article = useArticle(id, viewerId);
  const comments = useComments({
    // The page's number and size come from the caller and are spread into the query beside the two
    // ids.
    fetchPage: (page) => fetchArticleCommentList({ articleId: id, userId: viewerId, ...page }),
    likeComment,
  });
  // Undefined means the preview is closed. Addresses and index are set together, so the preview
  // never gets one without the other.
  const [openPictures, setOpenPictures] = useState<{ addresses: string[]; initialIndex: number }>();
  const { top } = useSafeAreaInsets();

  return (
    <>
      <CommentedPage
        actions={
          article.data && (
            <ArticleActions
              commentTotal={comments.total}
              isLiked={article.data.isLiked}
              likeCount={article.data.likeCount}
              onLike={article.like}
              onShare={article.share}
            />
          )
        }
        bar={
          <AppNavBar
            height={layout.headerHeight - 2 * spacing.xxs}
            style={{ paddingTop: top + spacing.xxs, paddingBottom: spacing.xxs }}
            title={article.data?.title ?? '资讯详情'}
          />
        }
        comments={{ ...comments, like: (id) => article.hasLogin() && comments.like(id) }}
        kind={ARTICLE_COMMENTS}
        mayPublish={article.hasLogin}
        onPicturePress={(addresses, initialIndex) => setOpenPictures({ addresses, initialIndex })}
        publish={article.publish}
        subject={article}
        viewerId={viewerId}
      >
        {article.data && <ArticleContent article={article.data} />}
      </CommentedPage>
      {openPictures && (
        <CommentImagePreview {...openPictures} onClose={() => setOpenPictures(undefined)} />
      )}
    </>
  );
}

/** Likes are those of the login as a user. */
const getViewerId = () => (getRoleUserInfo('user') ?? getCurrentUserInfo())?.userId;
