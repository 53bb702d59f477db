/*
 * Loads the brands through `useRecord` and replaces its `refresh` with one that reports a failure
 * by a toast.
 */
import { useRef } from 'react';
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { useRecord } from '@/hooks/use-record';
import { fetchBrandList } from '@/services/api/brand';
import { toBrands } from './brand-rows';

const FAILURE_TEXT = '品牌加载失败，请稍后重试';

export function useBrands() {
  // A ref, because `refresh` reads it right after its await, when state would still have the value
  // from an earlier drawing.
  const failure = useRef<unknown>(undefined);
  const brands = useRecord(
    async () => {
      try {
        return toBrands(await fetchBrandList());
      } catch (error) {
        failure.current = error;
        // Without this `useRecord` would take the failure for a success.
        throw error;
      }
    },
    [],
    { failureText: FAILURE_TEXT },
  );

  /** For a pull. Where no brands show, it shows the waiting and the failure in their place. */
  async function refresh() {
    if (!brands.data) return brands.reload();
    const loaded = await brands.refresh();
    if (!loaded) toast.error('刷新失败', getErrorText(failure.current, FAILURE_TEXT));
    return loaded;
  }

  return { ...brands, refresh };
}
