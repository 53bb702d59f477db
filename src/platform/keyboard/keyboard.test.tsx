/*
 * Checks the browser's KeyboardProvider by sending key events to rendered choices, tabs and a
 * window. jsdom moves no focus on Tab, so the tests read the tabIndex that the handler has set,
 * while arrow keys move the focus themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Modal, Pressable, View } from 'react-native';
import { KeyboardProvider } from './index.web';

// jsdom has none, and lays nothing out that could be covered.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

const choices = (names: string[], chosen?: string) => (
  <View role="radiogroup">
    {names.map((name) => (
      <Pressable
        aria-checked={name === chosen}
        aria-label={name}
        disabled={name === '停用'}
        key={name}
        role="radio"
      />
    ))}
  </View>
);

const getFocused = () => document.activeElement?.getAttribute('aria-label');
/**
 * Goes to whatever has the focus, so keys sent in a row carry on from where the last one led.
 */
const key = (name: string, options = {}) =>
  fireEvent.keyDown(document.activeElement ?? document.body, { key: name, ...options });

test('arrow keys move within a group of choices, and Tab stops once in each', () => {
  render(
    <KeyboardProvider>
      {choices(['甲', '停用', '乙', '丙'], '乙')}
      {choices(['停用', '丁', '戊'])}
    </KeyboardProvider>,
  );
  const stops = () => {
    key('Tab');
    return screen
      .getAllByRole('radio')
      .filter(({ tabIndex }) => tabIndex === 0)
      .map((radio) => radio.getAttribute('aria-label'));
  };
  // The first group is entered at its chosen one; the second has none and its first is disabled,
  // so the next one serves.
  expect(stops()).toEqual(['乙', '丁']);
  act(() => screen.getByLabelText('甲').focus());
  expect(stops()).toEqual(['甲', '丁']);

  // From 甲 the disabled one is skipped. Of three choices, down from the last gives (2 + 1) % 3 =
  // 0, the first; up from there gives -1, which at() takes as the last.
  const seen = ['ArrowDown', 'ArrowRight', 'ArrowDown', 'ArrowUp'].map((name) => {
    key(name);
    return getFocused();
  });
  expect(seen).toEqual(['乙', '丙', '甲', '丙']);
  // The browser's way back.
  key('ArrowLeft', { altKey: true });
  expect(getFocused()).toBe('丙');
});

test('arrow keys move along a row of tabs, and leave the others to scroll the page', () => {
  render(
    <KeyboardProvider>
      <View role="toolbar">
        <Pressable aria-label="甲" role="tab" />
        <Pressable aria-label="图" role="button" />
        <Pressable aria-label="乙" aria-selected role="tab" />
        <View role="tablist" />
      </View>
    </KeyboardProvider>,
  );
  // The empty tablist within has no choice to stop at, and must not make this throw.
  key('Tab');
  expect(screen.getByLabelText('甲').tabIndex).toBe(-1);
  expect(screen.getByLabelText('图').tabIndex).toBe(0);
  act(() => screen.getByLabelText('乙').focus());
  // jsdom gives every element an offsetTop of 0, so the tabs count as a row and ArrowDown leaves
  // the focus alone.
  const seen = ['ArrowDown', 'ArrowRight', 'ArrowLeft'].map((name) => {
    key(name);
    return getFocused();
  });
  expect(seen).toEqual(['乙', '甲', '乙']);
});

test('a window that closes gives the focus back, and leaves the page where it is', () => {
  const page = (isOpen: boolean) => (
    <KeyboardProvider>
      <Pressable aria-label="长图" />
      {isOpen && (
        <Modal transparent>
          <Pressable aria-label="关闭" />
        </Modal>
      )}
    </KeyboardProvider>
  );
  const { rerender } = render(page(false));
  act(() => screen.getByLabelText('长图').focus());
  rerender(page(true));
  expect(getFocused()).toBe('关闭');
  // Watched only from here, so that the focus calls of the opening don't count.
  const focus = jest.spyOn(HTMLElement.prototype, 'focus');
  rerender(page(false));
  expect(getFocused()).toBe('长图');
  expect(focus.mock.calls).toEqual([[{ preventScroll: true }]]);
  focus.mockRestore();
});
