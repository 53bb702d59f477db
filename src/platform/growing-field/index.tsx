import type { RefObject } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

type OwnProps = 'multiline' | 'onChangeText' | 'onContentSizeChange' | 'onSubmitEditing';

interface GrowingFieldProps extends Omit<TextInputProps, OwnProps> {
  field: RefObject<TextInput | null>;
  value: string;
  /** `isComposing` while an input method makes characters of what is typed; phones don't tell. */
  onChangeText: (text: string, isComposing: boolean) => void;
  /** How high the whole text is, whatever the field's own height. */
  onContentHeight: (height: number) => void;
  onSubmitEditing: () => void;
}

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
