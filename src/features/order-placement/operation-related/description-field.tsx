/*
 * Draws the description input with a counter beneath it, while the caller holds the text.
 */
import { StyleSheet, Text } from 'react-native';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

/**
 * Serves both the input's limit and the counter. `length` counts UTF-16 units, so most emoji take
 * two of the 200, and spaces count as well.
 */
const MAX_LENGTH = 200;

interface DescriptionFieldProps {
  value: string;
  onChange: (text: string) => void;
}

export function DescriptionField({ value, onChange }: DescriptionFieldProps) {
  return (
    <>
      <TextField
        label="需求描述"
        maxLength={MAX_LENGTH}
        multiline
        onChangeText={onChange}
        placeholder="请输入相关需求描述（如特殊作业要求、环境情况等）"
        value={value}
      />
      <Text style={styles.count}>{`${value.length}/${MAX_LENGTH}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  count: { ...pageText.footnote, marginTop: -spacing.xxs, textAlign: 'right' },
});
