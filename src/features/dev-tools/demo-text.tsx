import { StyleSheet, Text } from 'react-native';
import { firstLevelTheme, typography } from '@/ui/theme';

interface DemoTextProps {
  text?: string;
  emptyText?: string;
}

/** What a page received or made, to be read and copied. */
export function DemoText({ text, emptyText }: DemoTextProps) {
  return (
    <Text selectable style={[styles.text, !text && styles.empty]}>
      {text || emptyText}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: firstLevelTheme.textSecondary, fontSize: typography.caption, lineHeight: 20 },
  empty: { color: firstLevelTheme.textTertiary },
});
