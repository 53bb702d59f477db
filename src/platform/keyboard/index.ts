import { Keyboard } from 'react-native';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** The one that lies on the screen. */
export const isKeyboardOpen = () => Keyboard.isVisible();
