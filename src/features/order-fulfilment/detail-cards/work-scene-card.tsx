/*
 * Shows the photos of a work site under a heading, with a counter of how many there are out of how
 * many there may be. The grid and the preview behind each photo are left to `PhotoRow`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { o } from '@/ui/order-tokens';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { radii } from '@/ui/theme';
import { PhotoRow } from './photo-row';

interface WorkSceneCardProps {
  images: readonly string[];
  /**
   * Feeds the counter and the placeholders; it does not cut the list of images.
   */
  maxCount?: number;
  showWhenEmpty?: boolean;
}

export function WorkSceneCard({ images, maxCount = 9, showWhenEmpty = false }: WorkSceneCardProps) {
  if (images.length === 0 && !showWhenEmpty) return null;
  // Placeholders appear only when there are no images. Their number is held between 1 and 3, at
  // most one line: 9 gives 3, 2 gives 2 and 0 gives 1.
  return (
    <SectionCard style={styles.card}>
      <View style={styles.head}>
        <Heading title="作业场景图" />
        <Text style={styles.count}>{`${images.length}/${maxCount}`}</Text>
      </View>
      <PhotoRow placeholderCount={Math.min(Math.max(maxCount, 1), 3)} urls={images} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: {
    ...pageText.caption,
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderRadius: radii.xs,
    backgroundColor: o.surfaceMuted,
    fontVariant: ['tabular-nums'],
  },
});
