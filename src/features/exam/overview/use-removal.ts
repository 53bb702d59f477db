import { useState } from 'react';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { errorMessage } from '@/features/exam/error-message';
import type { useCaacPages } from '@/features/exam/use-caac-pages';
import { useSingleRun } from '@/hooks/use-single-run';
import { type Bank, type CaacQuestion, PAGE_SIZE } from '@/services/api/caac';

/** Takes questions out of the person's book, one after the other. */
export function useRemoval(
  api: CaacApi,
  bank: Bank,
  book: ReturnType<typeof useCaacPages<{ list: CaacQuestion[]; total: number }>>,
) {
  const [removingId, setRemovingId] = useState('');
  const [failure, setFailure] = useState({ text: '', count: 0 });
  const { run } = useSingleRun();

  const forgetFailure = () => setFailure(({ count }) => ({ text: '', count }));

  async function removeNow(questionId: string) {
    setRemovingId(questionId);
    forgetFailure();
    try {
      await api.removeWrong(bank, questionId);
      const { page, offset, setOffset, update, refresh } = book;
      if (page?.list.length === 1 && offset > 0) setOffset(offset - PAGE_SIZE);
      // The rows stay where they are meanwhile.
      else if (!(await update())) await refresh();
    } catch (error) {
      setFailure(({ count }) => ({ text: errorMessage(error), count: count + 1 }));
    }
    setRemovingId('');
  }

  const remove = (questionId: string) => run(() => removeNow(questionId));

  return { removingId, failure, forgetFailure, remove };
}
