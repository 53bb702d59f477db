/*
 * Turns the state of the review list into what the tab shows. With no reviews it is a loading
 * sign, an error notice or an empty notice; with some it is the count, the cards, a button for
 * more and, below them, any error. It holds no state: useReviews builds its props and owns the
 * loading behind both callbacks.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, Text, View } from 'react-native';
import type { PilotEvaluation } from '@/services/api/pilot-homepage';
import { Button } from '@/ui/button';
import { SectionLoading } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { TabNotice } from '../blocks/tab-notice';
import { colors, radii, spacing, typography } from '../homepage-theme';
import { ReviewCard } from './review-card';

export interface ReviewsTabProps {
  evaluations: PilotEvaluation[];
  /**
   * True for a first load, a refresh and a further page alike; whether there are evaluations
   * decides how it is shown.
   */
  loading: boolean;
  error: string | null;
  /** Of all reviews, also those that haven't been loaded. */
  total: number;
  hasMore: boolean;
  onLoadMore: () => void;
  /** Loads the first page. */
  onRetry: () => void;
}

export function ReviewsTab({
  evaluations,
  loading,
  error,
  total,
  hasMore,
  onLoadMore,
  onRetry,
}: ReviewsTabProps) {
  // The order matters. Loading comes before the error, so a retry shows its progress even if the
  // old error is still set. The error comes before the empty notice, so a failed load isn't taken
  // for a pilot without reviews.
  if (evaluations.length === 0) {
    if (loading) return <SectionLoading loadingText="加载评价中..." />;
    if (error) return <TabNotice icon={CircleAlert} onRetry={onRetry} text={error} />;
    return <TabNotice icon={MessageCircle} text="暂无评价" />;
  }
  // A failure here is added below the cards and doesn't replace them. The keys hold as long as new
  // reviews come at the end; one put in front would shift the indexes and mount the cards after it
  // anew.
  return (
    <View style={styles.list}>
      <Text style={styles.count}>共 {total} 条评价</Text>
      {evaluations.map((evaluation, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: reviews have no ids, and one customer may write two.
        <ReviewCard evaluation={evaluation} key={`${evaluation.createdAt} ${index}`} />
      ))}
      {hasMore && (
        <Button
          busy={loading}
          color={colors.card}
          label="加载更多评价"
          onPress={onLoadMore}
          style={styles.more}
          title="加载更多评价"
          titleColor={colors.accent}
        />
      )}
      {error && (
        <View style={styles.failure}>
          <Text style={styles.error}>{error}</Text>
          <PressArea onPress={onRetry} style={styles.retry}>
            <Text style={styles.retryText}>重试</Text>
          </PressArea>
        </View>
      )}
    </View>
  );
}

/**
 * The retry text is small, so the area that takes the press is at least 44 high.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.md, paddingHorizontal: spacing.lg, paddingBottom: spacing.xl },
  count: { color: colors.textSec, fontSize: typography.small, lineHeight: 18 },
  more: { borderRadius: radii.md },
  failure: { alignItems: 'center' },
  error: { color: colors.red, fontSize: typography.small, lineHeight: 18, textAlign: 'center' },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.xl },
  retryText: { color: colors.accent, fontSize: typography.body, fontWeight: '600' },
});
