import { useRef, useState } from 'react';
import { fetchServiceItemDetail, type ServiceItemDetail } from '@/services/api/drone-order';

/** A service's detail; nothing when it isn't loaded, or couldn't be. */
export function useServiceDetail() {
  const [detail, setDetail] = useState<ServiceItemDetail>();
  const [loading, setLoading] = useState(false);
  const latestLoad = useRef(0);

  async function load(id: string) {
    latestLoad.current += 1;
    const thisLoad = latestLoad.current;
    setDetail(undefined);
    setLoading(id !== '');
    if (!id) return;
    const answer = await fetchServiceItemDetail(id).catch(() => null);
    // Another service may have been opened meanwhile, whose detail this one must not replace.
    if (thisLoad !== latestLoad.current) return;
    setDetail(answer?.item ?? undefined);
    setLoading(false);
  }

  return { detail, loading, load };
}
