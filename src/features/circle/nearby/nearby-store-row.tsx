import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import Navigation from 'lucide-react-native/icons/navigation';
import { StyleSheet, Text, View } from 'react-native';
import { c } from '@/features/circle/look/circle-tokens';
import type { NearbyServiceItem } from '@/services/api/store';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';

interface NearbyStoreRowProps {
  store: NearbyServiceItem;
  /** No line follows. */
  last?: boolean;
  onEnterPress: () => void;
}

export function NearbyStoreRow({ store, last = false, onEnterPress }: NearbyStoreRowProps) {
  const { shopName, distanceText, contactAddress, shopIntroduction } = store;
  const place = contactAddress || shopIntroduction || '商户地址待完善';
  return (
    <PressArea
      accessibilityHint={joinSpoken(distanceText, place)}
      aria-label={`查看${shopName}`}
      onPress={onEnterPress}
      pressedColor="rgba(0, 0, 0, 0.04)"
      style={[styles.row, !last && styles.line]}
    >
      <Logo store={store} />
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text numberOfLines={1} style={styles.name}>
            {shopName}
          </Text>
          {distanceText !== '' && (
            <View style={styles.distance}>
              <Icon color={c.orange} icon={Navigation} size={11} />
              <Text numberOfLines={1} style={styles.distanceText}>
                {distanceText}
              </Text>
            </View>
          )}
        </View>
        <View style={styles.place}>
          <Icon color={c.textSec} icon={MapPin} size={12} />
          <Text numberOfLines={1} style={styles.address}>
            {place}
          </Text>
        </View>
      </View>
      <Icon color={c.textSec} icon={ChevronRight} size={16} />
    </PressArea>
  );
}

function Logo({ store: { shopName, shopLogoUrl } }: Pick<NearbyStoreRowProps, 'store'>) {
  const [initial = '网'] = shopName;
  return (
    <CoverPicture
      address={resolveImageUrl(shopLogoUrl)}
      placeholder={<Text style={styles.initial}>{initial}</Text>}
      style={styles.logo}
      transition={160}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 62, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: c.divider },
  logo: {
    width: 42,
    height: 42,
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: c.border,
    backgroundColor: c.cardMuted,
  },
  initial: { color: c.textSec, fontSize: 16, fontWeight: '600' },
  texts: { flex: 1, gap: 3 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, color: c.text, fontSize: 14, fontWeight: '600', lineHeight: 20 },
  distance: { maxWidth: 92, flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 2 },
  distanceText: {
    flexShrink: 1,
    color: c.textSec,
    fontSize: 12,
    lineHeight: 17,
    fontVariant: ['tabular-nums'],
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  address: { flex: 1, color: c.textSec, fontSize: 12, lineHeight: 17 },
});
