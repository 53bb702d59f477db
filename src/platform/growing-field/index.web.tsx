import { useLayoutEffect } from 'react';
import { TextInput } from 'react-native';
import { useAppWidth } from '../app-frame';
import type { GrowingFieldProps } from './growing-field-props';

/** A field of several lines that tells how high its text is. */
export function GrowingField({
  field,
  onChangeText,
  onContentHeight,
  onSubmitEditing,
  style,
  ...input
}: GrowingFieldProps) {
  const { value } = input;
  const width = useAppWidth();
  // biome-ignore lint/correctness/useExhaustiveDependencies: both change the height.
  useLayoutEffect(() => {
    const element: unknown = field.current;
    if (element instanceof HTMLElement) onContentHeight(measureContent(element));
  }, [value, width]);

  return (
    <TextInput
      {...input}
      enterKeyHint={onSubmitEditing ? 'send' : 'enter'}
      multiline
      onChange={({ nativeEvent }) => {
        keepCaret(field.current);
        onChangeText(nativeEvent.text, 'isComposing' in nativeEvent && !!nativeEvent.isComposing);
      }}
      onKeyPress={(event) => {
        if (!onSubmitEditing || !isSendKey(event.nativeEvent)) return;
        event.preventDefault();
        onSubmitEditing();
        // Whoever writes at a desk goes on with the next message, without a click in between.
        if (matchMedia('(pointer: coarse)').matches) field.current?.blur();
      }}
      ref={field}
      style={style}
    />
  );
}

/** Where something else is made of the typed text, the browser would put the caret at its end. */
function keepCaret(element: unknown) {
  if (!(element instanceof HTMLTextAreaElement)) return;
  const { value, selectionEnd } = element;
  queueMicrotask(() => {
    const made = element.value;
    if (made === value) return;
    // It can also have taken something that stood behind the caret.
    let behind = value.slice(selectionEnd);
    while (!made.endsWith(behind)) behind = behind.slice(1);
    const place = made.length - behind.length;
    element.setSelectionRange(place, place);
  });
}

/** The toolkit never reports that a text has become lower. */
function measureContent(element: HTMLElement): number {
  element.style.height = '0';
  const height = element.scrollHeight;
  element.style.height = '';
  return height;
}

/** The return key also ends a composition; Safari tells that by the code 229 alone. */
const isSendKey = (event: unknown) =>
  event instanceof KeyboardEvent &&
  event.key === 'Enter' &&
  !event.shiftKey &&
  !event.isComposing &&
  event.keyCode !== 229;
