/*
 * Collects a text and up to four pictures and sends them as general feedback. The shared picture
 * form draws the page, while send checks, submits and reports the outcome, returning true only
 * after success.
 */
import { useState } from 'react';
import { toast } from '@/core/toast';
import { FormCard } from '@/features/profile/picture-form/form-card';
import { PictureForm } from '@/features/profile/picture-form/picture-form';
import { useSubmission } from '@/hooks/use-submission';
import { AnalyticsEvent, trackEvent } from '@/services/analytics';
import { submitFeedback } from '@/services/api/feedback';
import { TextField } from '@/ui/form/text-field';
import type { UploadedImage } from '@/ui/image-upload';

export function FeedbackPage() {
  const [description, setDescription] = useState('');
  const [pictures, setPictures] = useState<UploadedImage[]>([]);
  const { submitting, submit } = useSubmission(send);

  async function send() {
    const problemDescription = description.trim();
    // The submit button isn't held back by an empty text, since ready isn't passed; this check
    // answers the press instead.
    if (!problemDescription) {
      toast.info('请填写问题或建议');
      return false;
    }
    const imageUrls = pictures.map(({ url }) => url);
    try {
      await submitFeedback({ feedbackType: 'general', problemDescription, imageUrls });
    } catch {
      toast.error('提交失败', '请稍后重试');
      return false;
    }
    // Stands after the awaited call, so a failed attempt, which returns from the catch, is not
    // counted.
    trackEvent(AnalyticsEvent.AppFeedback);
    toast.success('反馈已提交');
    return true;
  }

  return (
    <PictureForm
      maxPictures={4}
      onPicturesChange={setPictures}
      onSubmit={submit}
      pictures={pictures}
      picturesHint="上传图片，方便更快解决问题"
      picturesTitle="图片（选填）"
      submitTitle="提交"
      submitting={submitting}
      title="意见反馈"
    >
      <FormCard title="问题与建议">
        <TextField
          label="问题与建议"
          multiline
          onChangeText={setDescription}
          placeholder="请填写问题或者建议以使我们提供更好的服务"
          value={description}
        />
      </FormCard>
    </PictureForm>
  );
}
