/*
 * Drives the modal through its handle, its mask and the Escape key, on a fake clock. Opening and
 * closing take 260 ms by default, so waits of 100 or 200 ms stop in the middle of a movement and
 * 300 ms lies past its end. `place` mounts a modal and records in order which end steps have run.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, createRef } from 'react';
import { Text } from 'react-native';
import { SafeArea } from '@/test/safe-area';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';

// In tests react-native-web jumps to the end of every animation; here the way there counts.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

beforeEach(() => jest.useFakeTimers());
// Unmounts first, so that a movement still running is stopped while the fake clock is in place.
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

/**
 * The recording callbacks come after the spread props and so replace an `onOpen` or `onClose`
 * given in them.
 */
function place(props: ComponentProps<typeof SmartModal> = {}) {
  const ref = createRef<SmartModalHandle>();
  const events: string[] = [];
  const { unmount } = render(
    <SmartModal
      {...props}
      onClose={() => events.push('close')}
      onOpen={() => events.push('open')}
      ref={ref}
    >
      <Text>内容</Text>
    </SmartModal>,
    { wrapper: SafeArea },
  );
  return {
    events,
    unmount,
    open: () => act(() => ref.current?.open()),
    close: () => act(() => ref.current?.close()),
  };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Hidden content is not in the tree at all, and during the closing it still is.
 */
const isShown = () => screen.queryByText('内容') !== null;

/**
 * The mask listens to responder events, which react-native-web makes from mouse down and up; a
 * click alone would not reach it.
 */
function pressMask() {
  const mask = screen.getByTestId('modal-mask');
  fireEvent.mouseDown(mask);
  fireEvent.mouseUp(mask);
}

test('opens and closes by its handle, and a second close changes nothing', () => {
  const modal = place();
  expect(isShown()).toBe(false);
  modal.open();
  expect(isShown()).toBe(true);
  wait(200);
  expect(modal.events).toEqual([]);
  wait(100);
  expect(modal.events).toEqual(['open']);

  modal.close();
  wait(200);
  // Has to be ignored: a restarted closing would last until 460 ms, and the content would still be
  // there at 300.
  modal.close();
  expect(isShown()).toBe(true);
  wait(100);
  expect(isShown()).toBe(false);
  wait(500);
  expect(modal.events).toEqual(['open', 'close']);
});

test('a movement that the other one cuts short still runs its end step', () => {
  const modal = place();
  modal.open();
  wait(100);
  modal.close();
  expect(modal.events).toEqual(['open']);
  wait(100);
  // Cuts the closing short, whose end step reports 'close' and hides the window. The modal stays
  // visible only because `open` shows it after that.
  modal.open();
  expect(modal.events).toEqual(['open', 'close']);
  expect(isShown()).toBe(true);
  wait(300);
  expect(modal.events).toEqual(['open', 'close', 'open']);
  expect(isShown()).toBe(true);

  // Works only if the closing that was cut short has reset its flag; otherwise this call would
  // return at once.
  modal.close();
  wait(300);
  expect(isShown()).toBe(false);
});

test('removed in the middle of closing, it ends at once and once', () => {
  const modal = place();
  modal.open();
  wait(300);
  modal.close();
  wait(100);
  modal.unmount();
  expect(modal.events).toEqual(['open', 'close']);
  wait(500);
  expect(modal.events).toEqual(['open', 'close']);
});

test.each<[string, ComponentProps<typeof SmartModal>, boolean]>([
  ['closes it', {}, false],
  ['with a veto leaves it open', { onMaskPress: () => false }, true],
  ['leaves it open when it may not close', { maskClosable: false, onMaskPress() {} }, true],
])('a press on the mask %s', (_name, props, staysOpen) => {
  // Without a function from the case the mock returns undefined, which is not `false` and so
  // doesn't veto.
  const onMaskPress = jest.fn(props.onMaskPress);
  const modal = place({ ...props, onMaskPress });
  modal.open();
  // The second press of the double press that opened it.
  wait(200);
  // At 200 ms it falls within the 300 ms of the opening press and is dropped before `onMaskPress`.
  // The next one comes at exactly 300 ms and counts, hence one call in all.
  pressMask();
  wait(100);
  pressMask();
  wait(300);
  expect(onMaskPress).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(staysOpen);
});

test('the back request closes it, unless the caller takes it over', () => {
  const onRequestClose = jest.fn();
  const pressEscape = () => fireEvent.keyUp(document, { key: 'Escape' });

  place({ mode: 'fullscreen' }).open();
  wait(300);
  pressEscape();
  wait(300);
  expect(isShown()).toBe(false);

  place({ onRequestClose }).open();
  wait(300);
  pressEscape();
  wait(300);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(true);
});
