/*
 * Holds what the lists of published posts and of drafts share. An `OwnPosts` says what to fetch
 * and how to word it, `useOwnPosts` makes a paged list of that, and `OwnPostList` draws it; the
 * caller keeps the state and passes it in with the same `OwnPosts`. A deletion goes from the
 * question through `run` to `remove`, which asks the server first and takes the row out last.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { changesShown } from '@/core/changes';
import { getErrorText } from '@/core/http';
import { getAccount } from '@/core/storage';
import { findPost } from '@/features/publishing/editor/find-post';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { toPageResult } from '@/services/api/paging';
import { deletePost, type PublishPost } from '@/services/api/publish';
import {
  PaginatedFlatList,
  type PaginatedListState,
  RowGap,
  toPaginatedFlatListProps,
  usePaginatedList,
} from '@/ui/paged-list';
import { layout, spacing } from '@/ui/theme';
import { OwnPostRow } from './own-post-row';

interface PostPage {
  list: PublishPost[];
  total: number;
}

/** What a list does with its posts. */
export interface OwnPosts {
  fetchPosts: (page: { pageNum: number; pageSize: number }) => Promise<PostPage>;
  emptyText: string;
  /** Asked before one is deleted. */
  deleteQuestion: string;
  /** What a press on a post does, for analytics. */
  pressAction: 'view' | 'edit';
  describe: (post: PublishPost) => string;
  getDate: (post: PublishPost) => string | undefined;
}

export function useOwnPosts({ fetchPosts }: OwnPosts) {
  return usePaginatedList({
    // The page number and size that were asked for go along with the answer, since `toPageResult`
    // works from all three.
    fetchPage: async (pageNum, pageSize) =>
      toPageResult(await fetchPosts({ pageNum, pageSize }), pageNum, pageSize),
    getItemKey: ({ postId = '' }) => postId,
    about: 'posts',
  });
}

interface OwnPostListProps {
  kind: OwnPosts;
  posts: PaginatedListState<PublishPost>;
  onPress: (post: PublishPost) => void;
}

/** The person's own posts of one kind, which can be opened and deleted. */
export function OwnPostList({ kind, posts, onPress }: OwnPostListProps) {
  const { bottom } = useSafeAreaInsets();
  const { isRunning, run } = useSingleRun();
  const deleteOnce = useOneTimeCall();

  // Notes what was pressed, not what came of it: 'delete' is counted even if the question is then
  // cancelled.
  const track = ({ postId = '' }: PublishPost, action: string) =>
    trackEventData(AnalyticsEvent.MyPublishInteraction, { publish_id: postId, action });

  async function remove(post: PublishPost) {
    const { postId = '' } = post;
    // Read once before the first wait, so that the deletion and the check after it are given the
    // same account.
    const account = getAccount();
    try {
      // The second function tells whether the post is gone already. If the deletion got no answer
      // but `findPost` finds nothing, it has worked, and no failure is shown.
      await deleteOnce(
        () => deletePost({ postId }, account),
        async () => !(await findPost(postId, account)),
      );
    } catch (error) {
      // Returning here keeps the row in the list, so the person can try again.
      return showAlert('删除失败', getErrorText(error, '请稍后重试'));
    }
    // Comes before the filter, so that the row is taken out of the list as it is after this wait.
    // If a new load has dropped it already, the filter changes nothing.
    await changesShown();
    // It is gone, also where the list couldn't be loaded again.
    posts.changeItems((list) => list.filter((other) => other.postId !== postId));
  }

  function askToRemove(post: PublishPost) {
    // While one deletion runs, a press on any row's delete button asks nothing and tracks nothing.
    if (isRunning()) return;
    track(post, 'delete');
    // Nothing is deleted before '确定' is pressed. `run` gets the whole of `remove`, so `isRunning`
    // covers the wait for the list too.
    showAlert('提示', kind.deleteQuestion, [
      { text: '取消', style: 'cancel' },
      { text: '确定', style: 'destructive', onPress: () => run(() => remove(post)) },
    ]);
  }

  return (
    <PaginatedFlatList
      {...toPaginatedFlatListProps(posts)}
      contentContainerStyle={[styles.rows, { paddingBottom: bottom + spacing.md }]}
      emptyProps={{ emptyText: kind.emptyText }}
      ItemSeparatorComponent={RowGap}
      keyExtractor={({ postId = '' }) => postId}
      renderItem={({ item }) => (
        <OwnPostRow
          date={kind.getDate(item)}
          detail={kind.describe(item)}
          onDelete={() => askToRemove(item)}
          onPress={() => {
            track(item, kind.pressAction);
            onPress(item);
          }}
          post={item}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: layout.pagePadding },
});
