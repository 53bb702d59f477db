/*
 * Draws one found merchant as a card with logo, name, address and, for some kinds, a distance. The
 * kind's search settings choose the wording, the line limit of the name and whether a distance is
 * shown at all.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MERCHANT_KINDS } from '@/features/stores/merchant-kinds';
import { gradient } from '@/platform/gradient';
import type { NearbyServiceItem, StoreKind } from '@/services/api/store';
import { joinSpoken } from '@/ui/formats';
import { EnterLabel } from '@/ui/merchant-row/enter-button';
import { MerchantLogo } from '@/ui/merchant-row/merchant-logo';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface FoundStoreProps {
  kind: StoreKind;
  store: NearbyServiceItem;
  onPress: () => void;
}

/** All of it is one button: what looks like another at its end does the same. */
export function FoundStore({ kind, store, onPress }: FoundStoreProps) {
  const { enterText, nameLines, showsDistance } = MERCHANT_KINDS[kind].search;
  const { shopName, shopLogoUrl, distanceKm } = store;
  // An empty address also gets the substitute text.
  const address = store.contactAddress || '暂无详细地址';
  // Needs both a kind that shows distances and a known number; then the server's text wins over
  // the number. So 2.5 without a text gives '距您 2.5km', 0 gives '距您 0.0km', and null gives nothing
  // even if there is a text.
  const distance =
    showsDistance && distanceKm !== null
      ? store.distanceText || `距您 ${distanceKm.toFixed(1)}km`
      : '';
  // The spoken label joins action and name, as in '进店甲店'. An undefined line limit lets the name
  // wrap freely.
  return (
    <PressArea
      accessibilityHint={joinSpoken(distance, address)}
      aria-label={enterText + shopName}
      onPress={onPress}
      style={styles.card}
    >
      <MerchantLogo logo={shopLogoUrl} logoSize={60} name={shopName} />
      <View style={styles.texts}>
        <Text numberOfLines={nameLines} style={pageText.title}>
          {shopName}
        </Text>
        <Text numberOfLines={1} style={pageText.caption}>
          {address}
        </Text>
      </View>
      <View style={styles.end}>
        <EnterLabel text={enterText} />
        {distance !== '' && <Text style={pageText.footnote}>{distance}</Text>}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radii.md,
    ...gradient(
      `linear-gradient(to right, ${firstLevelTheme.surface} 40%, ${firstLevelTheme.accentSoft})`,
    ),
  },
  texts: { flex: 1, gap: spacing.xxs },
  end: { alignItems: 'flex-end', gap: spacing.xxs },
});
