import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { toast } from '@/core/toast';

/** Tells of each failure of a list, unless another list or page shows by then. */
export function useFailureToast(title: string, failure: string | null, isShown = true) {
  const { isFocused } = useNavigation();
  const tell = useEffectEvent(() => {
    if (isShown && isFocused()) toast.error(title, '请稍后重试');
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure]);
}
