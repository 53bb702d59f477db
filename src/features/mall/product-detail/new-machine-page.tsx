/*
 * Loads a new machine and adds to the common page what only this sort has: the sheet of all
 * parameters and the form for a visit. Both windows are opened through handles, from buttons that
 * the common page draws.
 */
import { useRef } from 'react';
import { fetchSceneProductDetail } from '@/services/api/scene-product';
import { AppointmentModal } from '@/ui/product-page/appointment-modal';
import { useVisit } from '@/ui/product-page/use-visit';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { type MachineAddress, MachinePage } from './machine-page';
import { ProductParamsModal } from './product-params-modal';
import { useMachine } from './use-machine';

/** It is booked at its shop. */
export function NewMachinePage(address: MachineAddress) {
  const { productId } = address;
  const record = useMachine(fetchSceneProductDetail, productId);
  // Hooks can't wait for the machine, so `useVisit` gets an empty shop id until the record is
  // there.
  const { merchantId, shopName } = record.machine?.store ?? { merchantId: '', shopName: '' };
  // Null while the sheet isn't mounted; opening then does nothing.
  const parameters = useRef<SmartModalHandle>(null);
  const visit = useVisit({ appointmentType: 2, merchantId, productId });

  return (
    <MachinePage
      {...address}
      onMoreParams={() => parameters.current?.open()}
      onPrimaryActionPress={visit.open}
      primaryActionText="预约"
      record={record}
      storeTitle="服务门店"
      title="商品详情"
    >
      {/* Its parameters aren't loaded before the machine itself. */}
      {record.machine && <ProductParamsModal productId={productId} ref={parameters} />}
      <AppointmentModal onSubmit={visit.book} ref={visit.form} storeName={shopName || '服务门店'} />
    </MachinePage>
  );
}
