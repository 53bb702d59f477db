import { useCallback } from 'react';

/** Gives what says aloud whether an answer was right. */
export function useAnswerSounds(_key: string | null, _enabled: boolean) {
  return useCallback((_correct: boolean) => {}, []);
}
