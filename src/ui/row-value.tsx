import { StyleSheet, Text } from 'react-native';
import { pageText } from './text-styles';
import { firstLevelTheme } from './theme';

interface RowValueProps {
  text: string;
  /** Stands in place of an empty text. */
  placeholder?: string;
}

/** What a row is set to, on one line. */
export function RowValue({ text, placeholder }: RowValueProps) {
  return (
    <Text numberOfLines={1} style={[styles.value, !text && styles.placeholder]}>
      {text || placeholder}
    </Text>
  );
}

const styles = StyleSheet.create({
  value: { ...pageText.caption, flexShrink: 1, color: firstLevelTheme.text },
  placeholder: { color: firstLevelTheme.textTertiary },
});
