/*
 * Holds the state of the template form and takes it from editing through validation to saving. A
 * press on save validates first, then the submission builds the body and creates or updates the
 * template. A check against the server's list can tell whether a template with this content is
 * already there. Leaving by the back press asks for confirmation first.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { getErrorText, isValidNumericId } from '@/core/http';
import { goBack } from '@/core/navigation/go-back';
import { useBackPress } from '@/core/navigation/use-back-press';
import { toast } from '@/core/toast';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSubmission } from '@/hooks/use-submission';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  createPilotQuote,
  fetchPilotQuoteList,
  type PilotQuote,
  type PilotQuoteBody,
  updatePilotQuote,
} from '@/services/api/pilot-quote';
import { BLANK_ROW, type LadderFormRow, toQuoteBody, toQuoteForm } from './quote-form-state';
import { quoteTypeLabel } from './quote-types';
import { validateQuoteForm } from './validate-quote-form';

const MAX_ROWS = 10;

/** Starts from `initial`, and saves to the template with the id, or a new one without. */
export function useQuoteForm(quoteType: number, id = '', initial?: PilotQuote) {
  // The initial template is read on the first render only, so it must be there by then; a later
  // one does not reach the form.
  const [form, setForm] = useState(() => toQuoteForm(initial));
  const { submitting, submit } = useSubmission(save);
  const navigation = useNavigation();
  const saveOnce = useOneTimeCall();

  const change = (changes: Partial<typeof form>) =>
    setForm((current) => ({ ...current, ...changes }));

  // Copies the row at the index and keeps the others. Writing into the row itself would change
  // every blank row, as they share one object.
  function updateLadder(index: number, field: keyof LadderFormRow, value: string) {
    setForm((current) => ({
      ...current,
      ladder: current.ladder.map((row, at) => (at === index ? { ...row, [field]: value } : row)),
    }));
  }

  function addLadder() {
    // Blank rows count towards the limit too.
    if (form.ladder.length >= MAX_ROWS) toast.error(`最多添加${MAX_ROWS}条阶梯`);
    else change({ ladder: [...form.ladder, BLANK_ROW] });
  }

  async function save(): Promise<boolean> {
    // Built once, so that the request and the check for it work with the same content.
    const body = toQuoteBody(quoteType, form);
    try {
      await saveOnce(
        () => (isValidNumericId(id) ? updatePilotQuote({ id, ...body }) : createPilotQuote(body)),
        () => isSaved(body, id),
      );
    } catch (error) {
      toast.error('保存失败', getErrorText(error, '请稍后重试'));
      return false;
    }
    // Reached only when the save went through; a failure has returned false above.
    trackEventData(AnalyticsEvent.MyJobQuoteSave, { quote_type: quoteTypeLabel(quoteType) });
    toast.success('保存成功');
    return true;
  }

  function handleSave() {
    // Validation has to come first, because toQuoteBody would quietly send a blank range as 0.
    if (validateQuoteForm(quoteType, form)) submit();
  }

  /** The form may have been saved, and left, while the question was open. */
  function leave() {
    if (navigation.isFocused()) goBack();
  }

  useBackPress(() =>
    showAlert('放弃编辑', '确定离开吗？未保存的内容将丢失。', [
      { text: '继续编辑', style: 'cancel' },
      { text: '离开', style: 'destructive', onPress: leave },
    ]),
  );

  return { form, change, updateLadder, addLadder, submitting, handleSave };
}

/** As a new template, or in place of the one with the id. */
async function isSaved(body: PilotQuoteBody, id: string): Promise<boolean> {
  const { quoteType } = body;
  const { list } = await fetchPilotQuoteList({ quoteType });
  // Key order and omitted fields matter to this comparison of texts. Each fetched template
  // therefore goes through the form and back, which gives it the same trimming, defaults and order
  // as the body. Without a valid id, any template of equal content counts.
  const text = JSON.stringify(body);
  return list.some(
    (quote) =>
      (!isValidNumericId(id) || String(quote.id) === id) &&
      JSON.stringify(toQuoteBody(quoteType, toQuoteForm(quote))) === text,
  );
}
