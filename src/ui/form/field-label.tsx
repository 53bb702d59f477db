/*
 * Shows a field's name with a star behind it when `required` is set, and shares its text styles.
 */
import { StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

export function FieldLabel({ title, required }: { title: string; required?: boolean }) {
  return (
    <Text style={fieldLabel.text}>
      {title}
      {required && <Text style={fieldLabel.mark}> *</Text>}
    </Text>
  );
}

/**
 * Exported for `RequiredField`, which puts the star in front.
 */
export const fieldLabel = StyleSheet.create({
  text: { ...pageText.label, fontWeight: '600' },
  mark: { color: firstLevelTheme.danger },
});
