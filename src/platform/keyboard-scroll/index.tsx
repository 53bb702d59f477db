export {
  KeyboardAwareScrollView as KeyboardScroll,
  KeyboardStickyView as KeyboardBar,
} from 'react-native-keyboard-controller';
