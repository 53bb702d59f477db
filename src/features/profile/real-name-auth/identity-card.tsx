/*
 * Shows a name and, if there is one, the masked card number. The last row has no line below it, so
 * the name drops its own when the number is missing.
 */
import { StyleSheet } from 'react-native';
import { InfoRow } from '@/features/profile/info-row';
import { maskIdCard } from '@/features/profile/mask-id-card';
import { SectionCard } from '@/ui/section-card';
import { spacing } from '@/ui/theme';
import type { Identity } from './find-mistake';

/** Whose identity was checked. */
export function IdentityCard({ cardName, cardNo }: Identity) {
  const hasNumber = cardNo !== '';
  return (
    <SectionCard style={styles.card}>
      <InfoRow label="姓名" noLine={!hasNumber} value={cardName} />
      {hasNumber && <InfoRow label="身份证号" noLine value={maskIdCard(cardNo)} />}
    </SectionCard>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: spacing.xxs } });
