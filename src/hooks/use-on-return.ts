import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Acts each time the screen comes to the front again, such as to refresh what it shows. */
export function useOnReturn(action: () => unknown) {
  const wasLeft = useRef(false);
  const act = useEffectEvent(action);

  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) act();
      return () => {
        wasLeft.current = true;
      };
    }, []),
  );
}
