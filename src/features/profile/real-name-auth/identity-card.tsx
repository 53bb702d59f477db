import { StyleSheet, Text, View } from 'react-native';
import { maskIdCard } from '@/features/profile/mask-id-card';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import type { Identity } from './find-mistake';

/** Whose identity was checked. */
export function IdentityCard({ cardName, cardNo }: Identity) {
  return (
    <SectionCard style={styles.card}>
      <InfoRow label="姓名" value={cardName} />
      {cardNo !== '' && <InfoRow label="身份证号" value={maskIdCard(cardNo)} />}
    </SectionCard>
  );
}

export function InfoRow({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={pageText.secondary}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: spacing.xs },
  row: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  value: { ...pageText.label, flex: 1, textAlign: 'right' },
});
