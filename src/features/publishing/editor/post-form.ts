import { MediaType } from '@/services/api/media-type';
import type { PostDraft } from '@/services/api/publish';
import type { UploadAsset } from '@/services/uploads';

/** What the post has of it on the server, where it is left alone. */
interface Stored<Kept> {
  stored?: Kept;
}

export interface PostPicture extends UploadAsset, Stored<StoredPicture> {
  type: 'image';
}

export interface PostVideo extends UploadAsset, Stored<StoredVideo> {
  type: 'video';
}

export type StoredPicture = NonNullable<PostDraft['images']>[number];
export type StoredVideo = Pick<PostDraft, 'vodVid' | 'vodCoverUrl'>;

/** What somebody is writing. */
export interface PostForm {
  title: string;
  content: string;
  /** Either pictures or one video. */
  media: PostPicture[] | [PostVideo];
  /** In place of the first picture. */
  cover?: PostPicture;
}

export const EMPTY_FORM: PostForm = { title: '', content: '', media: [] };
export const MAX_PICTURES = 9;

export const hasVideo = (media: PostForm['media']): media is [PostVideo] =>
  media[0]?.type === 'video';

export const isFull = ({ media }: PostForm) => hasVideo(media) || media.length >= MAX_PICTURES;

export function getCover({ media, cover }: PostForm): PostPicture | undefined {
  return cover ?? (hasVideo(media) ? undefined : media[0]);
}

/** For analytics. */
export const getContentType = ({ media }: PostForm) => media[0]?.type ?? 'text';

export const getMediaType = ({ media }: PostForm) =>
  hasVideo(media) ? MediaType.video : media.length > 0 ? MediaType.pictures : MediaType.text;

/** What a post still lacks before everybody can see it. */
export function findMissing(form: PostForm): string | undefined {
  if (!form.title.trim()) return '请填写标题';
  if (!form.content.trim() && form.media.length === 0) return '正文与媒体不能同时为空';
  return getCover(form) ? undefined : '请设置封面';
}
