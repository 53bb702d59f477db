/*
 * Shows name, place, rating and introduction in the middle of the sheet, above the tabs. A missing
 * place is left out altogether, while a missing rating or introduction gets a grey text in its
 * stead. It is drawn from its props alone.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, Text, View } from 'react-native';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { StarRating } from './blocks/star-rating';
import { colors, spacing, typography } from './homepage-theme';

interface PilotSummaryProps {
  /**
   * Shown as it is, so the fallback for a pilot without a nickname has to be chosen by the caller.
   */
  name: string;
  /** Empty where it isn't known. */
  place: string;
  homepage: PilotHomepage;
}

/** Who the pilot is, above the tabs. */
export function PilotSummary({ name, place, homepage }: PilotSummaryProps) {
  // The defaults stand in for undefined only. The test for a rating is made before rounding: 3.6
  // gives four stars beside "3.6", and 0.4 still counts as a rating, with no star filled beside
  // "0.4".
  const { avgRating = 0, introduce = '' } = homepage;
  // Trimming serves the test alone; an introduction with some text is shown with its own blanks
  // and line breaks.
  const isIntroduced = introduce.trim() !== '';
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <Heading style={styles.name} title={name} />
        {place !== '' && (
          <View style={styles.place}>
            <Icon color={colors.accent} icon={MapPin} size={12} />
            <Text style={styles.placeText}>{place}</Text>
          </View>
        )}
      </View>
      <View style={styles.row}>
        {avgRating > 0 ? (
          <>
            <StarRating rating={Math.round(avgRating)} />
            <Text style={styles.rating}>{avgRating.toFixed(1)}</Text>
          </>
        ) : (
          <Text style={styles.noRating}>暂无评价</Text>
        )}
      </View>
      <Text style={[styles.introduction, !isIntroduced && styles.noIntroduction]}>
        {isIntroduced ? introduce : '嗨~这个飞友还木有简介'}
      </Text>
    </View>
  );
}

/**
 * Both rows wrap, so a place that doesn't fit beside a long name moves below it, 4 apart, instead
 * of being squeezed.
 */
const styles = StyleSheet.create({
  summary: { gap: 8, paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    rowGap: 4,
  },
  name: {
    flexShrink: 1,
    color: colors.text,
    fontSize: 20,
    fontWeight: '700',
    lineHeight: 28,
    textAlign: 'center',
  },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: colors.card,
  },
  placeText: { color: colors.text, fontSize: typography.tiny, lineHeight: 16 },
  rating: { color: colors.star, fontSize: typography.small, fontWeight: '700', lineHeight: 18 },
  noRating: { color: colors.textSec, fontSize: typography.small, lineHeight: 18 },
  introduction: { marginTop: 4, color: colors.text, fontSize: typography.body, lineHeight: 22 },
  noIntroduction: { color: colors.textSec, textAlign: 'center' },
});
