import { StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { radii } from '@/ui/theme';

interface CopyableInfoRowProps {
  label: string;
  value: string;
  copyKey?: string;
  /** Only where the value can be copied. */
  onCopy?: (value: string, copyKey: string) => void;
  copied?: boolean;
}

export function CopyableInfoRow({
  label,
  value,
  copyKey = 'default',
  onCopy,
  copied = false,
}: CopyableInfoRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
      {onCopy && (
        <PressArea
          aria-label={`复制${label}`}
          hitSlop={6}
          onPress={() => onCopy(value, copyKey)}
          style={styles.chip}
        >
          <Text aria-live="polite" style={styles.chipLabel}>
            {copied ? '已复制' : '复制'}
          </Text>
        </PressArea>
      )}
    </View>
  );
}

/** For the card around such rows: their texts then stand as far from its edge as those of other cards. */
export const copyableRowsCard = { paddingVertical: 10 } as const;

const styles = StyleSheet.create({
  row: { minHeight: 29, flexDirection: 'row', alignItems: 'center' },
  // Wider where letters are large, which else break it.
  label: { ...pageText.caption, minWidth: 80, paddingRight: 8, color: commerce.textMuted },
  value: { ...pageText.caption, flex: 1, minWidth: 0, color: commerce.text },
  chip: {
    // Doesn't grow when it reads that the value was copied.
    minWidth: 56,
    alignItems: 'center',
    marginLeft: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radii.sm,
    backgroundColor: commerce.surfaceMuted,
  },
  chipLabel: { ...pageText.footnote, color: commerce.textSecondary, fontWeight: '500' },
});
