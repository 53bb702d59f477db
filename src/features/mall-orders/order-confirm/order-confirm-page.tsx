/*
 * Lays out the page on which a purchase is confirmed, around one form object that holds its state
 * and actions. Until a preview has come the page shows a spinner or a way to load again; after
 * that it shows the form, whose cards get the same form object and whose bottom bar submits it.
 * What the server answers in the preview decides which ways of delivery can be chosen and whether
 * the order can be submitted.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { DELIVERY, type MallOrderPreview, type MallProductType } from '@/services/api/mall-order';
import { Button } from '@/ui/button';
import { commerce } from '@/ui/commerce';
import { formatAmountYuan } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { PageLoading } from '@/ui/loading/page-loading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { segments } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { FulfilmentCard } from './fulfilment-card';
import { GoodsCard } from './goods-card';
import { SettlementCard } from './settlement-card';
import { type OrderForm, useOrderForm } from './use-order-form';

interface OrderConfirmPageProps {
  /** What is sold where the page's address doesn't say it. */
  defaultProductType?: MallProductType;
}

/** Every purchase is confirmed and paid here. */
export function OrderConfirmPage({ defaultProductType }: OrderConfirmPageProps) {
  // Called once, above the choice between notice and form, so what was entered outlives a change
  // between the two.
  const form = useOrderForm(defaultProductType);
  return (
    <BarPage title="确认订单">
      {form.previewData ? <Form form={form} preview={form.previewData} /> : <Notice form={form} />}
    </BarPage>
  );
}

/** Until there is something to confirm. */
function Notice({ form }: { form: OrderForm }) {
  // Asked only while there is no preview. With one at hand the form stays in view even if a newer
  // preview is being loaded.
  if (form.loading) return <PageLoading loadingText="正在确认商品信息" />;
  return (
    <View style={styles.notice}>
      <Icon color={firstLevelTheme.textTertiary} icon={CircleAlert} size={48} strokeWidth={1.5} />
      <Text style={pageText.body}>订单信息加载失败</Text>
      <Button label="重新加载订单信息" onPress={form.loadPreview} title="重新加载" />
    </View>
  );
}

/**
 * The order here is the order on screen, whatever order the server lists its ways in.
 */
const DELIVERY_TABS = [
  { key: DELIVERY.toAddress, label: '快递到家', spokenLabel: '选择快递到家' },
  { key: DELIVERY.pickup, label: '到店自提', spokenLabel: '选择到店自提' },
];

/**
 * Takes the preview as a prop of its own, already known to exist, so that nothing below has to
 * check for it again.
 */
function Form({ form, preview }: { form: OrderForm; preview: MallOrderPreview }) {
  // Ways without a tab here are dropped. A switch with a single choice would be no choice, so it
  // needs at least two: [1, 2] shows the tabs, [2] alone doesn't.
  const offered = DELIVERY_TABS.filter(({ key }) => preview.deliveryTypes.includes(key));
  return (
    <>
      <KeyboardScroll
        bottomOffset={20}
        contentContainerStyle={[styles.cards, form.submitting && styles.settled]}
        ref={(scroller) => {
          // In braces so that nothing is returned, as React can take a function returned from a
          // ref callback for its cleanup.
          form.scrollRef.current = scroller;
        }}
        style={styles.area}
        tools
      >
        {offered.length > 1 && (
          <Tabs
            activeKey={form.deliveryType}
            look={segments}
            onChange={form.setDeliveryType}
            styles={switchStyles}
            tabs={offered}
          />
        )}
        <FulfilmentCard form={form} />
        <GoodsCard form={form} product={preview.product} />
        <SettlementCard form={form} />
      </KeyboardScroll>
      <BottomBar style={styles.footer}>
        <View style={styles.due}>
          <Text style={pageText.footnote}>应付</Text>
          <Text style={styles.sum}>{formatAmountYuan(form.totalAmount)}</Text>
        </View>
        <PillButton
          blockedOpacity={0.6}
          busy={form.submitting}
          disabled={!preview.canPay}
          label="提交订单并支付"
          onPress={form.handleSubmit}
          style={styles.submit}
          title="提交订单"
        />
      </BottomBar>
    </>
  );
}

/**
 * Apart from the other styles because the tabs take a whole set of named styles, not a single one.
 */
const switchStyles = StyleSheet.create({ bar: { backgroundColor: commerce.cardBg } });

/**
 * While an order is submitted the cards ignore presses, but the bottom bar lies outside them, so
 * its button is told by its own busy prop. The sum takes the room left beside the button, and its
 * fixed-width digits keep it steady as it changes.
 */
const styles = StyleSheet.create({
  // Above the toast in the middle, which says why it failed.
  notice: { height: '36%', alignItems: 'center', justifyContent: 'flex-end', gap: spacing.md },
  area: { flex: 1 },
  cards: { gap: commerce.cardGap, padding: commerce.pagePadding },
  // What is being ordered stays what the page shows.
  settled: { pointerEvents: 'none' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  due: { flex: 1 },
  sum: {
    color: firstLevelTheme.danger,
    fontSize: 20,
    fontWeight: '700',
    lineHeight: 26,
    fontVariant: ['tabular-nums'],
  },
  submit: { minWidth: 148 },
});
