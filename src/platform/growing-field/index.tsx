import { TextInput } from 'react-native';
import type { GrowingFieldProps } from './growing-field-props';

/** A field of several lines in which the return key sends. */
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
      onSubmitEditing={() => onSubmitEditing()}
      ref={field}
      returnKeyType="send"
      submitBehavior="blurAndSubmit"
    />
  );
}
