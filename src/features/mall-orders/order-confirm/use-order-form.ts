import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getErrorText } from '@/core/http';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useAskPage } from '@/core/navigation/use-ask-page';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { isValidPhone } from '@/core/validation';
import type { AddressSelection } from '@/features/profile/address-book/address-selection';
import {
  type CreateMallOrderParams,
  DELIVERY,
  fetchMallOrderPreview,
  type MallOrderPreview,
  type MallProductType,
} from '@/services/api/mall-order';
import type { AppointmentResult } from '@/ui/appointment-time-picker/appointment-result';
import { formatAmountYuan, formatPrice } from '@/ui/formats';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { isStoreServiceProduct, resolveProductType } from './product-type';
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
  const [remark, setRemark] = useState('');
  const [pickupTimeResult, setPickupTimeResult] = useState<AppointmentResult>();
  const [pickupTimeError, setPickupTimeError] = useState('');
  const [pickupPhone, setPickupPhone] = useState('');
  const [pickupPhoneError, setPickupPhoneError] = useState('');
  const [quantity, setQuantity] = useState(1);
  const [previewData, setPreviewData] = useState<MallOrderPreview>();
  const [loading, setLoading] = useState(true);
  const timePickerRef = useRef<SmartModalHandle>(null);
  const scrollRef = useRef<ScrollView>(null);
  const ask = useAskPage();
  const { submitting, submit } = usePlaceMallOrder();

  const chosenId = address && String(address.addressId);
  const addressId = chosenId ?? previewData?.address?.addressId;
  const isPickup = deliveryType === DELIVERY.pickup;
  // One that was deleted meanwhile is refused, and keeps nobody from fetching the goods.
  const sentToId = isPickup ? undefined : chosenId;
  const maxStock = stockOf(previewData);
  const totalAmount = sumOf(previewData, quantity);
  const productTitle = previewData?.product.productTitle || '商品名称';

  const latestLoad = useRef<Promise<MallOrderPreview>>(undefined);

  /**
   * Shows the answer of the latest load only, and gives nothing where it failed. With a title of its own a
   * failure is told in any case, also to somebody who has left.
   */
  async function loadPreview(type: number, addressId?: string, failureTitle?: string) {
    const load = fetchMallOrderPreview({
      productId,
      productType,
      quantity: 1,
      deliveryType: type,
      addressId,
    });
    const isLatest = () => load === latestLoad.current;
    latestLoad.current = load;
    setLoading(true);
    try {
      const preview = await load;
      if (isLatest()) {
        setPreviewData(preview);
        setDeliveryType(preview.deliveryType ?? type);
        setQuantity((current) => Math.min(current, stockOf(preview)));
      }
      return preview;
    } catch (error) {
      if (failureTitle || isLatest()) {
        toast.error(failureTitle ?? '加载失败', getErrorText(error, '请稍后重试'));
      }
      return undefined;
    } finally {
      if (isLatest()) setLoading(false);
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what changes the preview loads it.
  useEffect(() => {
    loadPreview(deliveryType, sentToId);
    return () => {
      latestLoad.current = undefined;
    };
  }, [deliveryType, sentToId, productId, productType]);

  async function handleSelectAddress() {
    const selection = await ask({ pathname: PROFILE_ROUTES.addressManage.path });
    if (selection) setAddress(selection);
    // Addresses may have been added or deleted there, also the one that shows.
    else loadPreview(deliveryType, sentToId);
  }

  /** Marks or tells every fault. */
  function check(): boolean {
    const phoneFault = isPickup ? findPhoneFault(pickupPhone) : '';
    const timeFault = isPickup && !isServiceOrder && !pickupTimeResult ? '请选择自提时间' : '';
    const lacksAddress = deliveryType === DELIVERY.toAddress && !addressId;
    setPickupPhoneError(phoneFault);
    setPickupTimeError(timeFault);
    // What is missing stands at the top, and the button below all.
    if (phoneFault || timeFault || lacksAddress) scrollRef.current?.scrollTo({ y: 0 });

    const canPay = previewData?.canPay === true && totalAmount > 0;
    if (!canPay) toast.error('当前商品暂时无法购买');
    else if (lacksAddress) toast.error('请选择收货地址');
    return canPay && !lacksAddress && !phoneFault && !timeFault;
  }

  /** What is ordered, unless the person has to look at it again. */
  async function prepare(): Promise<CreateMallOrderParams | undefined> {
    // Prices change, and so does the freight: nobody is to pay another sum than the page shows.
    const preview = await loadPreview(deliveryType, sentToId, '下单失败');
    if (!preview) return undefined;
    if (sumOf(preview, quantity) !== totalAmount) {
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
      ...(isPickup && {
        pickupPhone: pickupPhone.trim(),
        ...(!isServiceOrder && pickupTimeResult && toPickupTime(pickupTimeResult)),
      }),
    };
  }

  async function handleSubmit() {
    if (previewData && check()) await submit(prepare, productTitle);
  }

  return {
    deliveryType,
    deliveryTypes:
      previewData?.deliveryTypes ?? (isServiceOrder ? [DELIVERY.pickup] : Object.values(DELIVERY)),
    address,
    remark,
    pickupTimeResult,
    pickupTimeError,
    pickupPhone,
    pickupPhoneError,
    loading,
    submitting,
    quantity,
    previewData,
    product: previewData?.product,
    productType,
    isServiceOrder,
    maxStock,
    productTitle,
    merchant: previewData?.merchant,
    pickupStore: previewData?.pickupStore,
    totalAmount,
    totalAmountText: formatAmountYuan(totalAmount),
    priceText: previewData?.product.priceText || formatPrice(previewData?.product.unitPrice ?? 0),
    shopName: previewData?.merchant.shopName || '平台商家',
    displayAddress: address
      ? [address.provinceName, address.cityName, address.districtName, address.address].join('')
      : (previewData?.address?.receiverAddress ?? ''),
    timePickerRef,
    scrollRef,
    setDeliveryType,
    setRemark,
    setPickupTimeResult,
    setPickupTimeError,
    setPickupPhone,
    setPickupPhoneError,
    handleSelectAddress,
    handleQuantityChange: (delta: number) =>
      setQuantity((current) => Math.max(1, Math.min(maxStock, current + delta))),
    handleSubmit,
    loadPreview,
  };
}

export type OrderForm = ReturnType<typeof useOrderForm>;

const stockOf = (preview?: MallOrderPreview) => Math.max(1, preview?.product.stock ?? 1);

/** In fen. The preview's own sums are those of a single piece. */
const sumOf = (preview: MallOrderPreview | undefined, quantity: number) =>
  preview ? preview.product.unitPrice * quantity + preview.freightAmount : 0;

function findPhoneFault(phone: string): string {
  if (!phone.trim()) return '请输入预留电话';
  return isValidPhone(phone) ? '' : '请输入正确的手机号码';
}

const toPickupTime = ({ appointmentType, date, timeRange }: AppointmentResult) =>
  appointmentType === 'fixed'
    ? ({ pickupTimeType: 1, pickupTimeValue: date } as const)
    : ({ pickupTimeType: 2, pickupTimeValue: timeRange } as const);
