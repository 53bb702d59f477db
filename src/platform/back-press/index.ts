import { BackHandler } from 'react-native';

/** Gives the system's back to `onPress`, until the returned function is called or another one takes it. */
export function takeBackPress(onPress: () => void): () => void {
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
