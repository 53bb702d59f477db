import { useState } from 'react';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { toast } from '@/core/toast';

/** The order whose id is typed, which a button and a shortcut open. */
export function useOrderDetail() {
  const openOnce = useOpenOnce();
  const [typedId, setTypedId] = useState('');

  function open() {
    const orderId = typedId.trim();
    if (!orderId) {
      toast.error('请先输入 orderId');
      return;
    }
    openOnce({ pathname: PROFILE_ROUTES.orderDetail.path, params: { orderId } });
  }

  return { typedId, setTypedId, open };
}
