/*
 * Loads three things for the brand id in the route: the brand's record, the filter config and the
 * machines. The choices live here as a selection, which FiltersAround shows and changes and which
 * goes to the list hook together with the brand id. Header and tabs make do with whatever has
 * arrived, while the list decides between the grid, a failure with a retry and an empty notice. An
 * open tab and the unfolded introduction exclude each other, so opening one closes the other.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import PackageOpen from 'lucide-react-native/icons/package-open';
import { useState } from 'react';
import { isValidNumericId } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { ProductGrid } from '@/features/mall/grid/product-grid';
import { useOpenProduct } from '@/features/mall/grid/use-open-product';
import { IconNotice } from '@/features/mall/icon-notice';
import { animateLayout } from '@/features/mall/layout-animation';
import type { SceneFilterSelection } from '@/features/mall/machines/filters';
import { SceneProductCard } from '@/features/mall/machines/scene-product-card';
import { useSceneProductList } from '@/features/mall/machines/use-scene-product-list';
import { useRecord } from '@/hooks/use-record';
import {
  fetchSceneBrandDetail,
  fetchSceneConfig,
  getOptionCode,
} from '@/services/api/scene-product';
import { BarPage } from '@/ui/page-frame/bar-page';
import { toPaginatedFlatListProps } from '@/ui/paged-list';
import { BrandHeader } from './brand-header';
import { listFilterTabs } from './filter-tabs';
import { FiltersAround } from './filters-around';

/** The machines of one brand, without more of them than the server gives at once. */
export function BrandDetailPage() {
  const {
    brandId = '',
    brandName = '品牌',
    brandLogo = '',
  } = useRouteParams<'/mall/brand-detail'>();
  // Gates the config, the list and the grid below. For an invalid id the count falls back to 0 and
  // a notice stands where the machines would.
  const isValid = isValidNumericId(brandId);
  const openProduct = useOpenProduct('scene');
  const [selection, setSelection] = useState<SceneFilterSelection>({});
  const [openTab, setOpenTab] = useState<string>();
  const [isUnfolded, setIsUnfolded] = useState(false);

  // The page does without either of them.
  const brand = useRecord(() => fetchSceneBrandDetail({ brandId }), [brandId]);
  // Null leaves the tabs empty, and since loading is masked by isValid as well, no bar is drawn
  // for an invalid id.
  const config = useRecord(async () => (isValid ? fetchSceneConfig() : null), [isValid]);
  const list = useSceneProductList(selection, {
    baseParams: { brandId },
    pageSize: 50,
    enabled: isValid,
  });

  // Asks again just for the records that have no data, so a header or tabs already shown aren't
  // fetched anew with each pull.
  function loadMissing() {
    if (!brand.data) brand.refresh();
    if (!config.data) config.refresh();
  }

  function retry() {
    loadMissing();
    list.retry();
  }

  // Returns the result of the list alone; the other two records are started but not waited for.
  // The grid gets this after the spread list props, so it wins over a refresh handler among them.
  function refresh() {
    loadMissing();
    return list.refresh();
  }

  return (
    <BarPage title="品牌机型">
      <FiltersAround
        header={
          <BrandHeader
            description={brand.data?.description}
            isUnfolded={isUnfolded}
            logo={brand.data?.icon || brandLogo}
            name={brand.data?.name || brandName}
            onSaleCount={brand.data?.onSaleCount ?? list.total ?? (isValid ? undefined : 0)}
            onUnfold={() =>
              animateLayout(() => {
                setOpenTab(undefined);
                setIsUnfolded(!isUnfolded);
              })
            }
          />
        }
        loading={isValid && config.loading}
        onChoose={(key, option) =>
          animateLayout(() => {
            const code = getOptionCode(option);
            // A second press takes the choice back: with tankVolume ['40'], choosing 40 gives {}
            // and choosing 60 gives tankVolume ['60']. The key is dropped rather than left with an
            // empty array, because listFilterTabs counts a key with an empty array as chosen.
            setSelection(({ [key]: last, ...others }) =>
              last?.includes(code) ? others : { ...others, [key]: [code] },
            );
            // Several fields can be set one after the other.
            if (openTab === key) setOpenTab(undefined);
          })
        }
        onOpen={(key) =>
          animateLayout(() => {
            setIsUnfolded(false);
            setOpenTab(key);
          })
        }
        openTab={openTab}
        selection={selection}
        tabs={config.data ? listFilterTabs(config.data, selection) : []}
      >
        {isValid ? (
          <ProductGrid
            {...toPaginatedFlatListProps(list)}
            CardComponent={SceneProductCard}
            keyExtractor={({ id }) => id}
            ListEmptyComponent={
              list.initialLoading ? undefined : list.error ? (
                <IconNotice icon={CircleAlert} onRetry={retry} text={list.error} />
              ) : (
                <IconNotice icon={PackageOpen} text="暂无相关机型" />
              )
            }
            ListFooterComponent={null}
            loadMoreEnabled={false}
            onPressItem={openProduct}
            onRefresh={refresh}
          />
        ) : (
          <IconNotice icon={CircleAlert} text="品牌信息无效" />
        )}
      </FiltersAround>
    </BarPage>
  );
}
