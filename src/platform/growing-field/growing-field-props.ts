import type { RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

type OwnProps = 'multiline' | 'onChangeText' | 'onContentSizeChange' | 'onSubmitEditing';

export interface GrowingFieldProps extends Omit<TextInputProps, OwnProps> {
  field: RefObject<TextInput | null>;
  value: string;
  /** `isComposing` while an input method makes characters of what is typed; phones don't tell. */
  onChangeText: (text: string, isComposing: boolean) => void;
  /** How high the whole text is, whatever the field's own height. */
  onContentHeight: (height: number) => void;
  /** The return key was pressed. Without it that key begins a new line. */
  onSubmitEditing?: () => void;
}
