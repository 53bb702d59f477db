import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { FieldLabel } from '@/ui/form/field-label';
import { TextField, type TextFieldProps } from '@/ui/form/text-field';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import type { useCheckedText } from './use-checked-text';

interface CheckedTextFieldProps extends Omit<TextFieldProps, 'value' | 'onBlur'> {
  title: string;
  checked: ReturnType<typeof useCheckedText>;
}

/** A field that can't stay empty, with its fault below. */
export function CheckedTextField({ title, checked, ...field }: CheckedTextFieldProps) {
  const { text, fault, change, check } = checked;
  return (
    <View>
      <FieldLabel required title={title} />
      <TextField
        onChangeText={change}
        {...field}
        onBlur={check}
        style={[styles.field, fault !== '' && styles.faulty]}
        value={text}
      />
      <View role="alert" style={styles.fault}>
        {fault !== '' && <Icon color={firstLevelTheme.danger} icon={CircleAlert} size={14} />}
        {/* Keeps its place, or the button would move away under the finger that leaves the field. */}
        <Text style={styles.faultText}>{fault || ' '}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: spacing.xs },
  faulty: { borderColor: firstLevelTheme.danger },
  fault: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    // Nearer to its own field than to the next one.
    paddingTop: 2,
    paddingBottom: spacing.xs,
  },
  faultText: { ...pageText.footnote, color: firstLevelTheme.danger },
});
