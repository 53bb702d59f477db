/*
 * Loads a shop and then the rows of its open tab, and hands both to `StoreHome`. The shop comes
 * from `useRecord`, the rows from `useShelves`, which keeps a list for each tab. The open tab is
 * worked out from the loaded shop and the last choice, so it stays valid when a refresh changes
 * the tabs.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApiError } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { useIsGone } from '@/hooks/use-is-gone';
import { useNewest } from '@/hooks/use-newest';
import { useRecord } from '@/hooks/use-record';
import { fetchStoreHomeDetail, type StoreHomeDetail } from '@/services/api/store';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { BarPage } from '@/ui/page-frame/bar-page';
import { StoreHome } from './store-home';
import { StoreUnavailable } from './store-unavailable';
import { useShelves } from './use-shelves';

type StorePath =
  | '/mall/store-detail'
  | '/circle/farm-res-profile'
  | '/circle/maintain-profile'
  | '/circle/school-profile';

/** The shop of a merchant: who they are, and what they sell by kind. */
export function StoreDetailPage() {
  const { storeId, shopId } = useRouteParams<StorePath>();
  // Either parameter may name the shop, `storeId` first. With neither, the empty id makes the
  // loader below fail before it asks the server.
  const merchantId = storeId || shopId || '';
  const { listOf, shelfOf } = useShelves(merchantId);
  const [chosenTab, setChosenTab] = useState<string>();
  // The loader reads this after its wait, so it sees a tab chosen meanwhile. Depending on
  // `chosenTab` itself would load the shop again at each switch.
  const newestTab = useNewest(chosenTab);
  const isGone = useIsGone();

  const store = useRecord(
    async () => {
      if (!merchantId) throw new ApiError(0, '店铺ID无效');
      const detail = await fetchStoreHomeDetail({ merchantId });
      // Its rows are on their way before the shop's head is drawn.
      const tab = toOpenTab(detail, newestTab.current);
      // The page may have been left during the wait; then no list is started.
      if (tab && !isGone()) listOf(tab);
      return detail;
    },
    [merchantId, listOf, isGone],
    { failureText: '店铺信息加载失败' },
  );
  const tab = store.data && toOpenTab(store.data, chosenTab);

  const openTab = useCallback(
    (key: string) => {
      // Asking for the list starts its first load, ahead of the render that shows the tab.
      listOf(key);
      setChosenTab(key);
    },
    [listOf],
  );

  async function refresh() {
    // Both run at the same time. Without an open tab the second entry is `undefined`, which isn't
    // a failure: only `false` counts as one below.
    const loads = [store.refresh(), tab && listOf(tab).refresh()];
    const isDone = !(await Promise.all(loads)).includes(false);
    // One failure is enough: [true, false] shows the toast and returns false to the pull, while
    // the half that succeeded keeps its new data.
    if (!isDone && !isGone()) toast.error('刷新失败', '部分内容未更新，请稍后重试');
    return isDone;
  }

  return (
    <BarPage title="店铺主页">
      {store.data ? (
        <StoreHome
          detail={store.data}
          merchantId={merchantId}
          onChangeTab={openTab}
          onLoadMore={() => tab && listOf(tab).loadMore()}
          onRefresh={refresh}
          onRetry={() => tab && listOf(tab).retry()}
          shelf={shelfOf(tab)}
          tab={tab}
        />
      ) : store.loading ? (
        <View style={styles.waiting}>
          <LoadingIndicator label="正在加载店铺" />
        </View>
      ) : (
        <StoreUnavailable onRetry={store.reload} reason={store.error || '请稍后重试'} />
      )}
    </BarPage>
  );
}

/** The chosen tab while the shop has it, else its first one. */
function toOpenTab({ tabs }: StoreHomeDetail, chosen?: string): string | undefined {
  // With the tabs 'repair' and 'school', a chosen 'spare_part' gives 'repair'. A shop without tabs
  // gives `undefined`.
  return (tabs.find(({ key }) => key === chosen) ?? tabs[0])?.key;
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
