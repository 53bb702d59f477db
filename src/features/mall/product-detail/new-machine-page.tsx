import { useRef } from 'react';
import { isValidNumericId } from '@/core/http';
import { toast } from '@/core/toast';
import { fetchSceneProductDetail } from '@/services/api/scene-product';
import type { AppointmentEntries } from '@/ui/product-page/appointment-form';
import { AppointmentModal } from '@/ui/product-page/appointment-modal';
import { bookVisit } from '@/ui/product-page/book-visit';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { type MachineAddress, MachinePage } from './machine-page';
import { ProductParamsModal } from './product-params-modal';
import { useMachine } from './use-machine';

/** It is booked at its shop. */
export function NewMachinePage(address: MachineAddress) {
  const { productId } = address;
  const record = useMachine(fetchSceneProductDetail, productId);
  const { merchantId, shopName } = record.machine?.store ?? { merchantId: '', shopName: '' };
  const parameters = useRef<SmartModalHandle>(null);
  const form = useRef<SmartModalHandle>(null);

  function knowsShop() {
    const isKnown = isValidNumericId(merchantId);
    if (!isKnown) toast.error('预约信息加载中，请稍后再试');
    return isKnown;
  }

  async function book(entries: AppointmentEntries) {
    // A pull that ends below the open form may have taken the machine away.
    if (!knowsShop()) throw new Error('No shop to visit');
    await bookVisit({ appointmentType: 2, merchantId, productId }, entries);
  }

  return (
    <MachinePage
      {...address}
      onMoreParams={() => parameters.current?.open()}
      onPrimaryActionPress={() => knowsShop() && form.current?.open()}
      primaryActionText="预约"
      record={record}
      storeTitle="服务门店"
      title="商品详情"
    >
      {/* Its parameters aren't loaded before the machine itself. */}
      {record.machine && <ProductParamsModal productId={productId} ref={parameters} />}
      <AppointmentModal onSubmit={book} ref={form} storeName={shopName || '服务门店'} />
    </MachinePage>
  );
}
