import { fetchDraftList, type PostDraft, savePost } from '@/services/api/publish';
import { fetchVodUploadStsToken } from '@/services/api/vod';
import { uploadImagesToCos } from '@/services/uploads';
import { VolcUploader } from '@/services/vod/volc-uploader';
import type { OneTimeCall } from '@/ui/use-one-time-call';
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

/** Gets whole percents. */
type OnProgress = (progress: number) => void;

/** Uploads what the server doesn't have yet, and saves the post. It stays a draft. */
export async function uploadPost(
  form: PostForm,
  saveOnce: OneTimeCall,
  onProgress: OnProgress,
): Promise<string> {
  const media = await uploadMedia(form, onProgress);
  const content = form.content.trim();
  const draft: PostDraft = {
    publishType: 1,
    title: form.title.trim(),
    ...(content && { content }),
    mediaType: getMediaType(form),
    ...media,
  };
  let { postId = '' } = form;
  if (postId) {
    await savePost({ postId, ...draft });
    return postId;
  }
  await saveOnce(
    async () => {
      ({ postId } = await savePost(draft));
    },
    async () => {
      postId = await findSaved(draft);
      return postId !== '';
    },
  );
  return postId;
}

/** Among the newest drafts. Each upload of a picture or video has a key of its own. */
async function findSaved(draft: PostDraft): Promise<string> {
  const { title, content = '', images = [], vodVid = '' } = draft;
  const { list } = await fetchDraftList({ pageNum: 1, pageSize: 10 });
  const saved = list.find(
    (post) =>
      post.title === title &&
      (post.content ?? '') === content &&
      (post.vodVid ?? '') === vodVid &&
      (post.images ?? []).length === images.length &&
      images.every(({ url }, index) => post.images?.[index].url.endsWith(url)),
  );
  return saved?.postId ?? '';
}

type UploadedMedia = Pick<PostDraft, 'coverUrl' | 'images' | 'vodVid' | 'vodCoverUrl'>;

async function uploadMedia(form: PostForm, onProgress: OnProgress): Promise<UploadedMedia> {
  const { media } = form;
  const cover = getCover(form);
  if (hasVideo(media)) {
    const [video] = media;
    const stored = video.stored ?? (await uploadVideo(video, onProgress));
    const [picture] = cover ? await uploadPictures([cover]) : [];
    const images = picture && !video.stored ? [picture] : [];
    return { ...stored, images, ...(picture && { coverUrl: picture.url }) };
  }

  const images = await uploadPictures(media, onProgress);
  const [picture] = cover && cover !== media[0] ? await uploadPictures([cover]) : images;
  return { images, ...(picture && { coverUrl: picture.url }) };
}

async function uploadPictures(
  pictures: PostPicture[],
  onProgress?: OnProgress,
): Promise<StoredPicture[]> {
  const added = pictures.filter(({ stored }) => !stored);
  const results = await uploadImagesToCos(added, {
    onProgress: (share) => onProgress?.(Math.round(share * 100)),
  });
  return pictures.map(
    (picture) =>
      picture.stored ?? { url: results[added.indexOf(picture)].url, width: 0, height: 0 },
  );
}

async function uploadVideo({ uri }: PostVideo, onProgress: OnProgress): Promise<StoredVideo> {
  const uploader = new VolcUploader(await fetchVodUploadStsToken(), {
    onTosUpload: (fraction) => onProgress(Math.round(fraction * 100)),
  });
  const { vid, coverUrl } = await uploader.upload(uri);
  return { vodVid: vid, vodCoverUrl: coverUrl || 'http://default.png' };
}
