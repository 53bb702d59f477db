import { StyleSheet, Text, TextInput } from 'react-native';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

const MAX_LENGTH = 200;

interface DescriptionFieldProps {
  value: string;
  onChange: (text: string) => void;
}

export function DescriptionField({ value, onChange }: DescriptionFieldProps) {
  return (
    <>
      <TextInput
        aria-label="需求描述"
        multiline
        // Not `maxLength`, which would cut a text that is pasted in.
        onChangeText={(text) => text.length <= MAX_LENGTH && onChange(text)}
        placeholder="请输入相关需求描述（如特殊作业要求、环境情况等）"
        placeholderTextColor={firstLevelTheme.textTertiary}
        style={styles.input}
        textAlignVertical="top"
        value={value}
      />
      <Text style={styles.count}>{`${value.length}/${MAX_LENGTH}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 112,
    padding: spacing.sm,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.sm,
    borderWidth: 1,
    color: firstLevelTheme.text,
    fontSize: typography.body,
    lineHeight: 22,
  },
  count: {
    marginTop: -spacing.xxs,
    color: firstLevelTheme.textTertiary,
    fontSize: typography.footnote,
    textAlign: 'right',
  },
});
