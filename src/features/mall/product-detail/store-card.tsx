/*
 * Shows a shop's logo, name and address, with a button to its page and the distance below it. Only
 * that button leads on; the row itself is given no press handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { withSource } from '@/features/mall/product-source';
import { RowArrow } from '@/ui/form/row-arrow';
import { MerchantRow } from '@/ui/merchant-row/merchant-row';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import type { Machine } from './use-machine';

interface StoreCardProps {
  store: Machine['store'];
  /** As the page's address has it. */
  source?: string;
}

/** The shop of a product, and the way in. */
export function StoreCard({ store, source }: StoreCardProps) {
  const { merchantId, shopName, shopLogoUrl, contactAddress, distance } = store;
  const openOnce = useOpenOnce();
  // The shop's `merchantId` is the `storeId` of the route. The source goes along, so that the
  // shop's page can know where the visitor came from.
  const enter = () =>
    openOnce({
      pathname: MALL_ROUTES.storeDetail.path,
      params: withSource({ storeId: merchantId }, source),
    });

  // Metres become kilometres with one decimal: 25340 gives "25.3km". A distance of 0 or none shows
  // nothing, and the explicit `null` matters, as a bare 0 outside a `Text` would fail in React
  // Native.
  return (
    <MerchantRow
      end={
        <View style={styles.end}>
          <PressArea
            aria-label={`进入${shopName}`}
            hitSlop={spacing.sm}
            onPress={enter}
            style={styles.enter}
          >
            <Text style={styles.enterText}>进店</Text>
            <RowArrow />
          </PressArea>
          {distance ? (
            <Text style={pageText.footnote}>{`${(distance / 1000).toFixed(1)}km`}</Text>
          ) : null}
        </View>
      }
      logo={shopLogoUrl}
      logoSize={48}
      name={shopName}
      place={contactAddress}
    />
  );
}

/**
 * The button is only 28 high at least, so `hitSlop` widens the area that takes a touch.
 */
const styles = StyleSheet.create({
  end: { alignItems: 'center', gap: spacing.xxs },
  enter: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  enterText: { ...pageText.caption, color: firstLevelTheme.text },
});
