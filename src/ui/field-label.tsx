/*
 * Shows a field's name in medium body text, with a star behind it when `required` is set.
 */
import { StyleSheet, Text } from 'react-native';
import { pageText } from './text-styles';
import { firstLevelTheme } from './theme';

export function FieldLabel({ title, required }: { title: string; required?: boolean }) {
  // The star is nested text, so it wraps along with the title.
  return (
    <Text style={styles.label}>
      {title}
      {required && <Text style={styles.mark}> *</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...pageText.body, fontWeight: '500' },
  mark: { color: firstLevelTheme.danger },
});
