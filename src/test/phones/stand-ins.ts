/*
 * Puts plain JavaScript in place of native modules, so that screens can be drawn under Jest.
 * Storage really remembers, locating fails, the camera is allowed, and players and video or web
 * views do nothing by themselves. The mocks have to be registered before a test loads the modules
 * that use them.
 */
import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-mmkv', () => ({
  createMMKV() {
    // Each store has a map of its own, so equal keys in two stores don't meet. A missing key gives
    // `undefined`.
    const texts = new Map<string, string>();
    return {
      getString: (key: string) => texts.get(key),
      set: (key: string, text: string) => texts.set(key, text),
      remove: (key: string) => texts.delete(key),
      getAllKeys: () => [...texts.keys()],
    };
  },
}));
jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration() {},
  getCurrentPosition(_found: unknown, fail: (error: unknown) => void) {
    // Fails at once, before the call returns; the callback for a position is never used.
    fail({ code: 2, message: 'no position' });
  },
}));
jest.mock('expo-camera', () => ({
  ...jest.requireActual('expo-camera'),
  Camera: { getCameraPermissionsAsync: async () => ({ granted: true }) },
}));
jest.mock('expo-video', () => ({ useVideoPlayer: jest.fn(), VideoView: 'VideoView' }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
  createAudioPlayer: () => ({
    addListener() {},
    replace() {},
    play() {},
    pause() {},
    remove() {},
    release() {},
  }),
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// The native side finds none of the views that are drawn here.
jest.mock('@/platform/native-driver', () => ({ hasNativeDriver: false }));
