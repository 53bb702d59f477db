/*
 * Fetches one post and tells a post that is gone from a call that failed.
 */
import { isExpiredLogin, isPassingTrouble, isRefusal } from '@/core/http';
import type { Account } from '@/core/storage';
import { fetchPostDetail, type PublishPost } from '@/services/api/publish';

/** Gives nothing when the server no longer has the post. */
export async function findPost(postId: string, account: Account): Promise<PublishPost | undefined> {
  try {
    return await fetchPostDetail({ postId }, account);
  } catch (error) {
    // Lost connections, passing trouble and an expired login are thrown on, so that callers never
    // take them for a deleted post.
    if (!isRefusal(error) || isPassingTrouble(error) || isExpiredLogin(error)) throw error;
    return undefined;
  }
}
