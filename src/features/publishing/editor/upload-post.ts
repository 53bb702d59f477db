/*
 * Turns a form into the body of a save, uploading the media that have no `stored` value and
 * reusing what the others have. The text is trimmed here, while pictures and video take separate
 * ways that share the upload of pictures. If an upload fails, the whole promise rejects and no
 * body comes out.
 */
import type { Account } from '@/core/storage';
import type { PostDraft } from '@/services/api/publish';
import { type OnProgress, splitProgress, uploadImagesToCos } from '@/services/uploads';
import { uploadVideo } from '@/services/vod/upload-video';
import {
  getCover,
  getMediaType,
  hasVideo,
  type PostForm,
  type PostPicture,
  type PostVideo,
  type StoredPicture,
  type StoredVideo,
} from './post-form';

/** Uploads what the server doesn't have yet, and gives the post as it is saved. */
export async function uploadPost(
  form: PostForm,
  account: Account,
  onProgress: OnProgress,
): Promise<PostDraft> {
  const media = await uploadMedia(form, account, onProgress);
  // There may have been nothing to upload.
  onProgress(1);
  // Blank text leaves `content` out of the body altogether.
  const content = form.content.trim();
  return {
    publishType: 1,
    title: form.title.trim(),
    ...(content && { content }),
    mediaType: getMediaType(form),
    ...media,
  };
}

type UploadedMedia = Pick<PostDraft, 'coverUrl' | 'images' | 'vodVid' | 'vodCoverUrl'>;

async function uploadMedia(
  form: PostForm,
  account: Account,
  onProgress: OnProgress,
): Promise<UploadedMedia> {
  const { media } = form;
  const cover = getCover(form);
  if (!hasVideo(media)) {
    // A cover of its own travels as an extra last picture. With three pictures and such a cover,
    // four are handled: `stored[3]` gives the cover's address, and the slice below keeps the first
    // three as `images`. A cover that is one of the pictures isn't added again.
    const pictures = cover && !media.includes(cover) ? [...media, cover] : media;
    const stored = await uploadPictures(pictures, account, onProgress);
    const coverUrl = cover && stored[pictures.indexOf(cover)].url;
    return { images: stored.slice(0, media.length), ...(coverUrl && { coverUrl }) };
  }

  const [video] = media;
  // The video comes before the cover, and the parts of the progress rely on that order: `parts[0]`
  // belongs to a new video and the last one to a new cover.
  const added = [video, ...(cover ? [cover] : [])].filter(({ stored }) => !stored);
  const parts = await splitProgress(
    added.map(({ uri }) => uri),
    onProgress,
  );
  const stored = video.stored ?? (await uploadClip(video, account, parts[0]));
  const [picture] = cover ? await uploadPictures([cover], account, parts.at(-1)) : [];
  const images = picture && !video.stored ? [picture] : [];
  return { ...stored, images, ...(picture && { coverUrl: picture.url }) };
}

async function uploadClip(
  { uri }: PostVideo,
  account: Account,
  onProgress: OnProgress,
): Promise<StoredVideo> {
  const { vid, coverUrl } = await uploadVideo(uri, account, onProgress);
  return { vodVid: vid, vodCoverUrl: coverUrl || 'http://default.png' };
}

async function uploadPictures(
  pictures: PostPicture[],
  account: Account,
  onProgress?: OnProgress,
): Promise<StoredPicture[]> {
  // Results come in the order of `added`, not of `pictures`. For a stored A and new B and C,
  // `added` is B and C, so C takes `results[1]`, while A keeps what it has.
  const added = pictures.filter(({ stored }) => !stored);
  const results = await uploadImagesToCos(added, { account, onProgress });
  return pictures.map(
    (picture) =>
      picture.stored ?? { url: results[added.indexOf(picture)].url, width: 0, height: 0 },
  );
}
