/*
 * Keeps the order form in one state object and builds from it what the page shows and calls. The
 * route params seed the form, and later the supplying pages, the time picker, the signature window
 * and the price choice each merge their piece through change. Submitting turns the form, the
 * channel and the key account into order params; after a placed order the form starts again from
 * the same route params, so a preselected pilot stays.
 */
import { useRef, useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import type { AppointmentResult } from '@/ui/appointment-time-picker/appointment-result';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { buildOrderParams } from './build-order-params';
import { type CreateOrderFormState, startOrderForm } from './order-form-state';
import { useKeyAccount } from './use-key-account';
import { useServiceShortcut } from './use-service-shortcut';
import { useSubmitOrder } from './use-submit-order';
import { useSupplyingPages } from './use-supplying-pages';

/** What the order form holds and does. */
export function useCreateOrder() {
  const params = useRouteParams<'/user/create-order'>();
  const [form, setForm] = useState(() => startOrderForm(params));
  const [placedOrders, setPlacedOrders] = useState(0);
  const { kaId, kaCompanyName } = useKeyAccount();
  const timePicker = useRef<SmartModalHandle>(null);
  const signatureModal = useRef<SmartModalHandle>(null);

  // Merges into the latest form, not the one this render saw. A page may answer many renders
  // later, and spreading the older form would undo whatever was set in between.
  const change = (part: Partial<CreateOrderFormState>) =>
    setForm((latest) => ({ ...latest, ...part }));
  const pages = useSupplyingPages(form, change);
  useServiceShortcut(params, pages.openSelectService);

  const orderChannel = getOrderChannel(kaId, params.orderChannel);
  const { submitting, handleSubmit } = useSubmitOrder(
    () => buildOrderParams(form, orderChannel, kaId),
    () => {
      setForm(startOrderForm(params));
      setPlacedOrders((count) => count + 1);
    },
  );

  return {
    ...form,
    ...pages,
    placedOrders,
    preselectedFlyerId: params.preselectedFlyerId,
    orderChannel,
    kaCompanyName,
    contractData: {
      serviceName: form.serviceDisplay || undefined,
      address: form.addressDisplay || undefined,
    },
    timePicker,
    signatureModal,
    openSignaturePad: () => signatureModal.current?.open(),
    handleTimeConfirm: (timeResult: AppointmentResult) =>
      change({ timeResult, timeText: timeResult.display }),
    handleSignatureUploaded: (userSignature: string) => change({ userSignature }),
    setPricingMode: (pricingMode: CreateOrderFormState['pricingMode']) => change({ pricingMode }),
    setUserPrice: (userPrice: string) => change({ userPrice }),
    submitting,
    handleSubmit,
  };
}

/**
 * A key account outranks the route: with a kaId, even a wanted 'code' gives 'bigadmin'. Without
 * one, any text other than 'code' falls back to 'default'.
 */
function getOrderChannel(kaId: string, wanted?: string): 'bigadmin' | 'code' | 'default' {
  if (kaId) return 'bigadmin';
  return wanted === 'code' ? 'code' : 'default';
}
