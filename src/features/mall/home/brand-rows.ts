import type { MallBrand, MallBrandList } from '@/services/api/brand';
import { resolveImageUrl } from '@/ui/image-url';

export interface Brand {
  id: string;
  name: string;
  initial: string;
  /** Empty for brands without a logo. */
  logoUrl: string;
}

export interface Brands {
  hotBrands: Brand[];
  /** All brands, each group of them below its initial. */
  rows: (string | Brand)[];
}

export function toBrands({ groups, hotList }: MallBrandList): Brands {
  return {
    hotBrands: toNamedBrands(hotList),
    rows: groups.flatMap((group) => {
      const initial = toInitial(group.initial);
      const brands = toNamedBrands(group.brands, initial);
      return brands.length > 0 ? [initial, ...brands] : [];
    }),
  };
}

/** Leaves out what nobody could read or open. */
function toNamedBrands(brands: MallBrand[], groupInitial = ''): Brand[] {
  return brands
    .map(({ brandId, name, icon, initial }) => ({
      id: brandId,
      name: name.trim(),
      initial: toInitial(initial.trim() || groupInitial),
      logoUrl: resolveImageUrl(icon),
    }))
    .filter(({ id, name }) => id && name);
}

const toInitial = (text: string) => text.trim().toUpperCase() || '#';
