/*
 * Draws one pilot as a choice card: picture, name, distance and rating in the first line, some
 * services below it. The nearby list and the pilot that the form holds both use it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/ui/avatar';
import { joinSpoken } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { ChoiceCard } from './choice-card';
import { FlyerMeta } from './flyer-meta';
import { type FlyerOption, formatRating } from './flyer-option';
import { ServiceTags } from './service-tags';

interface FlyerCardProps {
  flyer: FlyerOption;
  selected: boolean;
  onPress: () => void;
}

/**
 * Also indents the services: 52 plus the line's gap of `spacing.sm` puts them right under the
 * name.
 */
const AVATAR_SIZE = 52;
const SHOWN_SERVICES = 2;

export function FlyerCard({ flyer, selected, onPress }: FlyerCardProps) {
  // Of three services two are shown and 3 - 2 = 1 is left for the +1. Without services there is no
  // second line.
  const services = flyer.serviceTypes.slice(0, SHOWN_SERVICES);
  // The label takes the bare name, so a pilot without one is seen as 飞手 but spoken as 3.2km，暂无评分.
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
      label={joinSpoken(flyer.name, flyer.distance, formatRating(flyer), ...services)}
      onPress={onPress}
      selected={selected}
    >
      <Avatar size={AVATAR_SIZE} uri={resolveImageUrl(flyer.avatarUrl)} />
      <View style={styles.person}>
        <Text numberOfLines={1} style={pageText.title}>
          {flyer.name || '飞手'}
        </Text>
        <FlyerMeta flyer={flyer} />
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  person: { flex: 1, gap: spacing.xxs },
  services: { marginLeft: AVATAR_SIZE + spacing.sm },
});
