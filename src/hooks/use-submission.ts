import { useNavigation } from 'expo-router';
import { useRef } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useOnReturn } from './use-on-return';
import { useSingleRun } from './use-single-run';

/** Sends a form once, and closes its page when `send` says that it has arrived. */
export function useSubmission(send: () => Promise<boolean>) {
  const navigation = useNavigation();
  const { busy, run } = useSingleRun();
  const arrived = useRef(false);

  async function submit() {
    // The page can still be pressed while it closes.
    if (arrived.current) return;
    arrived.current = await send();
    // Somebody may have left before the answer came: the page below must not go too.
    if (arrived.current && navigation.isFocused()) goBack();
  }

  // Another page may have covered this one when the answer came.
  useOnReturn(() => arrived.current && goBack());

  return { submitting: busy, submit: () => run(submit) };
}
