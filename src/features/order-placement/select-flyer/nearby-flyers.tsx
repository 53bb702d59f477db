/*
 * Shows one of four views: waiting, failure, nobody nearby, or the pilots' cards. The order of the
 * checks matters, because the list is also empty during the first load and after a failed one, and
 * must not read as nobody nearby then. Selection and retry belong to the parent.
 */
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { cardOutline } from '@/ui/card-outline';
import { Icon } from '@/ui/icon';
import { ListEmptyState } from '@/ui/list-empty-state';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { FlyerCard } from './flyer-card';
import type { FlyerOption } from './flyer-option';

interface NearbyFlyersProps {
  busy: boolean;
  /**
   * Null, undefined and an empty text count as no failure.
   */
  error: string | null | undefined;
  flyers: FlyerOption[];
  selectedId: string | null;
  onRetry: () => unknown;
  onSelect: (id: string) => void;
}

/** What stands below the title 附近飞手. */
export function NearbyFlyers({
  busy,
  error,
  flyers,
  selectedId,
  onRetry,
  onSelect,
}: NearbyFlyersProps) {
  if (busy) {
    return (
      <View style={styles.box}>
        <LoadingIndicator label="正在获取附近飞手" />
      </View>
    );
  }
  // Wins over the cards, even if `flyers` still holds some.
  if (error) return <ListEmptyState error={error} onRetry={onRetry} style={styles.box} />;
  if (flyers.length === 0) {
    return (
      <View style={styles.box}>
        <Icon color={firstLevelTheme.textTertiary} icon={Users} size={28} />
        <Text style={styles.title}>附近暂无可选飞手</Text>
        <Text style={pageText.caption}>可选择暂不指定后继续下单</Text>
      </View>
    );
  }
  // Returned without a wrapper, so the cards are direct children of the page's radio group and get
  // its gap. A `selectedId` of null or of a pilot outside the list marks none of them.
  return flyers.map((flyer) => (
    <FlyerCard
      flyer={flyer}
      key={flyer.id}
      onPress={() => onSelect(flyer.id)}
      selected={flyer.id === selectedId}
    />
  ));
}

/**
 * Waiting, failure and emptiness share this box, so at least 148 of height is kept while one
 * follows the other.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 148,
    gap: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
    ...cardOutline,
    backgroundColor: firstLevelTheme.surface,
  },
  title: { ...pageText.body, fontWeight: '600' },
});
