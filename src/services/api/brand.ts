/*
 * Fetches the mall's brands in one call and reads the answer into groups by initial and a list of
 * hot ones.
 */
import { request, toIdString } from '@/core/http';
import { listOf, recordOf, toText } from './fields';

/**
 * `toIdString` makes the id text even when it arrives as a number.
 */
const toBrand = recordOf({ brandId: toIdString, name: toText, icon: toText, initial: toText });

const toMallBrandList = recordOf({
  groups: listOf(recordOf({ initial: toText, brands: listOf(toBrand) })),
  hotList: listOf(toBrand),
});

export type MallBrand = ReturnType<typeof toBrand>;
/** All brands by their initials, and the hot ones. */
export type MallBrandList = ReturnType<typeof toMallBrandList>;

export async function fetchBrandList(): Promise<MallBrandList> {
  return toMallBrandList(await request('/api/v1Mall/brand/list', { method: 'POST', data: {} }));
}
