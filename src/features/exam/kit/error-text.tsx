import { StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

/** Says why the last press has failed; nothing without an error. */
export function ErrorText({ error }: { error: string }) {
  if (!error) return null;
  return (
    <Text role="alert" style={styles.error}>
      {error}
    </Text>
  );
}

const styles = StyleSheet.create({ error: { ...pageText.body, color: firstLevelTheme.danger } });
