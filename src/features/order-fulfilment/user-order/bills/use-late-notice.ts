import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { awaitsAnyNotice, NOTICE_LOOK_MS } from './payment-holds';

/**
 * Loads a list of orders once more after it has come to the front, if a payment was still on its way:
 * its order is often left before the notice comes.
 */
export function useLateNotice(reload: () => unknown) {
  useFocusEffect(
    useCallback(() => {
      if (!awaitsAnyNotice()) return;
      const timer = setTimeout(reload, NOTICE_LOOK_MS);
      return () => clearTimeout(timer);
    }, [reload]),
  );
}
