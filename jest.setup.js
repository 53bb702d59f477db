import { TextDecoder, TextEncoder } from 'node:util';

// react-native-web and expo ask for the colour scheme while they load; jsdom has no matchMedia.
globalThis.matchMedia ??= () => ({ matches: false, addListener() {}, removeListener() {} });

// The encrypted store needs both; jsdom has neither.
Object.assign(globalThis, { TextDecoder, TextEncoder });

// jsdom has no canvas either, and says so at each look for one.
if (globalThis.HTMLCanvasElement) HTMLCanvasElement.prototype.getContext = () => null;

// Nor does it play anything.
if (globalThis.HTMLMediaElement) {
  Object.assign(HTMLMediaElement.prototype, { load() {}, pause() {}, play: async () => {} });
}
