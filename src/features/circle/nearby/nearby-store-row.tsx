/*
 * Fits a nearby merchant into the shared `MerchantRow` in a compact size. The place falls back
 * from the address to the introduction to a fixed text; `||` rather than `??` lets empty texts
 * fall through as well.
 */
import { StyleSheet } from 'react-native';
import { c } from '@/features/circle/look/circle-tokens';
import type { NearbyServiceItem } from '@/services/api/store';
import { MerchantRow } from '@/ui/merchant-row/merchant-row';

interface NearbyStoreRowProps {
  store: NearbyServiceItem;
  /** No line follows. */
  last?: boolean;
  onEnterPress: () => void;
}

/**
 * A merchant without a name gets the mark 网; one with a name leaves the mark to `MerchantRow`. The
 * dividing line belongs to the row above it, which is why the last row has to be told that it is
 * last.
 */
export function NearbyStoreRow({ store, last = false, onEnterPress }: NearbyStoreRowProps) {
  const { shopName, shopLogoUrl, distanceText, contactAddress, shopIntroduction } = store;
  return (
    <MerchantRow
      dense
      distance={distanceText}
      logo={shopLogoUrl}
      logoSize={42}
      mark={shopName ? undefined : '网'}
      name={shopName}
      onPress={onEnterPress}
      place={contactAddress || shopIntroduction || '商户地址待完善'}
      style={[styles.row, !last && styles.line]}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 62, paddingVertical: 10 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: c.divider },
});
