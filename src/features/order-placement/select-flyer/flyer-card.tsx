import User from 'lucide-react-native/icons/user';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { ChoiceCard } from './choice-card';
import { FlyerMeta } from './flyer-meta';
import { type FlyerOption, formatRating } from './flyer-option';
import { ServiceTags } from './service-tags';

interface FlyerCardProps {
  flyer: FlyerOption;
  selected: boolean;
  onPress: () => void;
}

const AVATAR_SIZE = 52;
const FADE_MS = 120;
const SHOWN_SERVICES = 2;

export function FlyerCard({ flyer, selected, onPress }: FlyerCardProps) {
  const services = flyer.serviceTypes.slice(0, SHOWN_SERVICES);
  const label = [flyer.name, flyer.distance, formatRating(flyer), ...services];
  return (
    <ChoiceCard
      details={
        services.length > 0 && (
          <ServiceTags
            moreCount={flyer.serviceTypes.length - services.length}
            services={services}
            style={styles.services}
          />
        )
      }
      label={label.filter(Boolean).join('，')}
      onPress={onPress}
      selected={selected}
    >
      <Avatar url={flyer.avatarUrl} />
      <View style={styles.person}>
        <Text numberOfLines={1} style={pageText.title}>
          {flyer.name || '飞手'}
        </Text>
        <FlyerMeta flyer={flyer} />
      </View>
    </ChoiceCard>
  );
}

function Avatar({ url }: { url?: string }) {
  return (
    <View style={styles.avatar}>
      {url ? (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          source={resolveImageUrl(url)}
          style={StyleSheet.absoluteFill}
          transition={FADE_MS}
        />
      ) : (
        <Icon color={firstLevelTheme.textSecondary} icon={User} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: firstLevelTheme.border,
  },
  person: { flex: 1, gap: spacing.xxs },
  services: { marginLeft: AVATAR_SIZE + spacing.sm },
});
