import type { StyleProp, ViewStyle } from 'react-native';

interface CheckBoxProps {
  label?: string;
  checked: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CheckBox(_props: CheckBoxProps) {
  return null;
}
