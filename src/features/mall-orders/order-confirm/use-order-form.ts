import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useAskPage } from '@/core/navigation/use-ask-page';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { isValidPhone, tidyPhone } from '@/core/validation';
import type { AddressSelection } from '@/features/profile/address-book/address-selection';
import {
  type CreateMallOrderParams,
  DELIVERY,
  type MallOrderPreview,
  type MallProductType,
} from '@/services/api/mall-order';
import type { AppointmentResult } from '@/ui/appointment-time-picker/appointment-result';
import { isStoreServiceProduct, resolveProductType } from './product-type';
import { useOrderPreview } from './use-order-preview';
import { usePlaceMallOrder } from './use-place-mall-order';

/** What the page for buying shows and does. Without a type in its address it sells the default one. */
export function useOrderForm(defaultProductType?: MallProductType) {
  const { productId = '', ...route } = useRouteParams<'/mall/order-confirm'>();
  const productType = resolveProductType(route, defaultProductType);
  const isServiceOrder = isStoreServiceProduct(productType);

  const [deliveryType, setDeliveryType] = useState<number>(
    isServiceOrder ? DELIVERY.pickup : DELIVERY.toAddress,
  );
  const [address, setAddress] = useState<AddressSelection>();
  const [pickupTimeResult, setPickupTimeResult] = useState<AppointmentResult>();
  const [pickupPhone, setPickupPhone] = useState('');
  const [quantity, setQuantity] = useState(1);
  const [remark, setRemark] = useState('');
  /** What is wrong with the pickup, since the last submit. */
  const [faults, setFaults] = useState({ time: '', phone: '' });
  const scrollRef = useRef<ScrollView>(null);
  const ask = useAskPage();
  const { submitting, submit } = usePlaceMallOrder();

  const isPickup = deliveryType === DELIVERY.pickup;
  const chosenId = address && String(address.addressId);
  const { preview, loading, load } = useOrderPreview(
    {
      productId,
      productType,
      deliveryType,
      // One that was deleted meanwhile is refused, and keeps nobody from fetching the goods.
      addressId: isPickup ? undefined : chosenId,
    },
    (next) => {
      setDeliveryType(next.deliveryType ?? deliveryType);
      setQuantity((current) => Math.min(current, stockOf(next)));
    },
  );
  const addressId = chosenId ?? preview?.address?.addressId;
  const totalAmount = sumOf(preview, quantity);
  const productTitle = preview?.product.productTitle || '商品名称';

  async function handleSelectAddress() {
    const selection = await ask({ pathname: PROFILE_ROUTES.addressManage.path });
    if (selection) setAddress(selection);
    // Addresses may have been changed there, also the one that shows. Another one loads by itself.
    if (!selection || String(selection.addressId) === chosenId) load();
  }

  /** Marks or tells every fault. */
  function check(): boolean {
    const phone = isPickup ? findPhoneFault(pickupPhone) : '';
    const time = isPickup && !isServiceOrder && !pickupTimeResult ? '请选择自提时间' : '';
    const lacksAddress = deliveryType === DELIVERY.toAddress && !addressId;
    setFaults({ time, phone });
    // What is missing stands at the top, and the button below all.
    if (phone || time || lacksAddress) scrollRef.current?.scrollTo({ y: 0 });

    const canPay = preview?.canPay === true && totalAmount > 0;
    if (!canPay) toast.error('当前商品暂时无法购买');
    else if (lacksAddress) toast.error('请选择收货地址');
    return canPay && !lacksAddress && !phone && !time;
  }

  /** What is ordered, unless the person has to look at it again. */
  async function prepare(): Promise<CreateMallOrderParams | undefined> {
    // Prices change, and so does the freight: nobody is to pay another sum than the page shows.
    const latest = await load('下单失败');
    if (!latest) return undefined;
    if (sumOf(latest, quantity) !== totalAmount) {
      toast.info('应付金额有变化', '订单还未提交，请核对后再提交');
      return undefined;
    }
    return {
      productId,
      productType,
      quantity,
      deliveryType,
      addressId: addressId || undefined,
      remark: remark.trim() || undefined,
      ...(isPickup && { pickupPhone, ...(!isServiceOrder && toPickupTime(pickupTimeResult)) }),
    };
  }

  return {
    isServiceOrder,
    previewData: preview,
    loading,
    loadPreview: () => load(),
    deliveryType,
    setDeliveryType,
    // The server knows it best: an address can be edited after it was chosen.
    displayAddress:
      address && preview?.address?.addressId !== chosenId
        ? [address.provinceName, address.cityName, address.districtName, address.address].join('')
        : preview?.address?.receiverAddress,
    handleSelectAddress,
    pickupTimeResult,
    choosePickupTime(time: AppointmentResult) {
      setPickupTimeResult(time);
      setFaults({ ...faults, time: '' });
    },
    pickupPhone,
    changePickupPhone(text: string) {
      setPickupPhone(tidyPhone(text, pickupPhone));
      setFaults({ ...faults, phone: '' });
    },
    faults,
    shopName: preview?.merchant.shopName || '平台商家',
    productTitle,
    maxStock: stockOf(preview),
    quantity,
    handleQuantityChange: setQuantity,
    remark,
    setRemark,
    /** In fen. */
    totalAmount,
    scrollRef,
    submitting,
    handleSubmit: async () => {
      if (check()) await submit(prepare, productTitle);
    },
  };
}

export type OrderForm = ReturnType<typeof useOrderForm>;

const stockOf = (preview?: MallOrderPreview) => Math.max(1, preview?.product.stock ?? 1);

/** In fen. The preview's own sums are those of a single piece. */
const sumOf = (preview: MallOrderPreview | undefined, quantity: number) =>
  preview ? preview.product.unitPrice * quantity + preview.freightAmount : 0;

function findPhoneFault(phone: string): string {
  if (!phone) return '请输入预留电话';
  return isValidPhone(phone) ? '' : '请输入正确的手机号码';
}

function toPickupTime(time?: AppointmentResult) {
  if (!time) return undefined;
  return time.appointmentType === 'fixed'
    ? ({ pickupTimeType: 1, pickupTimeValue: time.date } as const)
    : ({ pickupTimeType: 2, pickupTimeValue: time.timeRange } as const);
}
