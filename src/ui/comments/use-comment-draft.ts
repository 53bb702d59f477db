/*
 * Holds the text and pictures of one unsent comment and takes them through upload and publishing.
 * Pictures are uploaded as soon as they are picked, so sending works with what is stored already,
 * and `work` tells which of the two is under way. The draft is emptied only after `publishDraft`
 * reports success.
 */
import { useState } from 'react';
import { getAccount } from '@/core/storage';
import { useIsGone } from '@/hooks/use-is-gone';
import { useSingleRun } from '@/hooks/use-single-run';
import { pickMultipleImages } from '@/services/uploads';
import { uploadPicked } from '@/ui/image-upload/upload-picked';
import type { CommentKind } from './comment-kind';
import { type CommentPicture, type PublishComment, publishDraft } from './publish-draft';
import type { ReplyTarget } from './reply-target';

export interface CommentDraftOptions {
  kind: CommentKind;
  publish: PublishComment;
  /** Asked before anything is sent. Whoever says no tells the person why. */
  mayPublish?: () => boolean;
  replyTarget?: ReplyTarget;
  /** Called once the draft is empty again. */
  onSent: (replyTarget?: ReplyTarget) => void;
}

/** The comment that is being written. Adding pictures and sending never run at the same time. */
export function useCommentDraft({
  kind,
  publish,
  mayPublish,
  replyTarget,
  onSent,
}: CommentDraftOptions) {
  const [text, setText] = useState('');
  const [pictures, setPictures] = useState<CommentPicture[]>([]);
  const [work, setWork] = useState<'uploading' | 'sending'>();
  const { run } = useSingleRun();
  const isGone = useIsGone();
  // With a limit of 9 and 2 pictures, 7 more may be picked; at 0 `isFull` turns true.
  const room = kind.maxPictures - pictures.length;

  async function addPictures() {
    // Read before the picker opens, so that the upload keeps to the account that began it.
    const account = getAccount();
    const picked = await pickMultipleImages(room).catch(() => []);
    if (picked.length === 0) return;
    setWork('uploading');
    const failureText = '图片上传失败，请重试';
    const stored = await uploadPicked(picked, { account, failureText, isGone });
    const added = stored.map(({ key, url }, index) => ({
      uri: picked[index].uri,
      cosKey: key || url,
    }));
    // Others may have been removed meanwhile.
    setPictures((current) => [...current, ...added]);
    setWork(undefined);
  }

  // Compares the object itself, so of a photo that was added twice only one copy goes.
  const removePicture = (picture: CommentPicture) =>
    setPictures((current) => current.filter((other) => other !== picture));

  async function send() {
    // Only a plain `false` stops it; without `mayPublish` it goes on.
    if (mayPublish?.() === false) return;
    setWork('sending');
    const sent = await publishDraft({ text, pictures, replyTarget }, publish, kind);
    setWork(undefined);
    // After a failure the text and pictures stay for another try.
    if (!sent) return;
    setText('');
    setPictures([]);
    onSent(replyTarget);
  }

  return {
    text,
    setText,
    pictures,
    removePicture,
    isFull: room <= 0,
    isEmpty: !text.trim() && pictures.length === 0,
    uploading: work === 'uploading',
    sending: work === 'sending',
    // Both must go through the same `run`, which keeps them apart.
    addPictures: () => run(addPictures),
    send: () => run(send),
  };
}
