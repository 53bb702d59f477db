import { StyleSheet, Text, TextInput, View } from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';
import { ROW_ICON_SIZE } from './row-head';

const PLACEHOLDER = '请输入您的出价金额';

export function BidInput({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  return (
    <View style={styles.box}>
      <TextInput
        aria-label={PLACEHOLDER}
        keyboardType="decimal-pad"
        onChangeText={onChange}
        placeholder={PLACEHOLDER}
        placeholderTextColor={firstLevelTheme.textTertiary}
        style={styles.input}
        value={value}
      />
      <Text style={styles.unit}>元</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    marginBottom: spacing.md,
    // Below the labels of the choices.
    marginLeft: layout.pagePadding + ROW_ICON_SIZE + spacing.xs,
    marginRight: layout.pagePadding,
  },
  input: {
    minHeight: layout.minTouchTarget,
    paddingLeft: spacing.sm,
    paddingRight: spacing.xxl,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.sm,
    borderWidth: 1,
    color: firstLevelTheme.text,
    fontSize: typography.body,
  },
  unit: {
    position: 'absolute',
    right: spacing.sm,
    color: firstLevelTheme.textSecondary,
    fontSize: typography.secondary,
    pointerEvents: 'none',
  },
});
