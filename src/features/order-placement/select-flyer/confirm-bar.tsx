import { StyleSheet, Text, View } from 'react-native';
import { BottomBar } from '@/ui/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';

export function ConfirmBar({ summary, onConfirm }: { summary: string; onConfirm: () => void }) {
  return (
    <BottomBar style={styles.bar}>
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
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: spacing.md, alignItems: 'center' },
  choice: { flex: 1, gap: 2 },
  label: { color: firstLevelTheme.textSecondary, fontSize: typography.footnote },
  summary: { color: firstLevelTheme.text, fontSize: typography.title, fontWeight: '600' },
  button: { width: 132 },
});
