/*
 * Draws one review: who wrote it, the stars, the kind of job and the day, then the text and the
 * pictures. The images field goes through parseFields and resolveImageUrls to become a list of
 * addresses, which ReviewPictures turns into tiles. No state is held here; the folding of long
 * text belongs to ReviewContent.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseFields } from '@/services/api/fields';
import type { PilotEvaluation } from '@/services/api/pilot-homepage';
import { Avatar } from '@/ui/avatar';
import { resolveImageUrl, resolveImageUrls } from '@/ui/image-url';
import { PhotoTile } from '@/ui/photo-tile';
import { StarRating } from '../blocks/star-rating';
import { colors, radii, spacing, typography } from '../homepage-theme';
import { ReviewContent } from './review-content';

/** All cards stay mounted, so none is drawn anew when the next page comes. */
export const ReviewCard = memo(function ReviewCard({
  evaluation,
}: {
  /**
   * Compared by reference by memo: a new object with equal fields draws the card again.
   */
  evaluation: PilotEvaluation;
}) {
  // Without a userId the review is anonymous, and nickname and avatarUrl are left out even if they
  // came along. createdAt is cut as text, not read as a date: '2024-03-05 18:20:00' shows as
  // 2024/03/05 with no shift of time zone, and text that starts otherwise shows no day.
  const { userId, nickname, avatarUrl, rating, jobType, createdAt, content, images } = evaluation;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Avatar size={36} uri={userId ? resolveImageUrl(avatarUrl) : ''} />
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {userId ? nickname || '用户' : '匿名用户'}
            </Text>
            <StarRating rating={rating} />
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.jobType}>
              {jobType || '未知类型'}
            </Text>
            <Text style={styles.day}>{toDay(createdAt)}</Text>
          </View>
        </View>
      </View>
      <ReviewContent content={content} />
      <ReviewPictures addresses={resolveImageUrls(parseFields(images))} />
    </View>
  );
});

/**
 * Each tile gets the whole list and its own place in it, with a label counted from one.
 */
function ReviewPictures({ addresses }: { addresses: string[] }) {
  // Even an empty row would be a child of the card and cost it another gap of 10.
  if (addresses.length === 0) return null;
  return (
    <View style={styles.pictures}>
      {addresses.map((_, index) => (
        <PhotoTile
          index={index}
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice.
          key={index}
          label={`查看第 ${index + 1} 张图片`}
          photos={addresses}
          style={styles.picture}
        />
      ))}
    </View>
  );
}

/** The server's date as it is written in China. */
const toDay = (time: string) => /^\d{4}-\d\d-\d\d/.exec(time)?.[0].replaceAll('-', '/') ?? '';

/**
 * name and jobType take the room that is left, so a long one is cut to its line and the stars and
 * the day stay in view.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: spacing.md, borderRadius: radii.md, backgroundColor: colors.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: {
    flex: 1,
    color: colors.text,
    fontSize: typography.body,
    fontWeight: '600',
    lineHeight: 20,
  },
  jobType: { flex: 1, color: colors.accent, fontSize: typography.tiny, lineHeight: 16 },
  day: { color: colors.textSec, fontSize: typography.tiny, lineHeight: 16 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: {
    width: 80,
    height: 80,
    borderRadius: 8,
    backgroundColor: colors.border,
  },
});
