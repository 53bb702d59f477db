/*
 * Puts a subject, its comments and the composer on one page. The subject is the list's header,
 * comments are its rows, and the composer stays in a bar below that moves with the keyboard. The
 * reply target and the fold state live here because both sides use them: a row sets the target,
 * the composer reads and clears it, and a published reply unfolds the comment it belongs to.
 */
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { changesShown } from '@/core/changes';
import { toast } from '@/core/toast';
import type { useRecord } from '@/hooks/use-record';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PaginatedFlatList, toPaginatedFlatListProps } from '@/ui/paged-list';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { CommentComposer } from './comment-composer';
import { CommentFooter } from './comment-footer';
import type { CommentHandlers } from './comment-frame';
import { CommentRow } from './comment-row';
import type { ReplyTarget } from './reply-target';
import type { CommentDraftOptions } from './use-comment-draft';
import type { useComments } from './use-comments';
import { useReportAuthor } from './use-report-author';
import { useUnfolded } from './use-unfolded';

interface CommentedPageProps<Data>
  extends Pick<CommentHandlers, 'onPicturePress'>,
    Pick<CommentDraftOptions, 'kind' | 'publish' | 'mayPublish'> {
  /**
   * Stands above the list and doesn't scroll with it.
   */
  bar: ReactNode;
  /** What is talked about. */
  subject: ReturnType<typeof useRecord<Data>>;
  /** Shows the subject, once it is there. */
  children?: ReactElement;
  comments: ReturnType<typeof useComments>;
  /** Below the composer, once the subject is there: without it their counts would all read 0. */
  actions?: ReactNode;
  viewerId?: string;
}

/** Something that people talk about, with what they say and a place to write. */
export function CommentedPage<Data>({
  kind,
  bar,
  subject,
  children,
  comments,
  publish,
  mayPublish,
  onPicturePress,
  actions,
  viewerId,
}: CommentedPageProps<Data>) {
  const { loading, error } = subject;
  const report = useReportAuthor(viewerId);
  // Undefined means that the composer writes a comment of its own.
  const [replyTarget, setReplyTarget] = useState<ReplyTarget>();
  // Set only by pulling the list down; retry leaves it alone, so the pull spinner doesn't show for
  // that.
  const [refreshing, setRefreshing] = useState(false);
  // Kept outside the rows, so that showNewComment can unfold one and a row unmounted by scrolling
  // doesn't lose its state.
  const replies = useUnfolded();
  const { bottom } = useSafeAreaInsets();

  // Depends on the identity of kind as well, so callers should pass a constant object: one created
  // on each render would repeat the toast while the error lasts.
  useEffect(() => {
    if (error) toast.error('加载失败', kind.lostText);
  }, [error, kind]);

  function retry() {
    subject.reload();
    comments.refresh();
  }

  // Loads the subject and the comments side by side and hides the spinner when both have settled
  // with a value. The result is true only if both gave a truthy one, so one failed half makes the
  // whole refresh count as failed.
  async function refresh() {
    setRefreshing(true);
    const loaded = await Promise.all([subject.refresh(), comments.refresh()]);
    setRefreshing(false);
    return loaded.every(Boolean);
  }

  // Unfolding goes by parentId, the id of the top-level comment, since that is what the rows ask
  // isUnfolded about. It comes before the wait, so the new reply is in view as soon as the list
  // has it. The returned promise is what the composer awaits before its success toast.
  function showNewComment(answered?: ReplyTarget) {
    // An answer is the last one below its comment, where it would be hidden.
    if (answered) replies.unfold(answered.parentId);
    return changesShown();
  }

  // One failure is enough: trying again also loads the comments.
  const hasFooter = children !== undefined || comments.list.items.length > 0;

  // Until the subject is there, the header shows loading or the error with a retry. The list's own
  // empty component is switched off because header and footer already cover an empty list. The
  // bar's bottom padding is the larger of the safe area and spacing.sm, so it keeps a gap on
  // devices without an inset.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {bar}
      <PaginatedFlatList
        {...toPaginatedFlatListProps(comments.list)}
        contentContainerStyle={styles.content}
        ItemSeparatorComponent={RowGap}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ commentId }) => commentId}
        ListEmptyComponent={null}
        ListFooterComponent={
          hasFooter ? <CommentFooter list={comments.list} name={kind.name} /> : null
        }
        ListHeaderComponent={
          children ?? (
            <ListEmptyState error={error} loading={loading} loadingText="" onRetry={retry} />
          )
        }
        onRefresh={refresh}
        refreshing={refreshing}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <CommentRow
              comment={item}
              isUnfolded={replies.isUnfolded(item.commentId)}
              kind={kind}
              onFold={replies.toggle}
              onLike={comments.like}
              onPicturePress={onPicturePress}
              onReply={setReplyTarget}
              onReport={report}
            />
          </View>
        )}
      />
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, spacing.sm) }]}>
        <CommentComposer
          kind={kind}
          mayPublish={mayPublish}
          onPublished={showNewComment}
          onReplyTargetChange={setReplyTarget}
          publish={publish}
          replyTarget={replyTarget}
        />
        <View style={styles.actions}>{actions}</View>
      </View>
    </KeyboardAvoidingView>
  );
}

/**
 * Defined once outside the page: a component created during render would be a new type each time
 * and remount all the separators.
 */
const RowGap = () => <View style={styles.rowGap} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  content: { paddingBottom: spacing.lg },
  row: { paddingHorizontal: layout.pagePadding },
  rowGap: { height: spacing.lg },
  actions: { minHeight: layout.minTouchTarget },
  bar: {
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
});
