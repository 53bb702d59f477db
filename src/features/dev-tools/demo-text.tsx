import { StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface DemoTextProps {
  text?: string;
  emptyText?: string;
}

/** What a page received or made, to be read and copied. */
export function DemoText({ text, emptyText }: DemoTextProps) {
  return (
    <Text selectable style={[pageText.caption, !text && styles.empty]}>
      {text || emptyText}
    </Text>
  );
}

const styles = StyleSheet.create({
  empty: { color: firstLevelTheme.textTertiary },
});
