/*
 * Holds the post being written and offers the actions that change it. Both ways of picking share
 * one `run`, and what they bring is merged into the newest form, as the text may change while a
 * picker is open. A video is copied to a cache file first, with `isCopying` set meanwhile, and
 * then takes the place of all other media.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { getErrorText } from '@/core/http';
import { takeUnusedMillisecond } from '@/core/unused-millisecond';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { cacheFile, copyFile } from '@/platform/files';
import { keepPicked, type PickedMedia, pickMedia } from '@/services/uploads';
import {
  EMPTY_FORM,
  hasVideo,
  MAX_PICTURES,
  type PostForm,
  type PostPicture,
  type PostVideo,
} from './post-form';

/** What is being written, and the ways to add pictures and a video to it. */
export function usePostForm() {
  const [form, setForm] = useState(EMPTY_FORM);
  const [isCopying, setIsCopying] = useState(false);
  const { run } = useSingleRun();
  const change = (changes: Partial<PostForm>) => setForm((last) => ({ ...last, ...changes }));

  async function addMedia() {
    Keyboard.dismiss();
    // With six pictures held, three more fit. Once there is one, videos are no longer offered,
    // because a post has either pictures or a video.
    const held = form.media.length;
    const room = MAX_PICTURES - held;
    const picked = await pick(held > 0 ? ['images'] : ['images', 'videos'], room);
    const pictures = picked.filter(({ type }) => type === 'image').map(toPicture);
    const videos = picked.filter(({ type }) => type === 'video');
    if (pictures.length > 0 && videos.length > 0) {
      return showAlert('提示', '图片和视频不能同时选择，请重新选择');
    }
    if (videos.length > 1) return showAlert('提示', '视频最多只能上传1个');
    if (videos.length === 1) return addVideo(videos[0]);
    // Unlike the two cases above, this one warns and goes on: the pictures that fit are still
    // added.
    if (pictures.length > room) showAlert('提示', '图片最多只能上传9张');
    // Checks the newest form again, since `room` was worked out before the picker opened.
    setForm((last) =>
      hasVideo(last.media)
        ? last
        : { ...last, media: [...last.media, ...pictures].slice(0, MAX_PICTURES) },
    );
  }

  /** The system may take the picked file away before it is uploaded. */
  async function addVideo({ uri, fileName = 'video.mp4' }: PickedMedia) {
    // 'clip.final.mov' gives 'mov', and a name without a dot falls back to 'mp4'.
    const [, extension = 'mp4'] = fileName.match(/\.([^.]+)$/) ?? [];
    setIsCopying(true);
    const copy = cacheFile(`vod_cache_${takeUnusedMillisecond()}.${extension}`);
    // A failed copy doesn't end the adding: the alert is shown and the picked file itself is used.
    // That way `isCopying` is also cleared below.
    const kept = await copyFile(uri, copy).catch((error: unknown) => {
      showAlert('处理失败', getErrorText(error, '视频会直接从相册上传'));
      return uri;
    });
    const video: PostVideo = { uri: kept, type: 'video' };
    keepPicked([video]);
    change({ media: [video] });
    setIsCopying(false);
  }

  async function pickCover() {
    const [picture] = await pick(['images'], 1);
    if (picture) change({ cover: toPicture(picture) });
  }

  return {
    form,
    isCopying,
    change,
    reset: () => setForm(EMPTY_FORM),
    addMedia: () => run(addMedia),
    // A video goes whatever is passed in. Pictures are compared as objects, so it takes the very
    // item from the form and not a copy of it.
    removeMedia: (removed: PostPicture | PostVideo) =>
      setForm((last) => ({
        ...last,
        media: hasVideo(last.media) ? [] : last.media.filter((item) => item !== removed),
      })),
    pickCover: () => run(pickCover),
    // Without a cover of its own, `getCover` falls back to the first picture.
    restoreCover: () => change({ cover: undefined }),
  };
}

/**
 * A picker that fails counts as an empty choice, which leaves the form as it is.
 */
const pick = (...choice: Parameters<typeof pickMedia>) => pickMedia(...choice).catch(() => []);

const toPicture = ({ uri, fileName, mimeType }: PickedMedia): PostPicture => ({
  uri,
  fileName,
  mimeType,
  type: 'image',
});
