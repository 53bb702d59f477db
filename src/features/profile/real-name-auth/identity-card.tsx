import { StyleSheet } from 'react-native';
import { InfoRow } from '@/features/profile/info-row';
import { maskIdCard } from '@/features/profile/mask-id-card';
import { SectionCard } from '@/ui/section-card';
import { spacing } from '@/ui/theme';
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

const styles = StyleSheet.create({ card: { paddingVertical: spacing.xxs } });
