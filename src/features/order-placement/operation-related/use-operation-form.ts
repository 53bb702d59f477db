import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { toast } from '@/core/toast';
import { validateOperationRelatedForm } from '@/services/api/drone-order';
import { useSingleRun } from '@/ui/use-single-run';
import type { OperationData } from './operation-data';
import { type OperationFormState, readOperationForm } from './operation-form-state';
import { uploadPendingImages } from './upload-pending-images';

/** What the conditions page holds, and the answer that it gives to the order form. */
export function useOperationForm() {
  const { resultId, initialData } = useLocalSearchParams<{
    resultId?: string;
    initialData?: string;
  }>();
  const navigation = useNavigation();
  const giveAnswer = useRouteAnswer<OperationData>(resultId);
  const { busy: saving, run } = useSingleRun();
  const [form, setForm] = useState(() => readOperationForm(initialData));

  const change = (part: Partial<OperationFormState>) =>
    setForm((latest) => ({ ...latest, ...part }));

  async function save() {
    const refusal = validateOperationRelatedForm(form);
    if (refusal) return toast.error(refusal);
    const keys = await Promise.all([
      uploadPendingImages(form.accommodationImages),
      uploadPendingImages(form.sceneImages),
    ]).catch(() => null);
    if (!keys) return toast.error('图片上传失败，请重试');

    const { groundCrew, meal, accommodation } = form;
    const [accommodationImages, sceneImages] = keys;
    const description = form.description.trim();
    giveAnswer({ groundCrew, meal, accommodation, accommodationImages, sceneImages, description });
    // Left during an upload, it must not take the order form with it.
    if (navigation.isFocused()) goBack();
  }

  return { form, change, saving, save: () => run(save) };
}
