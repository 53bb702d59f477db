/*
 * Turns a post from the server into the form that the editor works on. Each file keeps its stored
 * data next to an address for showing it.
 */
import { MediaType } from '@/services/api/media-type';
import type { PublishPost } from '@/services/api/publish';
import { resolveImageUrl } from '@/ui/image-url';
import type { PostForm, PostPicture, StoredPicture } from './post-form';

/** A stored post as it can be written on. What is left alone goes back as it came. */
export function toPostForm(post: PublishPost): PostForm {
  const { title = '', content = '', coverUrl } = post;
  return {
    title,
    content,
    media: readMedia(post),
    cover: coverUrl ? toPicture({ url: coverUrl, width: 0, height: 0 }) : undefined,
  };
}

function readMedia({
  mediaType,
  vodVid,
  vodCoverUrl,
  images = [],
}: PublishPost): PostForm['media'] {
  // A video has no address to show here, so uri is empty and the stored id stands for it. A video
  // post without an id ends up with no media.
  if (mediaType === MediaType.video && vodVid) {
    return [{ type: 'video', uri: '', stored: { vodVid, vodCoverUrl: vodCoverUrl || undefined } }];
  }
  return mediaType === MediaType.pictures ? images.map(toPicture) : [];
}

/**
 * Only uri is resolved for display; stored keeps the original url.
 */
const toPicture = (stored: StoredPicture): PostPicture => ({
  type: 'image',
  uri: resolveImageUrl(stored.url),
  stored,
});
