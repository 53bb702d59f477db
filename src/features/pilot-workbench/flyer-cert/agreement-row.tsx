/*
 * Draws one line with two press targets side by side: a checkbox for agreeing and a link to the
 * agreement's text. It holds no state, so the tick comes in from the parent, which also decides
 * what either press does.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SelectionMark } from '@/ui/form/selection-mark';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface AgreementRowProps {
  agreed: boolean;
  onToggle: () => void;
  onRead: () => void;
}

/**
 * The checkbox's spoken label includes the agreement's title, because its visible text stops short
 * of it: the title belongs to the link.
 */
export function AgreementRow({ agreed, onToggle, onRead }: AgreementRowProps) {
  return (
    <View style={styles.row}>
      <PressArea
        aria-checked={agreed}
        aria-label="我已阅读并同意《飞手入驻协议》"
        onPress={onToggle}
        role="checkbox"
        style={styles.part}
      >
        <SelectionMark selected={agreed} />
        <Text style={pageText.caption}>我已阅读并同意 </Text>
      </PressArea>
      <PressArea onPress={onRead} role="link" style={styles.part}>
        <Text style={styles.link}>《飞手入驻协议》</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  part: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: spacing.xs,
    alignItems: 'center',
  },
  link: { ...pageText.caption, color: firstLevelTheme.info },
});
