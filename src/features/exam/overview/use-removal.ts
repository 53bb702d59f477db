/*
 * Removes a question on the server first and then brings the list up to date, with a full refresh
 * if the update reports no success. The id under way and the last failure are kept for the screen.
 */
import { useState } from 'react';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { errorMessage } from '@/features/exam/error-message';
import type { useCaacPages } from '@/features/exam/use-caac-pages';
import { useSingleRun } from '@/hooks/use-single-run';
import type { Bank } from '@/services/api/caac';

/** Takes questions out of the person's book, one after the other. */
export function useRemoval(
  api: CaacApi,
  bank: Bank,
  book: Pick<ReturnType<typeof useCaacPages>, 'update' | 'refresh'>,
) {
  const [removingId, setRemovingId] = useState('');
  // `count` survives clearing and grows with each failure, so the same text twice still makes a
  // new value.
  const [failure, setFailure] = useState({ text: '', count: 0 });
  const { run } = useSingleRun();

  const forgetFailure = () => setFailure(({ count }) => ({ text: '', count }));

  async function removeNow(questionId: string) {
    setRemovingId(questionId);
    forgetFailure();
    try {
      await api.removeWrong(bank, questionId);
      // The rows stay where they are meanwhile.
      if (!(await book.update())) await book.refresh();
    } catch (error) {
      setFailure(({ count }) => ({ text: errorMessage(error), count: count + 1 }));
    }
    // Reached after a failure too, as the catch lets no error out.
    setRemovingId('');
  }

  const remove = (questionId: string) => run(() => removeNow(questionId));

  return { removingId, failure, forgetFailure, remove };
}
