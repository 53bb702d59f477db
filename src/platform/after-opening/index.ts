import { type NativeStackNavigationProp, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the action once, when the transition that brought this screen in has ended. */
export function useAfterOpening(action: () => void) {
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const run = useEffectEvent(action);
  const ran = useRef(false);

  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        // It comes again whenever a page above this one has gone.
        if (data.closing || ran.current) return;
        ran.current = true;
        run();
      }),
    [navigation],
  );
}
