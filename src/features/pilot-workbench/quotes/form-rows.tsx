/*
 * Draws the rows of the quote form: one for a single text, and one for a range with two bounds and
 * a unit. Neither holds state: the value comes from the caller and each edit goes back as raw
 * text, so parsing and checking are left to the owner of the form.
 */
import { StyleSheet, Text } from 'react-native';
import { Row } from '@/ui/form/row';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface TextRowProps {
  title: string;
  value: string;
  onChange: (text: string) => void;
}

/**
 * The title serves as heading, as the field's label and in the placeholder: 模板名称 gives 请输入模板名称.
 */
export function TextRow({ title, value, onChange }: TextRowProps) {
  return (
    <Row style={styles.row} title={title}>
      <TextField
        label={title}
        onChangeText={onChange}
        placeholder={`请输入${title}`}
        style={styles.text}
        value={value}
      />
    </Row>
  );
}

interface RangeRowProps {
  title: string;
  unit: string;
  /**
   * The bounds are texts, so that half-typed input such as "1." isn't rewritten while someone
   * types.
   */
  start: string;
  end: string;
  onStartChange: (text: string) => void;
  onEndChange: (text: string) => void;
}

/**
 * The labels are made from the title, as in 运距起始值 and 运距结束值, so the two fields can be told apart
 * under one heading. The 0 in an empty field is only a placeholder: its value is still the empty
 * text.
 */
export function RangeRow({ title, unit, start, end, onStartChange, onEndChange }: RangeRowProps) {
  return (
    <Row style={styles.row} title={title}>
      <TextField
        keyboardType="numeric"
        label={`${title}起始值`}
        onChangeText={onStartChange}
        placeholder="0"
        style={styles.bound}
        value={start}
      />
      <Text style={pageText.secondary}>—</Text>
      <TextField
        keyboardType="numeric"
        label={`${title}结束值`}
        onChangeText={onEndChange}
        placeholder="0"
        style={styles.bound}
        value={end}
      />
      <Text style={styles.unit}>{unit}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingHorizontal: 0 },
  text: { flex: 1, paddingHorizontal: 0, borderWidth: 0, textAlign: 'right' },
  bound: { width: 64, paddingHorizontal: spacing.xxs, textAlign: 'center' },
  // As wide as the longest, so that the rows stand in line.
  unit: { ...pageText.secondary, minWidth: 28 },
});
