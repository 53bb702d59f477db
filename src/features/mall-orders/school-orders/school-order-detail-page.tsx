import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOrderDetail } from '@/features/mall-orders/order-page/use-order-detail';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { fetchSchoolOrderDetail } from './school-order';
import { SchoolOrderContent } from './school-order-content';

/** The order of a course, with the code that its buyer shows at the school. */
export function SchoolOrderDetailPage() {
  const { orderId } = useRouteParams<'/profile/school-order-detail'>();
  const { detail, refresh, awaitChange, awaitsNotice, frame } = useOrderDetail({
    orderId,
    fetchDetail: fetchSchoolOrderDetail,
  });

  return (
    <OrderDetailFrame {...frame}>
      {detail && (
        <SchoolOrderContent
          awaitsNotice={awaitsNotice}
          detail={detail}
          onChanged={awaitChange}
          onRefresh={refresh}
        />
      )}
    </OrderDetailFrame>
  );
}
