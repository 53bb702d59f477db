import { useCallback, useState } from 'react';
import { ApiError } from '@/core/http';
import type { CaacApi } from '@/features/exam/create-caac-api';
import { useCaacResource } from '@/features/exam/use-caac-resource';
import { useLasting } from '@/features/exam/use-lasting';
import type { Bank } from '@/services/api/caac';

/**
 * Loads the question at a place of the run. The last one stays until it is there, unless that takes
 * long: between two questions nothing flickers.
 */
export function useQuestion(api: CaacApi, bank: Bank, ids: string[], index: number) {
  const load = useCallback(async () => {
    const { list } = await api.questions({ bank, questionId: ids[index], limit: 1 });
    if (!list.length) throw new ApiError(0, '题目已停用，请返回重新进入练习');
    return { question: list[0], index };
  }, [api, bank, ids, index]);
  const { data, loading, error, refresh } = useCaacResource(load);

  const [last, setLast] = useState(data);
  if (!loading && last !== data) setLast(data);
  const isSlow = useLasting(loading);
  return { shown: loading && !isSlow ? last : data, loading, error, refresh };
}
