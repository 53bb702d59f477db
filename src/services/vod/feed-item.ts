/** One entry of the short videos. Nothing changes one: each change makes a new entry. */
export interface VodFeedItem {
  id: string;
  /** The video's id at the video service. */
  vid: string;
  title: string;
  /** Always the same as `vid`. */
  cacheKey: string;
  /** Played by its `vid` with a play credential, or from the address in `url`. */
  mode: 'vid' | 'url';
  playAuthToken?: string;
  url?: string;
  /** The post whose detail still has to tell the `vid`. */
  needsVidResolve?: string;
  social?: VodFeedSocial;
}

/** An entry that shows a post. */
export interface VodPostItem extends VodFeedItem {
  social: VodFeedSocial;
}

/** What the entry's post tells of itself. */
export interface VodFeedSocial {
  postId: string;
  authorUserId?: string;
  authorName: string;
  /** An absolute address. */
  authorAvatar?: string;
  cityName?: string;
  likeCount: number;
  commentCount: number;
  favoriteCount: number;
  viewCount: number;
  isLiked: boolean;
  isFavorited: boolean;
}

type VidEntry = Pick<VodFeedItem, 'id' | 'vid' | 'title' | 'playAuthToken'>;

export function createVidFeedItem({ id, vid, title, playAuthToken }: VidEntry): VodFeedItem {
  return { id, vid, title, cacheKey: vid, mode: 'vid', playAuthToken };
}

/** Whether a player could start with it at once. */
export function isVidFeedItemReady({ mode, url, playAuthToken }: VodFeedItem): boolean {
  return Boolean(mode === 'url' ? url : playAuthToken);
}

/** Nobody needs to ask for a credential of any other video: such ids are of tests or of nothing. */
export function isPlayableVodVid(vid?: string): boolean {
  const id = vid?.trim() ?? '';
  return /^v[A-Za-z\d]{19,}$/.test(id) && !/^v0+(d00)?test/i.test(id);
}
