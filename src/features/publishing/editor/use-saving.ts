import { useState } from 'react';
import { Keyboard } from 'react-native';
import { getErrorText, isRefusal } from '@/core/http';
import { type Account, getAccount, isStillLoggedIn } from '@/core/storage';
import { useIsGone } from '@/hooks/use-is-gone';
import { useSingleRun } from '@/hooks/use-single-run';
import { type AlertButton, showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { PostDelivery, type Work } from './post-delivery';
import { getContentType, type PostForm } from './post-form';
import { uploadPost } from './upload-post';

interface SavingOptions {
  /** Of a draft that is written on. */
  postId?: string;
  onSaved: () => void;
  /** Gets a note when the post was public already, and the press was for a draft. */
  onPublished: (note?: string) => void;
}

/** Once all files are there. */
const WAITING: Record<Work, string> = { save: '保存中...', publish: '发布中...' };
const FAILURES: Record<Work, string> = { save: '保存失败', publish: '发布失败' };
const SUCCESSES = { saved: '草稿保存成功', published: '发布成功' };
const OUTDATED = [
  '之前的内容已经发布',
  '之后的修改还没有保存，再次保存或发布会成为新动态',
] as const;

/** Where a call got no answer, and what it asked for isn't there yet. Another press asks first. */
const OPEN_QUESTIONS: Record<Work, [title: string, text: string]> = {
  save: ['未收到保存结果', '草稿可能已经保存，重试时会先核对'],
  publish: ['未收到发布结果', '动态可能已经发布，重试时会先核对'],
};

/** Brings a post to the server, to be published or kept as a draft: one at a time. */
export function useSaving(form: PostForm, { postId, onSaved, onPublished }: SavingOptions) {
  const { run } = useSingleRun();
  const isGone = useIsGone();
  const [delivery] = useState(() => new PostDelivery(postId));
  const [work, setWork] = useState<Work>();
  const [progress, setProgress] = useState(0);

  async function send(kind: Work, account: Account) {
    setProgress(0);
    setWork(kind);
    /** With its page goes what was written, unless its account sends it from here. */
    function tellUnsaved(title: string, text: string) {
      const buttons: AlertButton[] = [
        { text: '放弃', style: 'cancel' },
        { text: '重试', onPress: () => run(() => send(kind, account)) },
      ];
      showAlert(title, text, isGone() && isStillLoggedIn(account) ? buttons : undefined);
    }
    try {
      const post = await uploadPost(form, account, (share) => setProgress(Math.floor(share * 100)));
      const outcome = await delivery.bring(post, kind, account);
      if (outcome === 'saved') trackDraft();
      else trackSubmit('success');
      if (outcome === 'outdated') tellUnsaved(...OUTDATED);
      else if (isGone()) showAlert(SUCCESSES[outcome]);
      else if (outcome === 'saved') onSaved();
      else onPublished(kind === 'save' ? '之前的发布已经成功，没有再存为草稿' : undefined);
    } catch (error) {
      if (kind === 'publish') trackSubmit('fail');
      const { openQuestion } = delivery;
      const isOpen = openQuestion === kind || openQuestion === 'publish';
      // Only whoever hears the reason of a refusal can mend it.
      if (isOpen && !isRefusal(error)) tellUnsaved(...OPEN_QUESTIONS[openQuestion]);
      else tellUnsaved(FAILURES[kind], getErrorText(error, '请稍后重试'));
    }
    setWork(undefined);
  }

  const trackSubmit = (status: 'success' | 'fail') =>
    trackEventData(AnalyticsEvent.PublishSubmit, { content_type: getContentType(form), status });

  const trackDraft = () =>
    trackEventData(AnalyticsEvent.PublishSaveDraft, { draft_id: postId ?? `temp_${Date.now()}` });

  /** `missing` is what the form still lacks. */
  function start(kind: Work, missing?: string) {
    Keyboard.dismiss();
    if (missing) showAlert('提示', missing);
    else run(() => send(kind, getAccount()));
  }

  const waitingText = work && (progress < 100 ? `上传中 ${progress}%` : WAITING[work]);
  return { work, progress, waitingText, start };
}
