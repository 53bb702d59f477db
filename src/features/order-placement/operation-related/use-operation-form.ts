/*
 * Keeps the answers of the conditions page and hands them to the route that asked. State starts
 * from the record in the route params. Saving checks the form, uploads pictures without a key and
 * only then answers and leaves, so a refusal or a failed upload keeps the page with its input.
 */
import { useState } from 'react';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { validateOperationRelatedForm } from '@/services/api/drone-order';
import { type OperationFormState, readOperationForm } from './operation-form-state';
import { uploadPendingImages } from './upload-pending-images';

/** What the conditions page holds, and the answer that it gives to the order form. */
export function useOperationForm() {
  const { initialData } = useRouteParams<'/user/create-order/operation-related'>();
  const { answerAndLeave } = useRouteAnswer<'/user/create-order/operation-related'>();
  const { busy: saving, run } = useSingleRun();
  // The initialiser runs on the first render only, so later renders don't put the saved record
  // over edits.
  const [form, setForm] = useState(() => readOperationForm(initialData));

  // Merges into the latest state, so two changes made before the next render both survive.
  const change = (part: Partial<OperationFormState>) =>
    setForm((latest) => ({ ...latest, ...part }));

  async function save() {
    const refusal = validateOperationRelatedForm(form);
    if (refusal) return toast.error(refusal);
    // Both groups upload side by side. If either fails, `keys` is null and nothing is answered.
    const keys = await Promise.all([
      uploadPendingImages(form.accommodationImages),
      uploadPendingImages(form.sceneImages),
    ]).catch(() => null);
    if (!keys) return toast.error('图片上传失败，请重试');

    const { groundCrew, meal, accommodation } = form;
    const [accommodationImages, sceneImages] = keys;
    // Trimmed only here, so the field and its counter keep showing what was typed.
    const description = form.description.trim();
    answerAndLeave({
      groundCrew,
      meal,
      accommodation,
      accommodationImages,
      sceneImages,
      description,
    });
  }

  return { form, change, saving, save: () => run(save) };
}
