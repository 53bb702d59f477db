import { MediaType } from '@/services/api/media-type';
import type { PublishPost } from '@/services/api/publish';
import { resolveImageUrl } from '@/ui/image-url';

/** A post as its card shows it. */
export type HomepageWorkItem = ReturnType<typeof toHomepageWorkItem>;

export const toHomepageWorkItem = (post: PublishPost) => ({
  id: post.postId ?? '',
  /** Empty without a picture. */
  thumb: resolveImageUrl(post.coverUrl),
  title: post.title || '无标题',
  likes: post.likeCount ?? 0,
  isVideo: post.mediaType === MediaType.video,
});

export function truncateTitle(text: string, limit = 15): string {
  // Counted in whole characters: some take two places, and half of one can't be read.
  const characters = Array.from(text);
  return characters.length > limit ? `${characters.slice(0, limit).join('')}...` : text;
}
