/*
 * Lists the person's drafts through `OwnPostList` and opens the pressed one in `PublishDialog`.
 */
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
  // A missing type counts as text, and a type without an entry above is named '文字' as well.
  describe: ({ mediaType = MediaType.text }) => KIND_NAMES[mediaType] ?? '文字',
  getDate: ({ updatedAt }) => updatedAt,
};

export function DraftList() {
  const posts = useOwnPosts(DRAFTS);
  // Empty means that no dialog is open. Closing takes the dialog out of the tree, so the next
  // draft starts with fresh state.
  const [openId, setOpenId] = useState('');
  return (
    <>
      <OwnPostList kind={DRAFTS} onPress={({ postId = '' }) => setOpenId(postId)} posts={posts} />
      {openId !== '' && <PublishDialog onClosed={() => setOpenId('')} postId={openId} />}
    </>
  );
}
