/*
 * Loads a spare part for a page and tells of a failed pull in a toast. The record's own `refresh`
 * yields only a boolean, so the loader notes each error in a ref, where the wrapped `refresh`
 * finds its text.
 */
import { useRef } from 'react';
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { fetchProduct } from '@/features/mall/fetch-product';
import { useRecord } from '@/hooks/use-record';
import { fetchSparePartDetail } from '@/services/api/spare-part';

const FAILURE_TEXT = '商品详情加载失败';

/** Loads a part. It stays when a pull fails, which a toast tells. */
export function useSparePart(productId: string) {
  const failure = useRef<unknown>(undefined);
  const { data, ...record } = useRecord(
    () =>
      fetchProduct(fetchSparePartDetail, productId).catch((error) => {
        // Thrown on after it is noted, or `useRecord` would take the failure for a loaded part.
        failure.current = error;
        throw error;
      }),
    [productId],
    { failureText: FAILURE_TEXT },
  );

  async function refresh() {
    const isFresh = await record.refresh();
    if (!isFresh) toast.error('刷新失败', getErrorText(failure.current, FAILURE_TEXT));
    return isFresh;
  }

  // `refresh` has to follow the spread, which would otherwise put back the record's own.
  return { ...record, part: data, refresh };
}
