/*
 * Puts distance and rating on one line, each behind its icon and each left out when its text is
 * empty. The dot between them needs both.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { type FlyerOption, formatRating } from './flyer-option';

const { accentPressed, textSecondary } = firstLevelTheme;

/** How far away the pilot is, and what people thought of them. */
export function FlyerMeta({ flyer }: { flyer: Pick<FlyerOption, 'distance' | 'rating'> }) {
  // An unknown rating gives an empty text and no star, 0 gives 暂无评分 beside an unfilled star, and
  // 4.5 gives "4.5" beside a filled one in the accent colour.
  const rating = formatRating(flyer);
  const isRated = Boolean(flyer.rating);
  return (
    <View style={styles.line}>
      {flyer.distance !== '' && (
        <>
          <Icon color={textSecondary} icon={MapPin} size={13} />
          <Text numberOfLines={1} style={styles.text}>
            {flyer.distance}
          </Text>
        </>
      )}
      {flyer.distance !== '' && rating !== '' && <View style={styles.dot} />}
      {rating !== '' && (
        <>
          <Icon
            color={isRated ? accentPressed : textSecondary}
            filled={isRated}
            icon={Star}
            size={13}
          />
          <Text numberOfLines={1} style={styles.text}>
            {rating}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * A text wider than 88 is cut off, which keeps a long distance from pushing the rating out. The
 * dot's radius is half its size, which makes it round.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: spacing.xxs, alignItems: 'center' },
  text: { ...pageText.caption, maxWidth: 88 },
  dot: {
    width: 3,
    height: 3,
    marginHorizontal: 2,
    borderRadius: 1.5,
    backgroundColor: firstLevelTheme.textTertiary,
  },
});
