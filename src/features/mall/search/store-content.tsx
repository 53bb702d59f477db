/*
 * Lists the shops a search found, or an empty text when there are none. Each row ends in a button
 * that opens the shop's page with its id and the source the visitor came from.
 */
import { StyleSheet } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import type { SceneStoreItem } from '@/features/mall/machines/items';
import type { ProductSource } from '@/features/mall/product-source';
import { ListEmptyState } from '@/ui/list-empty-state';
import { EnterButton } from '@/ui/merchant-row/enter-button';
import { MerchantRow } from '@/ui/merchant-row/merchant-row';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface StoreContentProps {
  stores: SceneStoreItem[];
  source: ProductSource;
}

export function StoreContent({ stores, source }: StoreContentProps) {
  // Has to run before the early return, because React needs the same hooks whether the list is
  // empty or not. All rows share this one opener, so a quick second press opens nothing more.
  const openOnce = useOpenOnce();
  if (stores.length === 0) return <ListEmptyState emptyText="暂无门店数据" />;
  return stores.map(({ id, name, logo, address }) => (
    <MerchantRow
      end={
        <EnterButton
          name={name}
          onPress={() =>
            openOnce({ pathname: MALL_ROUTES.storeDetail.path, params: { storeId: id, source } })
          }
        />
      }
      key={id}
      logo={logo}
      logoSize={56}
      mark={null}
      name={name}
      place={address}
      style={styles.card}
    />
  ));
}

const styles = StyleSheet.create({
  card: {
    padding: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
});
