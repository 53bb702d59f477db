/*
 * Lists the found brands as cards, each of which opens the brand's page. With no brands it shows
 * an empty state instead.
 */
import { StyleSheet } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { BrandRow } from '@/features/mall/home/brand-row';
import type { SceneBrandItem } from '@/features/mall/machines/items';
import { ListEmptyState } from '@/ui/list-empty-state';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

export function BrandContent({ brands }: { brands: SceneBrandItem[] }) {
  const openOnce = useOpenOnce();
  if (brands.length === 0) return <ListEmptyState emptyText="暂无品牌数据" />;
  // The id serves as key and must be unique among the brands. Name and icon travel along in the
  // route params besides the id, the icon under brandLogo, while the row takes it as logoUrl.
  return brands.map(({ id, name, icon }) => (
    <BrandRow
      brand={{ id, name, logoUrl: icon }}
      key={id}
      logoSize={48}
      onPress={() =>
        openOnce({
          pathname: MALL_ROUTES.brandDetail.path,
          params: { brandId: id, brandName: name, brandLogo: icon },
        })
      }
      style={styles.card}
    />
  ));
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
});
