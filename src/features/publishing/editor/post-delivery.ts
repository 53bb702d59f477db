import { isRefusal } from '@/core/http';
import type { Account } from '@/core/storage';
import {
  deletePost,
  fetchDraftList,
  type PostDraft,
  type PublishPost,
  publishPost,
  savePost,
} from '@/services/api/publish';
import { findPost } from './find-post';

export type Work = 'save' | 'publish';

/**
 * How it ended. `outdated` is a post that was public already, as it was written before: what was
 * changed since is on no server yet.
 */
type Outcome = 'saved' | 'published' | 'outdated';

/** The posts that may still go public: on a bad line a publication arrives minutes later. */
const unanswered = new Set<string>();

/**
 * Brings one post to the server, in as many tries as it takes. Each asks first what the earlier ones
 * have left there: no second post is made, nothing public is taken for a draft, and no draft goes
 * public afterwards.
 */
export class PostDelivery {
  private postId?: string;
  /** Sent as a new post, without an answer. */
  private lostDraft?: PostDraft;
  /** What got no answer. */
  openQuestion?: Work;
  /** The post that may still go public, while another one keeps the text as a draft. */
  private leftId?: string;

  /** The id is that of a draft that is written on. */
  constructor(postId?: string) {
    this.startWith(postId);
  }

  async bring(draft: PostDraft, work: Work, account: Account): Promise<Outcome> {
    const post = await this.find(account);
    const left = this.leftId ? await findPost(this.leftId, account) : undefined;
    // People may have answered to what is public by now, so that one stays.
    const published = [left, post].find((one) => one?.publishedAt);
    if (published) {
      const otherId = published === left ? this.postId : this.leftId;
      const isOutdated = !hasContent(published, draft);
      // The other one may be all that keeps the changes: they go on there.
      if (!isOutdated) await removePost(otherId, account);
      this.startWith(isOutdated ? otherId : undefined);
      return isOutdated ? 'outdated' : 'published';
    }
    if (work === 'save' && this.openQuestion === 'publish' && !this.leftId) {
      this.leftId = this.postId;
      this.postId = undefined;
    }
    await this.save(draft, account);
    if (work === 'publish') await this.publish(account);
    await removePost(this.leftId, account);
    this.startWith();
    return work === 'publish' ? 'published' : 'saved';
  }

  private async save(draft: PostDraft, account: Account) {
    const { postId } = this;
    try {
      ({ postId: this.postId } = await savePost({ ...(postId && { postId }), ...draft }, account));
    } catch (error) {
      if (!postId && !isRefusal(error)) this.lostDraft = draft;
      await this.check('save', error, (post) => hasContent(post, draft), account);
    }
  }

  private async publish(account: Account) {
    try {
      await publishPost({ postId: this.postId ?? '' }, account);
    } catch (error) {
      await this.check('publish', error, ({ publishedAt }) => Boolean(publishedAt), account);
    }
  }

  /** When no answer came, the post itself tells whether the call has arrived. */
  private async check(
    work: Work,
    error: unknown,
    hasArrived: (post: PublishPost) => boolean,
    account: Account,
  ) {
    if (isRefusal(error)) throw error;
    const post = await this.find(account).catch(() => undefined);
    if (post && hasArrived(post)) return;
    if (this.openQuestion !== 'publish') this.openQuestion = work;
    if (work === 'publish' && this.postId) unanswered.add(this.postId);
    throw error;
  }

  /** What the server has of the post. */
  private async find(account: Account): Promise<PublishPost | undefined> {
    const post = this.postId
      ? await findPost(this.postId, account)
      : this.lostDraft && (await findDraft(this.lostDraft, account, this.leftId));
    // Whoever has deleted it meanwhile still has what is written here.
    this.postId = post && (post.postId ?? this.postId);
    if (this.openQuestion === 'save') this.openQuestion = undefined;
    return post;
  }

  private startWith(postId?: string) {
    this.postId = postId;
    this.lostDraft = undefined;
    this.leftId = undefined;
    this.openQuestion = postId && unanswered.has(postId) ? 'publish' : undefined;
  }
}

/** Among the newest ones. */
async function findDraft(
  draft: PostDraft,
  account: Account,
  leftId?: string,
): Promise<PublishPost | undefined> {
  const { list } = await fetchDraftList({ pageNum: 1, pageSize: 10 }, account);
  return list.find((post) => post.postId !== leftId && hasContent(post, draft));
}

async function removePost(postId: string | undefined, account: Account) {
  if (postId && (await findPost(postId, account))) await deletePost({ postId }, account);
}

function hasContent(post: PublishPost, draft: PostDraft): boolean {
  const { title, content = '', vodVid = '', images = [] } = draft;
  const { images: stored = [] } = post;
  return (
    (post.title ?? '') === title &&
    (post.content ?? '') === content &&
    (post.vodVid ?? '') === vodVid &&
    isSameFile(post.coverUrl, draft.coverUrl) &&
    // Those of a video repeat its cover, or are left out.
    (vodVid !== '' ||
      (stored.length === images.length &&
        images.every(({ url }, index) => isSameFile(stored[index].url, url))))
  );
}

/** The server may put an address before the key that it was given, and choose a cover by itself. */
const isSameFile = (stored = '', sent = '') => stored.endsWith(sent);
