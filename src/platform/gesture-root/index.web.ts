// Gestures need no root in the browser, and the first page is lighter without their library.
export { View as GestureRoot } from 'react-native';
