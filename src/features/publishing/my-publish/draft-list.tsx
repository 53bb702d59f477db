import { useState } from 'react';
import { PublishDialog } from '@/features/publishing/editor/publish-dialog';
import { MediaType } from '@/services/api/media-type';
import { fetchDraftList } from '@/services/api/publish';
import { OwnPostList, type OwnPosts, useOwnPosts } from './own-post-list';

const KIND_NAMES: Record<number, string> = {
  [MediaType.pictures]: '图文',
  [MediaType.video]: '视频',
};

const DRAFTS: OwnPosts = {
  fetchPosts: fetchDraftList,
  emptyText: '草稿箱空空如也',
  deleteQuestion: '确定要删除这条草稿吗？',
  pressAction: 'edit',
  describe: ({ mediaType = MediaType.text }) => KIND_NAMES[mediaType] ?? '文字',
  getDate: ({ updatedAt }) => updatedAt,
};

export function DraftList() {
  const posts = useOwnPosts(DRAFTS);
  /** A new record for each opening: what still runs for the last one doesn't close this one. */
  const [opened, setOpened] = useState<{ postId: string }>();
  return (
    <>
      <OwnPostList
        kind={DRAFTS}
        onPress={({ postId = '' }) => setOpened({ postId })}
        posts={posts}
      />
      {opened && (
        <PublishDialog
          onClosed={() => setOpened(undefined)}
          onSaved={posts.refresh}
          postId={opened.postId}
        />
      )}
    </>
  );
}
