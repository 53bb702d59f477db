import type { MallBrand, MallBrandList } from '@/services/api/brand';
import { resolveImageUrl } from '@/ui/image-url';

export interface Brand {
  id: string;
  name: string;
  /** Empty for brands without a logo. */
  logoUrl: string;
}

export const toBrands = ({ groups, hotList }: MallBrandList) => ({
  hotBrands: toNamedBrands(hotList),
  /** All brands, each group of them below its initial. */
  rows: groups.flatMap((group) => {
    const brands = toNamedBrands(group.brands);
    return brands.length > 0 ? [group.initial.trim().toUpperCase() || '#', ...brands] : [];
  }),
});

/** Leaves out what nobody could read or open. */
const toNamedBrands = (brands: MallBrand[]): Brand[] =>
  brands
    .map(({ brandId, name, icon }) => ({
      id: brandId,
      name: name.trim(),
      logoUrl: resolveImageUrl(icon),
    }))
    .filter(({ id, name }) => id && name);
