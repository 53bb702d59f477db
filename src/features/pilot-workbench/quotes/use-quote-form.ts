import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { getErrorText, isValidNumericId } from '@/core/http';
import { goBack } from '@/core/navigation/go-back';
import { useBackPress } from '@/core/navigation/use-back-press';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { createPilotQuote, type PilotQuote, updatePilotQuote } from '@/services/api/pilot-quote';
import { useSingleRun } from '@/ui/use-single-run';
import { BLANK_ROW, type LadderFormRow, toQuoteBody, toQuoteForm } from './quote-form-state';
import { quoteTypeLabel } from './quote-types';
import { validateQuoteForm } from './validate-quote-form';

const MAX_ROWS = 10;

/** Starts from `initial`, and saves to the template with the id, or a new one without. */
export function useQuoteForm(quoteType: number, id = '', initial?: PilotQuote) {
  const [form, setForm] = useState(() => toQuoteForm(initial));
  const { busy: submitting, run } = useSingleRun();
  const navigation = useNavigation();

  const change = (changes: Partial<typeof form>) =>
    setForm((current) => ({ ...current, ...changes }));

  function updateLadder(index: number, field: keyof LadderFormRow, value: string) {
    setForm((current) => ({
      ...current,
      ladder: current.ladder.map((row, at) => (at === index ? { ...row, [field]: value } : row)),
    }));
  }

  function addLadder() {
    if (form.ladder.length >= MAX_ROWS) toast.error(`最多添加${MAX_ROWS}条阶梯`);
    else change({ ladder: [...form.ladder, BLANK_ROW] });
  }

  async function save() {
    const body = toQuoteBody(quoteType, form);
    try {
      await (isValidNumericId(id) ? updatePilotQuote({ id, ...body }) : createPilotQuote(body));
    } catch (error) {
      toast.error('保存失败', getErrorText(error, '请稍后重试'));
      return;
    }
    trackEventData(AnalyticsEvent.MyJobQuoteSave, { quote_type: quoteTypeLabel(quoteType) });
    toast.success('保存成功');
    leave();
  }

  /** Once only: the form may have been left while it was saved or while a question was open. */
  function leave() {
    if (navigation.isFocused()) goBack();
  }

  function handleSave() {
    // A phone still shows the form for a moment after it was saved and left.
    if (navigation.isFocused() && validateQuoteForm(quoteType, form)) run(save);
  }

  useBackPress(() =>
    showAlert('放弃编辑', '确定离开吗？未保存的内容将丢失。', [
      { text: '继续编辑', style: 'cancel' },
      { text: '离开', style: 'destructive', onPress: leave },
    ]),
  );

  return { form, change, updateLadder, addLadder, submitting, handleSave };
}
