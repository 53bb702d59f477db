import { BackHandler } from 'react-native';

/**
 * Gives the system's back to `onPress`, until the returned function is called or another one takes it, and
 * `byEscape` also that key of a browser.
 */
export function takeBackPress(onPress: () => void, _byEscape?: boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  });
  return () => subscription.remove();
}

/** A phone's router knows every page that was left. */
export function goBackInBrowser(): boolean {
  return false;
}
