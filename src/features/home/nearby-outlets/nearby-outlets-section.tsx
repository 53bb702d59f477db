/*
 * Shows the loaded outlets up to a limit, and asks the caller for more only when that limit has
 * reached the end of what is loaded. The limit, `count`, is this component's own state; the list
 * and its total belong to the caller. While the list is empty, the props of the first page go on
 * to `NoOutlets`. Entering a store passes through a guard, then tracks the press and opens the
 * page.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { ShowLessButton, ShowMoreButton } from '@/features/home/toggle-buttons';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { NearbyServiceItem } from '@/services/api/store';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { NoOutlets } from './no-outlets';
import { OutletCard } from './outlet-card';
import { NEARBY_OUTLET_BATCH_SIZE } from './outlet-list';

interface NearbyOutletsSectionProps {
  outlets: NearbyServiceItem[];
  /**
   * May exceed the number of loaded outlets, which keeps the button for more in place. Left out,
   * it equals that number, so nothing further is offered once all show.
   */
  total?: number;
  /** Of the first page; it shows only while there are no outlets, and so does its error. */
  loading?: boolean;
  error?: string;
  onRetry?: () => unknown;
  loadingMore?: boolean;
  /** Completes with `false` when nothing was added. */
  onLoadMore?: () => Promise<boolean>;
}

/** The stores of local merchants, a few at a time. */
export function NearbyOutletsSection({
  outlets,
  total = outlets.length,
  loadingMore = false,
  onLoadMore,
  ...firstPage
}: NearbyOutletsSectionProps) {
  // A limit, not the number of rows: with 12 outlets loaded, two presses make it 15 and `slice`
  // gives 12.
  const [count, setCount] = useState(NEARBY_OUTLET_BATCH_SIZE);
  const runOnce = useNavigationGuard();
  const isMoreLoaded = count < outlets.length;

  async function showMore() {
    // Loaded rows unfold without a request. Otherwise only an explicit `false` stops here; without
    // `onLoadMore` the result is `undefined` and the limit still grows.
    if (!isMoreLoaded && (await onLoadMore?.()) === false) return;
    // Whoever has folded the list meanwhile wants it so.
    setCount((now) => (now === count ? now + NEARBY_OUTLET_BATCH_SIZE : now));
  }

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Heading title="附近网点" />
        {total > 0 && <Text style={pageText.caption}>{`共 ${total} 家`}</Text>}
      </View>
      {outlets.length === 0 && <NoOutlets {...firstPage} />}
      {outlets.slice(0, count).map((outlet) => (
        <OutletCard
          key={outlet.merchantId}
          onEnter={() => runOnce(() => enterStore(outlet.merchantId))}
          outlet={outlet}
        />
      ))}
      {outlets.length > 0 && (
        <View style={styles.toggles}>
          {count > NEARBY_OUTLET_BATCH_SIZE && (
            <ShowLessButton list="附近网点" onPress={() => setCount(NEARBY_OUTLET_BATCH_SIZE)} />
          )}
          {(isMoreLoaded || outlets.length < total) && (
            <ShowMoreButton list="附近网点" loading={loadingMore} onPress={showMore} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Reports the press as two events, both before the page opens, with the same store id in each.
 */
function enterStore(storeId: string) {
  trackEventData(AnalyticsEvent.HomeNearbyStationEnter, { station_id: storeId });
  trackEventData(AnalyticsEvent.HomeNearbyContactClick, {
    contact_type: 'station',
    contact_id: storeId,
    action: 'enter_store',
  });
  openPage({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId } });
}

const styles = StyleSheet.create({
  section: { gap: spacing.xs, paddingTop: spacing.md, paddingHorizontal: layout.pagePadding },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toggles: { flexDirection: 'row', justifyContent: 'center', gap: spacing.md },
});
