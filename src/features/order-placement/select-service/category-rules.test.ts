/*
 * Pins down, without rendering anything, how a wanted name or position picks the first category,
 * and which category counts as current at a scroll offset. The cases of the first table share one
 * catalogue, in which one name holds a space and another is blank.
 */
import { findCategoryAt, resolveInitialCategory } from './category-rules';

const CATALOGUE = ['农业植保', '高空 清洗', '', '吊运作业'].map((categoryName) => ({
  categoryName,
}));

test.each<[string, string | undefined, string | undefined, string]>([
  ['a name with other spaces', ' 高空清洗', '0', '高空 清洗'],
  ['the end of a name', '植保', undefined, '农业植保'],
  ['a longer name', '吊运作业服务', '1', '吊运作业'],
  ['an unknown name and a position', '航拍', '1', '高空 清洗'],
  ['a position past the end', undefined, '7', '吊运作业'],
  ['a position before the start', '', '-1', '农业植保'],
  ['half a position', undefined, '1.5', '农业植保'],
  ['a word for a position', undefined, '二', '农业植保'],
  ['nothing', undefined, undefined, '农业植保'],
])('%s leads to its category', (_wish, name, index, expected) => {
  expect(resolveInitialCategory(CATALOGUE, name, index)?.categoryName).toBe(expected);
});

test('an empty catalogue has no first category', () => {
  expect(resolveInitialCategory([], '农业植保', '0')).toBeUndefined();
});

test.each([
  [-30, '甲'],
  [0, '甲'],
  [95, '甲'],
  [96, '乙'],
  [299, '乙'],
  [5000, '丁'],
])('at the offset %d the category %s is active', (offset, expected) => {
  // 丙 has no top here, so no offset reaches it. 乙 starts at 100 and counts from 96 on, since 96 +
  // 4 = 100.
  const tops = new Map([
    ['甲', 8],
    ['乙', 100],
    ['丁', 400],
  ]);
  expect(findCategoryAt(offset, ['甲', '乙', '丙', '丁'], tops)).toBe(expected);
});
