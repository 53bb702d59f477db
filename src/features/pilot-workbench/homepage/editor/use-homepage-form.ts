/*
 * Keeps the edited fields of a homepage in state and saves them. A save turns the form and the
 * loaded homepage into an update, checks it, and sends it only when no problem was found.
 */
import { useState } from 'react';
import { getErrorText } from '@/core/http';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { updatePilotHomepage, validateHomepageUpdateParams } from '@/services/api/pilot-homepage';
import { toggleItem } from '@/ui/toggle-item';
import { type OwnHomepage, toHomepageForm, toHomepageUpdate } from './homepage-form';

/** Starts from the homepage as it was loaded. What is edited during a save stays for the next one. */
export function useHomepageForm(homepage: OwnHomepage) {
  // The initializer runs for the first render only, so a homepage passed in later doesn't
  // overwrite what was edited.
  const [form, setForm] = useState(() => toHomepageForm(homepage));
  const { busy, run } = useSingleRun();

  // Merging into the current state lets two changes made before the next render both last.
  const change = (changes: Partial<typeof form>) =>
    setForm((current) => ({ ...current, ...changes }));

  const toggleTag = (tag: string) =>
    setForm((current) => ({ ...current, serviceTypes: toggleItem(current.serviceTypes, tag) }));

  async function save() {
    const update = toHomepageUpdate(form, homepage);
    const problem = validateHomepageUpdateParams(update);
    if (problem) return showAlert('提示', problem);
    try {
      await updatePilotHomepage(update);
    } catch (error) {
      // Returning here keeps the success message from following the failure.
      return showAlert('错误', getErrorText(error, '保存失败'));
    }
    showAlert('成功', '主页信息已保存');
  }

  return { form, change, toggleTag, saving: busy, save: () => run(save) };
}
