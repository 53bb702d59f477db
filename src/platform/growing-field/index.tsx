/*
 * Wraps the toolkit's multiline input for phones, handing its events on as plain text and heights.
 */
import { TextInput } from 'react-native';
import type { GrowingFieldProps } from './growing-field-props';

/** A field of several lines that tells how high its text is. */
export function GrowingField({
  field,
  onChangeText,
  onContentHeight,
  onSubmitEditing,
  ...input
}: GrowingFieldProps) {
  return (
    <TextInput
      {...input}
      multiline
      onChangeText={(text) => onChangeText(text, false)}
      onContentSizeChange={({ nativeEvent }) => onContentHeight(nativeEvent.contentSize.height)}
      ref={field}
      {...(onSubmitEditing && {
        // Only with a handler does return send and close the keyboard; without one these three
        // props stay unset.
        onSubmitEditing: () => onSubmitEditing(),
        returnKeyType: 'send',
        submitBehavior: 'blurAndSubmit',
      })}
    />
  );
}
