/*
 * Shows a fault as an alert under a form row, and takes no room while the text is empty, so
 * callers can render it unconditionally.
 */
import { StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

/** What is wrong with the row above. */
export const FaultLine = ({ text }: { text: string }) =>
  text ? (
    <Text role="alert" style={styles.text}>
      {text}
    </Text>
  ) : null;

/**
 * The negative margin pulls the text closer to its row.
 */
const styles = StyleSheet.create({
  text: {
    ...pageText.footnote,
    marginTop: -spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingBottom: spacing.xs,
    color: firstLevelTheme.danger,
    textAlign: 'right',
  },
});
