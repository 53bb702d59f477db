/*
 * Shows the first places of one role's ranking under a header that leads to the full list.
 * OrderRankingSection picks and sorts the places, and Places decides what stands there: a podium
 * with rows below it, a spinner, an error with a retry, or a note that there is nothing. Data and
 * loading state come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AppRole } from '@/core/storage';
import { CircleSection } from '@/features/circle/look/circle-section';
import { CircleSectionHeader } from '@/features/circle/look/circle-section-header';
import {
  CIRCLE_COPY,
  c,
  circleLayout,
  circleTypography,
  getOrderRankingTitle,
} from '@/features/circle/look/circle-tokens';
import { ListEmptyState } from '@/ui/list-empty-state';
import { SectionLoading } from '@/ui/loading';
import type { OrderRankingItem } from './order-ranking-item';
import { RankingPodium } from './ranking-podium';
import { RankingRow } from './ranking-row';

interface OrderRankingSectionProps {
  items: OrderRankingItem[];
  loading?: boolean;
  /** Of the first load. */
  error?: string;
  onRetry?: () => unknown;
  role: AppRole;
  onAvatarPress?: (item: OrderRankingItem) => void;
  onViewMorePress: () => void;
}

/** So many places show. */
const PLACES: Record<AppRole, number> = { pilot: 3, user: 5 };
/** These take up so much, also while they are waited for: what stands below doesn't jump. */
const PLACES_HEIGHT: Record<AppRole, number> = { pilot: 137, user: 266 };
/**
 * For users, places 1 to 3 stand on the podium and 4 and 5 in rows. Pilots show 3 places in all,
 * so they get no rows.
 */
const PODIUM_PLACES = 3;
/** Between the content and the line below it. */
const LINE_GAP = 20;

/** Who has finished the most orders by money. */
export function OrderRankingSection({
  items,
  role,
  onViewMorePress,
  ...body
}: OrderRankingSectionProps) {
  // Chosen by rank, not by count: of the places 6, 3 and 1 a user sees 1 and 3. The filter makes a
  // new array, so the sort leaves the caller's items as they were.
  const shown = items
    .filter(({ rank }) => rank <= PLACES[role])
    .sort((one, other) => one.rank - other.rank);
  // The section already has LINE_GAP as padding above its line. Taking it off the margin keeps the
  // whole distance to the next section at rankingSectionGap.
  return (
    <CircleSection marginBottom={circleLayout.rankingSectionGap - LINE_GAP} style={styles.section}>
      <CircleSectionHeader
        actionLabel={CIRCLE_COPY.viewMore}
        onActionPress={onViewMorePress}
        title={getOrderRankingTitle(role)}
        trailing={role === 'pilot' && <Text style={styles.hint}>首页仅展示前 3 名</Text>}
      />
      <Places {...body} items={shown} role={role} />
    </CircleSection>
  );
}

type PlacesProps = Omit<OrderRankingSectionProps, 'onViewMorePress'>;

function Places({ items, loading = false, error, role, onRetry, onAvatarPress }: PlacesProps) {
  // Only an empty list gives way to a state. Places that are there stay during a reload and also
  // when it fails.
  if (items.length === 0) {
    // Asked before the error, so that a retry which is under way shows the spinner even if the
    // last error is still set.
    if (loading) {
      return (
        <View style={[styles.loading, { minHeight: PLACES_HEIGHT[role] }]}>
          <SectionLoading />
        </View>
      );
    }
    if (error) return <ListEmptyState error={error} onRetry={onRetry} style={styles.failure} />;
    // Also reached when the ranking has entries, but none within the places that show here.
    return <Text style={styles.empty}>暂无榜单数据</Text>;
  }
  const podium = items.filter(({ rank }) => rank <= PODIUM_PLACES);
  // Rows are keyed by rank, so two entries mustn't share a place here.
  const others = items.filter(({ rank }) => rank > PODIUM_PLACES);
  return (
    <>
      {podium.length > 0 && <RankingPodium items={podium} onAvatarPress={onAvatarPress} />}
      {others.length > 0 && (
        <View>
          {others.map((item, index) => (
            <RankingRow
              isLast={index === others.length - 1}
              item={item}
              key={item.rank}
              onAvatarPress={onAvatarPress}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingBottom: LINE_GAP,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: c.divider,
  },
  hint: { marginTop: 3, color: c.textSec, fontSize: 11, lineHeight: 16 },
  loading: { justifyContent: 'center' },
  failure: { paddingVertical: 8 },
  empty: {
    ...circleTypography.body,
    marginTop: 8,
    marginBottom: 16,
    color: c.textSec,
    textAlign: 'center',
  },
});
