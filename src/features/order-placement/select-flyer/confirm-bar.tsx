import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PillButton } from '@/ui/pill-button';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

/** Stands above the end of the page. */
export function ConfirmBar({ summary, onConfirm }: { summary: string; onConfirm: () => void }) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom + spacing.sm }]}>
      <View style={styles.choice}>
        <Text style={styles.label}>当前选择</Text>
        <Text numberOfLines={1} style={styles.summary}>
          {summary}
        </Text>
      </View>
      <PillButton
        label={`确认选择，${summary}`}
        onPress={onConfirm}
        style={styles.button}
        title="确认"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: spacing.md,
    alignItems: 'center',
    paddingTop: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
  choice: { flex: 1, gap: 2 },
  label: { color: firstLevelTheme.textSecondary, fontSize: typography.footnote },
  summary: { color: firstLevelTheme.text, fontSize: typography.title, fontWeight: '600' },
  button: { width: 132 },
});
