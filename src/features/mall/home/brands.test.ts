/*
 * Checks how `toBrands` flattens the server's groups into one list of initials and brands, and
 * what it drops on the way.
 */
import type { MallBrand } from '@/services/api/brand';
import { toBrands } from './brands';

const brand = (brandId: string, name: string): MallBrand => ({
  brandId,
  name,
  initial: '',
  icon: '',
});

test('brands stand below the initial of their group, without those that lack a name or an id', () => {
  const { hotBrands, rows } = toBrands({
    hotList: [brand('1', ' 禾翎 '), brand('2', ' '), brand('', '苍禾')],
    groups: [
      { initial: ' b ', brands: [brand('3', '北岫'), brand('4', '宝翼')] },
      { initial: 'C', brands: [brand('', '苍禾')] },
      { initial: ' ', brands: [brand('5', '7号机')] },
    ],
  });
  expect(hotBrands).toEqual([{ id: '1', name: '禾翎', logoUrl: '' }]);
  // ' b ' becomes 'B' and the blank initial '#'. 'C' is missing, since a group with no brand left
  // gets no heading.
  expect(rows).toEqual([
    'B',
    { id: '3', name: '北岫', logoUrl: '' },
    { id: '4', name: '宝翼', logoUrl: '' },
    '#',
    { id: '5', name: '7号机', logoUrl: '' },
  ]);
});
