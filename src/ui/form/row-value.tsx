import { StyleSheet, Text } from 'react-native';
import { growLines } from '@/platform/text-growth';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface RowValueProps {
  text: string;
  /** Stands in place of an empty text. */
  placeholder?: string;
  /** How many lines it may take. */
  lines?: number;
}

/** What a row is set to. */
export function RowValue({ text, placeholder, lines = 1 }: RowValueProps) {
  return (
    <Text numberOfLines={growLines(lines)} style={[styles.value, !text && styles.placeholder]}>
      {text || placeholder}
    </Text>
  );
}

const styles = StyleSheet.create({
  value: { ...pageText.caption, flexShrink: 1, color: firstLevelTheme.text, textAlign: 'right' },
  placeholder: { color: firstLevelTheme.textTertiary },
});
