/*
 * Fits one outlet into the shared `MerchantRow`, with a button at its end for entering the store.
 * It keeps no state; tracking and navigation are left to whoever passes `onEnter`.
 */
import { StyleSheet } from 'react-native';
import type { NearbyServiceItem } from '@/services/api/store';
import { cardOutline } from '@/ui/card-outline';
import { EnterButton } from '@/ui/merchant-row/enter-button';
import { MerchantRow } from '@/ui/merchant-row/merchant-row';
import { spacing } from '@/ui/theme';

interface OutletCardProps {
  outlet: NearbyServiceItem;
  /**
   * Handed to the button alone, not to the row.
   */
  onEnter: () => void;
}

export function OutletCard({ outlet, onEnter }: OutletCardProps) {
  const { shopName, shopLogoUrl, contactAddress } = outlet;
  return (
    <MerchantRow
      end={<EnterButton name={shopName} onPress={onEnter} />}
      logo={shopLogoUrl}
      logoSize={40}
      name={shopName}
      place={contactAddress}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { padding: spacing.sm, ...cardOutline } });
