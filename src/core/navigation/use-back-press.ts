import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { takeBackPress } from '@/platform/back-press';

/**
 * While its screen is in front, gives the system's back to `onPress`, such as to undo an inner step
 * first. Without `onPress` the press leaves the screen as usual.
 */
export function useBackPress(onPress?: () => void) {
  const press = useEffectEvent(() => onPress?.());
  const takes = useIsFocused() && onPress !== undefined;
  useEffect(() => (takes ? takeBackPress(() => press()) : undefined), [takes]);
}
