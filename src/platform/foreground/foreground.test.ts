/*
 * Plays leaving and returning with window events. What `hasFocus` says during `blur` tells a
 * frame, where the document keeps the focus, from another window.
 */
import { onForeground } from '@/platform/foreground';

const focusIsHere = jest.spyOn(document, 'hasFocus');

function blur(to: 'frame' | 'other window') {
  focusIsHere.mockReturnValue(to === 'frame');
  window.dispatchEvent(new Event('blur'));
}

test('coming back from another window counts, coming back from a frame does not', () => {
  const listener = jest.fn();
  const stop = onForeground(listener);
  const comeBack = () => window.dispatchEvent(new Event('focus'));

  blur('frame');
  comeBack();
  expect(listener).toHaveBeenCalledTimes(0);

  blur('other window');
  comeBack();
  expect(listener).toHaveBeenCalledTimes(1);

  // A change of visibility while a frame has the focus makes the next `focus` count as a return.
  blur('frame');
  document.dispatchEvent(new Event('visibilitychange'));
  comeBack();
  expect(listener).toHaveBeenCalledTimes(2);

  stop();
  comeBack();
  expect(listener).toHaveBeenCalledTimes(2);
});
