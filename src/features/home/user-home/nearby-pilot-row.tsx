/*
 * Shows one nearby pilot as a pressable row with picture, name, distance and rating. The distance
 * text is made once and serves both the visible details and the spoken hint. Without a picture or
 * a nickname, a default picture or the word '飞手' takes its place. What a press does is left to the
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FlyerMeta } from '@/features/order-placement/select-flyer/flyer-meta';
import type { NearbyPilot } from '@/services/api/location';
import { cardOutline } from '@/ui/card-outline';
import { RowArrow } from '@/ui/form/row-arrow';
import { formatDistance, joinSpoken } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';
import { homeImages } from '@/ui/images/home';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface NearbyPilotRowProps {
  pilot: NearbyPilot;
  onPress: () => void;
}

export function NearbyPilotRow({ pilot, onPress }: NearbyPilotRowProps) {
  const { nickname, avatarUrl, distance, avgRating } = pilot;
  // Compared with `undefined` because 0 is a real distance that a plain truth test would drop. The
  // rating is tested the other way: 0 counts as none, so 4.8 is spoken as '评分 4.8', while 0 adds
  // an empty text and reaches the details as `undefined`.
  const distanceText = distance === undefined ? '' : formatDistance(distance);
  return (
    <PressArea
      accessibilityHint={joinSpoken(distanceText, avgRating ? `评分 ${avgRating}` : '')}
      aria-label={`查看飞手${nickname}`}
      onPress={onPress}
      style={styles.row}
    >
      <Picture
        cachePolicy="memory-disk"
        contentFit="cover"
        source={avatarUrl ? resolveImageUrl(avatarUrl) : homeImages.icAvatarDefault}
        style={styles.avatar}
        transition={160}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {nickname || '飞手'}
        </Text>
        <FlyerMeta
          flyer={{
            distance: distanceText,
            // Nobody is told here that there are no reviews yet.
            rating: avgRating || undefined,
          }}
        />
      </View>
      <RowArrow />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    ...cardOutline,
  },
  avatar: { width: 36, height: 36, borderRadius: 18, backgroundColor: firstLevelTheme.border },
  texts: { flex: 1 },
  name: { ...pageText.body, fontWeight: '600' },
});
