/*
 * Shows one used machine on the shared MachinePage, with its own words and a main button that
 * leads to the order page. Until useMachine has a machine, the description and showPrimaryAction
 * are undefined.
 */
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { fetchSecondHandProductDetail } from '@/services/api/second-hand';
import { type MachineAddress, MachinePage } from './machine-page';
import { useMachine } from './use-machine';

/** It is bought in the app. */
export function UsedMachinePage(address: MachineAddress) {
  const { productId } = address;
  // The fetch function goes in bare: useMachine has it among its deps, and an arrow made here
  // would differ at each render.
  const record = useMachine(fetchSecondHandProductDetail, productId);
  const openOnce = useOpenOnce();

  const buy = () =>
    openOnce({
      pathname: MALL_ROUTES.orderConfirm.path,
      params: { productId, productType: 'second_hand' },
    });

  return (
    <MachinePage
      {...address}
      description={record.machine?.descriptionRichtext}
      onPrimaryActionPress={buy}
      primaryActionText="立即购买"
      record={record}
      showPrimaryAction={record.machine?.canBuy}
      storeTitle="商家信息"
      title="二手机详情"
    />
  );
}
