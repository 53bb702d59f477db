/*
 * A field for the user's own price, with the unit drawn over its right end. It keeps no state: the
 * text goes to the caller as typed, unchecked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ROW_ICON_SIZE } from '@/ui/form/row';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';

/**
 * Serves as the label too, since the field has no visible one.
 */
const PLACEHOLDER = '请输入您的出价金额';

export function BidInput({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  return (
    <View style={styles.box}>
      <TextField
        keyboardType="decimal-pad"
        label={PLACEHOLDER}
        onChangeText={onChange}
        placeholder={PLACEHOLDER}
        style={styles.input}
        value={value}
      />
      <Text style={styles.unit}>元</Text>
    </View>
  );
}

/**
 * The unit lies over the field and lets touches through to it; the field's right padding keeps
 * long text from running under the unit.
 */
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    marginBottom: spacing.md,
    // Below the labels of the choices.
    marginLeft: layout.pagePadding + ROW_ICON_SIZE + spacing.xs,
    marginRight: layout.pagePadding,
  },
  input: { paddingRight: spacing.xxl },
  unit: { ...pageText.secondary, position: 'absolute', right: spacing.sm, pointerEvents: 'none' },
});
