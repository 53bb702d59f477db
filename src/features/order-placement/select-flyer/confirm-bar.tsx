/*
 * Names the current choice and offers the button that confirms it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export function ConfirmBar({ summary, onConfirm }: { summary: string; onConfirm: () => void }) {
  // The button shows just 确认, so its label adds the summary to tell screen readers what gets
  // confirmed.
  return (
    <BottomBar style={styles.bar}>
      <View style={styles.choice}>
        <Text style={pageText.footnote}>当前选择</Text>
        <Text numberOfLines={1} style={pageText.title}>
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

/**
 * `choice` takes the width beside the button's fixed 132, so a long summary is cut off on its one
 * line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: spacing.md, alignItems: 'center' },
  choice: { flex: 1, gap: 2 },
  button: { width: 132 },
});
