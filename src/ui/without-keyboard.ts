import { Keyboard } from 'react-native';

/** A press that also puts the keyboard away. */
export const withoutKeyboard = (action: () => void) => () => {
  Keyboard.dismiss();
  action();
};
