/*
 * Draws the order form as one scrolling page, with the time picker and the signature window
 * mounted beside it. A single useCreateOrder call holds the state, and the rows take their values
 * and callbacks from it. A press opens a page or a window, whose answer lands in that state and
 * comes back down as new props. The two refs made by the hook are attached here, so the time row
 * and the signature row can open their windows only while this page keeps them mounted.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignatureModal } from '@/features/order-fulfilment/signature/signature-modal';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { AppointmentTimePicker } from '@/ui/appointment-time-picker/appointment-time-picker';
import { FormBand } from '@/ui/form/form-band';
import { Heading } from '@/ui/heading';
import { HeroPage } from '@/ui/page-frame/hero-page';
import { PillButton } from '@/ui/pill-button';
import { layout, spacing } from '@/ui/theme';
import { IconRow } from './icon-row';
import { OrderChannelRow } from './order-channel-row';
import { PilotRow } from './pilot-row';
import { PricingModeChoice } from './pricing-mode';
import { ServiceRows } from './service-rows';
import { useCreateOrder } from './use-create-order';

export function CreateOrderPage() {
  // Must be called here, above the keyed scroll view. The new key after a placed order makes React
  // mount everything inside the scroll view afresh, and a count or form kept in there would be
  // lost with it.
  const order = useCreateOrder();
  // The inset is added to a fixed 100 of padding: with an inset of 34 the content ends 134 above
  // the lower edge.
  const { bottom } = useSafeAreaInsets();
  // The pilot row is locked by the route's pilot, not by the form's, so a pilot picked from the
  // list can still be changed.
  return (
    <>
      <HeroPage title="创建订单">
        <KeyboardScroll
          bottomOffset={spacing.lg}
          bounces={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 100 }]}
          // Whoever comes back from a placed order finds the next form at its top.
          key={order.placedOrders}
          showsVerticalScrollIndicator={false}
        >
          <PilotRow
            avatar={order.flyerId && order.flyerAvatar}
            locked={Boolean(order.preselectedFlyerId)}
            name={order.flyerName}
            onPress={order.openSelectFlyer}
          />
          <OrderChannelRow channel={order.orderChannel} companyName={order.kaCompanyName} />
          <FormBand />
          <Heading style={styles.section} title="服务信息" />
          <ServiceRows order={order} />
          <FormBand />
          <Heading style={styles.section} title="出价模式" />
          <PricingModeChoice
            mode={order.pricingMode}
            onModeChange={order.setPricingMode}
            onPriceChange={order.setUserPrice}
            price={order.userPrice}
          />
          <FormBand />
          <IconRow
            icon={CircleCheck}
            label="合同签订"
            onPress={order.openSignaturePad}
            value={order.userSignature ? '已签订' : '查看并签订服务合同'}
          />
          <PillButton
            busy={order.submitting}
            onPress={order.handleSubmit}
            style={styles.submit}
            title="提交订单"
          />
        </KeyboardScroll>
      </HeroPage>
      <AppointmentTimePicker
        onConfirm={order.handleTimeConfirm}
        ref={order.timePicker}
        title="开始作业时间"
      />
      <SignatureModal
        contractData={order.contractData}
        initialSignature={order.userSignature}
        onUploaded={order.handleSignatureUploaded}
        ref={order.signatureModal}
        role="user"
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.xs },
  section: {
    paddingTop: spacing.md,
    paddingBottom: spacing.xxs,
    paddingHorizontal: layout.pagePadding,
  },
  submit: { marginTop: spacing.lg, marginHorizontal: layout.pagePadding },
});
