/*
 * Draws a search page for one kind of merchant, keeping the text in the field apart from the
 * search that was submitted. Typing alone asks for nothing; a submit makes a new `Search`, which
 * both `useFound` lists receive but take up only while their tab shows. So a switch of tabs is
 * what brings the other list up to date. Results stay until an empty or failed one no longer
 * matches the typed text, and with an empty field the history takes their place.
 */
import { useCallback, useState } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { MERCHANT_KINDS } from '@/features/stores/merchant-kinds';
import {
  fetchStoreCatalogList,
  fetchStoreList,
  type NearbyServiceItem,
  type StoreCatalogItem,
  type StoreKind,
} from '@/services/api/store';
import { SearchHistory } from '@/ui/search/search-history';
import { SearchPage } from '@/ui/search/search-page';
import { useSearchHistory } from '@/ui/search/use-search-history';
import { chips } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { FoundGoods } from './found-goods';
import { FoundList } from './found-list';
import { FoundStore } from './found-store';
import { type Search, useFound } from './use-found';

/** Finds local merchants of one kind, and farm goods with their shops. */
export function MerchantSearchPage({ kind }: { kind: StoreKind }) {
  const { placeholder, historyKey, findsGoods } = MERCHANT_KINDS[kind].search;
  const searches = useSearchHistory(historyKey);
  const [text, setText] = useState('');
  // The number rises with each `find`, which lets the same keyword be searched anew. At 0 both
  // lists already agree with it, and the empty keyword keeps their `autoLoad` off.
  const [search, setSearch] = useState<Search>({ keyword: '', number: 0 });
  const [tab, setTab] = useState<'shop' | 'product'>('shop');
  // Both hooks run for every kind. Where `findsGoods` is false no tabs are drawn, so `tab` stays
  // 'shop' and the goods list keeps its empty keyword.
  const stores = useFound(search, {
    isShown: tab === 'shop',
    fetchRows: (query) => fetchStoreList({ ...query, serviceType: kind, sort: 'recommend' }),
    getItemKey: getMerchantId,
  });
  const goods = useFound(search, {
    isShown: tab === 'product',
    fetchRows: (query) => fetchStoreCatalogList({ ...query, tabType: FARM_GOODS }),
    getItemKey: getGoodsKey,
  });
  // Waiting and emptiness are judged by the list in view alone; the hidden one may still hold an
  // older search.
  const found = tab === 'shop' ? stores : goods;
  // That nothing was found, or that it failed, says nothing of the next word.
  const isOver =
    found.items.length === 0 && !found.initialLoading && text.trim() !== search.keyword;

  function find(keyword: string) {
    // Whoever presses again while waiting would wait longer.
    if (keyword && keyword === search.keyword && found.initialLoading) return;
    if (keyword) searches.add(keyword);
    // Counts up from the latest state, so two searches before the next render still get different
    // numbers.
    setSearch(({ number }) => ({ keyword, number: number + 1 }));
  }

  function changeText(next: string) {
    setText(next);
    // Back to the old keywords, unless there is something to look at.
    if (!next && found.items.length === 0) find('');
  }

  const openOnce = useOpenOnce();
  const renderStore = useCallback(
    ({ item }: ListRenderItemInfo<NearbyServiceItem>) => (
      <FoundStore
        kind={kind}
        onPress={() => openOnce(MERCHANT_KINDS[kind].toProfile(item.merchantId))}
        store={item}
      />
    ),
    [kind, openOnce],
  );
  const renderGoods = useCallback(
    ({ item }: ListRenderItemInfo<StoreCatalogItem>) => {
      // The shop's id serves both presses: as `storeId` for the shop itself, and beside `itemId`
      // for the goods, whose own id may repeat in another shop.
      const { itemId, merchantId } = item;
      return (
        <FoundGoods
          goods={item}
          onEnterShop={() =>
            openOnce({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId: merchantId } })
          }
          onPress={() =>
            openOnce({
              pathname: MALL_ROUTES.storeItemDetail.path,
              params: { itemId, itemType: FARM_GOODS, merchantId },
            })
          }
        />
      );
    },
    [openOnce],
  );

  return (
    <SearchPage
      onChangeText={changeText}
      onSearch={find}
      placeholder={placeholder}
      text={text}
      tone="light"
    >
      {findsGoods && (
        <View style={styles.tabs}>
          <Tabs activeKey={tab} look={chips} onChange={setTab} tabs={TABS} />
        </View>
      )}
      {search.keyword && !isOver ? (
        <View style={styles.results}>
          <FoundList
            isShown={tab === 'shop'}
            keyExtractor={getMerchantId}
            list={stores}
            renderItem={renderStore}
          />
          {findsGoods && (
            <FoundList
              isShown={tab === 'product'}
              keyExtractor={getGoodsKey}
              list={goods}
              renderItem={renderGoods}
            />
          )}
        </View>
      ) : text ? null : (
        <SearchHistory
          onChoose={(keyword) => {
            // The field must hold the chosen word as well: with '' in it, an empty result would
            // differ from the keyword, count as over and vanish at once.
            setText(keyword);
            find(keyword);
          }}
          searches={searches}
        />
      )}
    </SearchPage>
  );
}

const TABS = [
  { key: 'shop', label: '店铺' },
  { key: 'product', label: '商品' },
] as const;

/**
 * Used both as the `tabType` that lists the goods and as the `itemType` that opens one, so the two
 * requests have to agree on it.
 */
const FARM_GOODS = 'agricultural';

const getMerchantId = ({ merchantId }: NearbyServiceItem) => merchantId;
/** Each shop may number its goods by itself. */
const getGoodsKey = ({ merchantId, itemId }: StoreCatalogItem) => `${merchantId} ${itemId}`;

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: layout.pagePadding, paddingBottom: spacing.xs },
  results: { flex: 1, backgroundColor: firstLevelTheme.content },
});
