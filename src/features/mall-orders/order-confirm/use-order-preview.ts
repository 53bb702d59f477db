import { useEffect, useRef, useState } from 'react';
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import {
  fetchMallOrderPreview,
  type MallOrderPreview,
  type Purchase,
} from '@/services/api/mall-order';

/**
 * What one piece would cost. Each change of the purchase loads it anew. The last preview shows until the
 * latest load has its answer, which `adopt` gets as well.
 */
export function useOrderPreview(purchase: Purchase, adopt: (preview: MallOrderPreview) => void) {
  const [preview, setPreview] = useState<MallOrderPreview>();
  const [loading, setLoading] = useState(true);
  /** None once the page was left. */
  const latest = useRef<Promise<MallOrderPreview>>(undefined);

  /** With a title of its own a failure is told in any case, also to somebody who has left. */
  async function load(failureTitle?: string): Promise<MallOrderPreview | undefined> {
    const answer = fetchMallOrderPreview(purchase);
    const isLatest = () => answer === latest.current;
    latest.current = answer;
    setLoading(true);
    try {
      const next = await answer;
      if (isLatest()) {
        setPreview(next);
        adopt(next);
      }
      return next;
    } catch (error) {
      if (failureTitle || isLatest()) {
        toast.error(failureTitle ?? '加载失败', getErrorText(error, '请稍后重试'));
      }
      return undefined;
    } finally {
      if (isLatest()) setLoading(false);
    }
  }

  const { productId, productType, deliveryType, addressId } = purchase;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what changes the preview loads it.
  useEffect(() => {
    load();
    return () => {
      latest.current = undefined;
    };
  }, [productId, productType, deliveryType, addressId]);

  return { preview, loading, load };
}
