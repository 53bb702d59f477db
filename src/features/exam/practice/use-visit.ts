import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { errorMessage } from '@/features/exam/error-message';

/**
 * Runs one action at a time while the screen is in front, and has the words of the last one's
 * failure. Once the screen has been left, `isHere` tells the action so, and nobody waits for its end.
 */
export function useVisit() {
  const visit = useRef<{ isRunning: boolean }>(undefined);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');

  useFocusEffect(
    useCallback(() => {
      visit.current = { isRunning: false };
      return () => {
        visit.current = undefined;
        setBusy(false);
      };
    }, []),
  );

  async function run(action: (isHere: () => boolean) => Promise<void>) {
    const own = visit.current;
    if (!own || own.isRunning) return;
    const isHere = () => visit.current === own;
    own.isRunning = true;
    setBusy(true);
    setError('');
    try {
      await action(isHere);
    } catch (reason) {
      if (isHere()) setError(errorMessage(reason));
    }
    own.isRunning = false;
    if (isHere()) setBusy(false);
  }

  return { busy, error, clearError: () => setError(''), run };
}
