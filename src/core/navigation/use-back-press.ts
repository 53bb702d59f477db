import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { takeBackPress } from '@/platform/back-press';

/**
 * While its screen is in front, gives the system's back to `onPress`, such as to undo an inner step
 * first. Without `onPress` the press leaves the screen as usual. What only lies open goes `byEscape`, too.
 */
export function useBackPress(onPress?: () => void, byEscape?: boolean) {
  const press = useEffectEvent(() => onPress?.());
  const takes = useIsFocused() && onPress !== undefined;
  const navigation = useNavigation();

  useEffect(() => {
    if (!takes) return;
    // The swipe of iOS tells nobody before it leaves the screen.
    navigation.setOptions({ gestureEnabled: false });
    const release = takeBackPress(() => press(), byEscape);
    return () => {
      release();
      navigation.setOptions({ gestureEnabled: true });
    };
  }, [takes, byEscape, navigation]);
}
