/*
 * Draws the part of the order form that says where the goods go or are fetched. The form's
 * delivery type picks one of two bodies: an address row that leads to the choice of an address, or
 * the pickup rows with shop, time and phone. Values and faults are read from the form and changes
 * go back through its handlers, so nothing typed or chosen is kept here. The one thing held
 * locally is the handle that opens the time picker.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Navigation from 'lucide-react-native/icons/navigation';
import Store from 'lucide-react-native/icons/store';
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { toast } from '@/core/toast';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { DELIVERY } from '@/services/api/mall-order';
import { AppointmentTimePicker } from '@/ui/appointment-time-picker/appointment-time-picker';
import { Row } from '@/ui/form/row';
import { RowArrow } from '@/ui/form/row-arrow';
import { Icon } from '@/ui/icon';
import { openMapNav } from '@/ui/map-navigation';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';
import { FaultLine } from './fault-line';
import { PlaceRow } from './place-row';
import type { OrderForm } from './use-order-form';

/** How the goods reach their buyer. */
export const FulfilmentCard = ({ form }: { form: OrderForm }) => (
  <OrderSection style={styles.card}>
    {form.deliveryType === DELIVERY.toAddress ? (
      <PlaceRow
        caption="收货地址"
        icon={MapPin}
        label="选择收货地址"
        lines={2}
        onPress={form.handleSelectAddress}
        place={form.displayAddress}
        placeholder="请选择收货地址"
      >
        <RowArrow />
      </PlaceRow>
    ) : (
      <Pickup form={form} />
    )}
  </OrderSection>
);

/**
 * Stands for each delivery type but the one to an address. A service order has no time row and
 * calls its shop a service shop, while the phone is asked for in both cases.
 */
function Pickup({ form }: { form: OrderForm }) {
  const { isServiceOrder, pickupTimeResult, faults } = form;
  // Can be missing, even with a preview. The row then falls back to the form's shop name and shows
  // no address below it.
  const pickupStore = form.previewData?.pickupStore;
  // The picker is opened through this handle, not by a prop, and it is mounted only together with
  // the time row.
  const timePicker = useRef<SmartModalHandle>(null);

  function navigate() {
    // The empty object lets a missing shop take the same way as a shop without coordinates: both
    // end in the toast.
    const { latitude: lat, longitude: lng, shopName: name } = pickupStore ?? {};
    // Compares with null, not for truth, because 0 is a real latitude or longitude. Either one
    // missing is enough to keep the map closed.
    if (lat == null || lng == null) toast.info('暂无门店位置信息');
    else openMapNav({ lat, lng, name });
  }

  return (
    <>
      <PlaceRow
        caption={isServiceOrder ? '服务门店' : '自提门店'}
        detail={pickupStore?.contactAddress}
        icon={Store}
        label="导航到门店"
        onPress={navigate}
        place={pickupStore?.shopName || form.shopName}
      >
        <View style={styles.navigation}>
          <Icon color={firstLevelTheme.accent} icon={Navigation} size={18} />
          <Text style={styles.navigationText}>导航</Text>
        </View>
      </PlaceRow>
      {!isServiceOrder && (
        <View style={styles.line}>
          <Row
            accessibilityHint={pickupTimeResult?.display}
            aria-label="选择自提时间"
            arrow
            onPress={() => timePicker.current?.open()}
            title="自提时间"
          >
            <Text style={[styles.value, !pickupTimeResult && styles.placeholder]}>
              {pickupTimeResult?.display ?? '请选择'}
            </Text>
          </Row>
          <FaultLine text={faults.time} />
          <AppointmentTimePicker
            onConfirm={form.choosePickupTime}
            ref={timePicker}
            title="请选择自提时间"
          />
        </View>
      )}
      <View style={styles.line}>
        <Row style={styles.phoneRow} title="预留电话">
          <TextInput
            aria-label="预留电话"
            autoComplete="tel"
            inputMode="tel"
            onChangeText={form.changePickupPhone}
            placeholder="请输入手机号码"
            placeholderTextColor={firstLevelTheme.textTertiary}
            returnKeyType="done"
            style={[styles.value, styles.phone]}
            value={form.pickupPhone}
          />
        </Row>
        <FaultLine text={faults.phone} />
      </View>
    </>
  );
}

/**
 * The card has no padding of its own, so that the lines between its rows reach both edges. The
 * value style serves the time and the phone alike, which keeps the two aligned.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: firstLevelTheme.border },
  navigation: { alignItems: 'center', gap: spacing.xxs },
  navigationText: { ...pageText.footnote, color: firstLevelTheme.accent },
  value: {
    flex: 1,
    color: firstLevelTheme.text,
    // Smaller text makes a phone's browser zoom in on a field.
    fontSize: typography.title,
    textAlign: 'right',
  },
  placeholder: { color: firstLevelTheme.textTertiary },
  // As high as the row above.
  phoneRow: { paddingVertical: 2 },
  phone: {
    // A browser's input is at least 20 letters wide otherwise.
    minWidth: 0,
    minHeight: layout.minTouchTarget,
    paddingVertical: 0,
  },
});
