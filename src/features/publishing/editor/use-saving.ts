import { useState } from 'react';
import { Keyboard } from 'react-native';
import { getErrorText } from '@/core/http';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { fetchPostDetail, publishPost } from '@/services/api/publish';
import { useOneTimeCall } from '@/ui/use-one-time-call';
import { useSingleRun } from '@/ui/use-single-run';
import { getContentType, type PostForm } from './post-form';
import { uploadPost } from './upload-post';

type Work = 'save' | 'publish';

const FAILURES: Record<Work, string> = { save: '保存失败', publish: '发布失败' };

interface SavingSteps {
  /** What the form still lacks. */
  missing?: string;
  /** Why nothing may be written. */
  obstacle?: string;
  /** The post has this id from now on: another try is to make no second one. */
  onSaved?: (postId: string) => void;
  onDone: () => void;
}

/** Brings a post to the server, to be published or kept as a draft: one at a time. */
export function useSaving(form: PostForm) {
  const { run } = useSingleRun();
  const saveOnce = useOneTimeCall();
  const publishOnce = useOneTimeCall();
  const [work, setWork] = useState<Work>();
  const [progress, setProgress] = useState(0);

  async function send(kind: Work, { missing, obstacle, onSaved, onDone }: SavingSteps) {
    Keyboard.dismiss();
    if (missing) return showAlert('提示', missing);
    if (obstacle) return showAlert(FAILURES[kind], obstacle);
    setProgress(0);
    setWork(kind);
    try {
      const postId = await uploadPost(form, saveOnce, setProgress);
      onSaved?.(postId);
      if (kind === 'publish') {
        await publishOnce(
          () => publishPost({ postId }),
          async () => Boolean((await fetchPostDetail({ postId })).publishedAt),
        );
      }
      tellAnalytics(kind, 'success');
      onDone();
    } catch (error) {
      tellAnalytics(kind, 'fail');
      showAlert(FAILURES[kind], getErrorText(error, '请稍后重试'));
    }
    setWork(undefined);
  }

  function tellAnalytics(kind: Work, status: 'success' | 'fail') {
    if (kind === 'save') return;
    trackEventData(AnalyticsEvent.PublishSubmit, { content_type: getContentType(form), status });
  }

  return {
    work,
    progress,
    send: (kind: Work, steps: SavingSteps) => run(() => send(kind, steps)),
  };
}
