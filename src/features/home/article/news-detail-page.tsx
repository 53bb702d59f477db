import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { getCurrentUserInfo } from '@/session';
import { AppNavBar } from '@/ui/app-nav-bar';
import { ListEmptyState } from '@/ui/list-empty-state';
import { SectionLoading } from '@/ui/loading';
import { PaginatedFlatList, toPaginatedFlatListProps } from '@/ui/paged-list';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { ArticleActions } from './article-actions';
import { ArticleContent } from './article-content';
import { CommentComposer } from './comments/comment-composer';
import { CommentFooter } from './comments/comment-footer';
import { CommentRow } from './comments/comment-row';
import type { ReplyTarget } from './comments/reply-target';
import { useArticleComments } from './comments/use-article-comments';
import { useArticle } from './use-article';
import { useReportCommenter } from './use-report-commenter';

/** An article with what people say about it. */
export function NewsDetailPage() {
  const { id = '' } = useRouteParams<'/news/[id]'>();
  const [viewerId] = useState(() => getCurrentUserInfo()?.userId);
  const article = useArticle(id, viewerId);
  const comments = useArticleComments(id, viewerId);
  const report = useReportCommenter(viewerId);
  const [replyTarget, setReplyTarget] = useState<ReplyTarget>();
  const [refreshing, setRefreshing] = useState(false);
  const { top, bottom } = useSafeAreaInsets();

  async function refresh() {
    setRefreshing(true);
    const loaded = await Promise.all([article.refresh(), comments.refresh()]);
    setRefreshing(false);
    return loaded.every(Boolean);
  }

  function retry() {
    article.reload();
    comments.refresh();
  }

  function showNewComment() {
    article.countComment();
    return comments.refresh();
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <AppNavBar
        style={{ paddingTop: top + spacing.xxs }}
        title={article.data?.title ?? '资讯详情'}
      />
      {article.loading ? (
        <View style={styles.loading}>
          <SectionLoading />
        </View>
      ) : (
        <PaginatedFlatList
          {...toPaginatedFlatListProps(comments.list)}
          contentContainerStyle={styles.content}
          ItemSeparatorComponent={RowGap}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ commentId }) => commentId}
          ListEmptyComponent={null}
          ListFooterComponent={<CommentFooter list={comments.list} />}
          ListHeaderComponent={
            article.data ? (
              <ArticleContent article={article.data} />
            ) : (
              <ListEmptyState error="文章加载失败" onRetry={retry} />
            )
          }
          onRefresh={refresh}
          refreshing={refreshing}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <CommentRow
                comment={item}
                onLike={comments.like}
                onReply={setReplyTarget}
                onReport={report}
              />
            </View>
          )}
        />
      )}
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, spacing.sm) }]}>
        <CommentComposer
          articleId={id}
          onPublished={showNewComment}
          onReplyTargetChange={setReplyTarget}
          replyTarget={replyTarget}
        />
        <ArticleActions
          commentTotal={comments.total}
          isLiked={article.data?.isLiked ?? false}
          likeCount={article.data?.likeCount ?? 0}
          onLike={article.like}
          onShare={article.share}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const RowGap = () => <View style={styles.rowGap} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  content: { paddingTop: spacing.md, paddingBottom: spacing.lg },
  loading: { flex: 1, minHeight: 200, justifyContent: 'center' },
  row: { paddingHorizontal: layout.pagePadding },
  rowGap: { height: spacing.lg },
  bar: {
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
});
