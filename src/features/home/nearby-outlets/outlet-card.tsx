import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, Text, View } from 'react-native';
import type { NearbyServiceItem } from '@/services/api/store';
import { cardOutline } from '@/ui/card-outline';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface OutletCardProps {
  outlet: NearbyServiceItem;
  onEnter: () => void;
}

export function OutletCard({ outlet, onEnter }: OutletCardProps) {
  const { shopName, contactAddress } = outlet;
  return (
    <View style={styles.card}>
      <Logo outlet={outlet} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {shopName}
        </Text>
        <View style={styles.place}>
          <Icon color={firstLevelTheme.textTertiary} icon={MapPin} size={13} />
          <Text numberOfLines={1} style={styles.address}>
            {contactAddress || '暂无详细地址'}
          </Text>
        </View>
      </View>
      <PressArea
        aria-label={`进店${shopName}`}
        hitSlop={6}
        onPress={onEnter}
        pressedOpacity={0.86}
        style={styles.enter}
      >
        <Text style={styles.enterText}>进店</Text>
      </PressArea>
    </View>
  );
}

function Logo({ outlet: { merchantId, shopName, shopLogoUrl } }: Pick<OutletCardProps, 'outlet'>) {
  const [initial = '店'] = shopName;
  return (
    <View aria-hidden style={styles.logo}>
      {/* Below the picture too, which may be slow or missing. */}
      <Text style={styles.initial}>{initial}</Text>
      {shopLogoUrl !== '' && (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          recyclingKey={merchantId}
          source={resolveImageUrl(shopLogoUrl)}
          style={StyleSheet.absoluteFill}
          transition={FADE_MS}
        />
      )}
    </View>
  );
}

const FADE_MS = 160;
const LOGO_SIZE = 40;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    ...cardOutline,
  },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  initial: { ...pageText.title, color: firstLevelTheme.accent },
  texts: { flex: 1 },
  name: { ...pageText.body, fontWeight: '600' },
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  address: { ...pageText.caption, flex: 1 },
  enter: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: firstLevelTheme.info,
    borderRadius: radii.pill,
  },
  enterText: { ...pageText.caption, color: firstLevelTheme.info, fontWeight: '600' },
});
