import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import type { MallOrderDetail } from '@/services/api/mall-order';
import { commerce } from '@/ui/commerce';
import { spellOut } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { mapSchoolOrderStatus } from './school-order';

interface CouponSectionProps {
  detail: MallOrderDetail;
  /** It was paid, though its status doesn't tell yet. */
  awaitsNotice: boolean;
}

/** The code that is shown at the school, or how to come by it. */
export function CouponSection({ detail, awaitsNotice }: CouponSectionProps) {
  const { voucher } = detail;
  const status = mapSchoolOrderStatus(detail);
  const isPaid = awaitsNotice || status === 'pending_verification';
  if (!voucher?.voucherCode) {
    // No code will come any more.
    if (!isPaid && status !== 'pending_payment') return null;
    return (
      <OrderSection title="券码信息">
        <Ticket muted>
          <Text style={styles.hint}>{isPaid ? '券码生成中，请稍候' : '支付完成生成券码'}</Text>
        </Ticket>
      </OrderSection>
    );
  }
  // Redeemed or cancelled.
  const isSpent = voucher.status === 2 || voucher.status === 3;
  return (
    <OrderSection title="券码信息">
      <Ticket muted={isSpent}>
        <Text
          aria-label={spellOut(voucher.voucherCode)}
          maxFontSizeMultiplier={CODE_GROWTH}
          selectable
          style={[styles.code, isSpent && styles.spentCode]}
        >
          <Code code={voucher.voucherCode} />
        </Text>
      </Ticket>
      {isSpent && <Text style={styles.state}>{voucher.statusText || '已核销，券码失效'}</Text>}
    </OrderSection>
  );
}

interface TicketProps {
  /** There is no code to show at the school, or none yet. */
  muted: boolean;
  children: ReactNode;
}

/** As high without a code as with one, so that nothing below it moves when the code comes. */
const Ticket = ({ muted, children }: TicketProps) => (
  <View style={[styles.ticket, muted && styles.mutedTicket]}>
    <View style={[styles.notch, styles.left]} />
    {children}
    <View style={[styles.notch, styles.right]} />
  </View>
);

/** A long number is easier to read out in halves. The gap is none of its characters, and isn't copied. */
function Code({ code }: { code: string }) {
  if (!/^\d{6,}$/.test(code)) return code;
  const half = Math.ceil(code.length / 2);
  return (
    <>
      {code.slice(0, half - 1)}
      <Text maxFontSizeMultiplier={CODE_GROWTH} style={styles.beforeGap}>
        {code[half - 1]}
      </Text>
      {code.slice(half)}
    </>
  );
}

/** It is large already, and is to stay in one line. */
const CODE_GROWTH = 1.1;

const NOTCH = 16;

const styles = StyleSheet.create({
  hint: { ...pageText.secondary, textAlign: 'center' },
  ticket: {
    minHeight: 84,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.sm,
    backgroundColor: commerce.control,
  },
  mutedTicket: { backgroundColor: commerce.surfaceMuted },
  notch: {
    position: 'absolute',
    top: '50%',
    width: NOTCH,
    height: NOTCH,
    marginTop: -NOTCH / 2,
    borderRadius: NOTCH / 2,
    backgroundColor: commerce.cardBg,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
  code: {
    color: commerce.controlText,
    fontSize: 32,
    lineHeight: 42,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    letterSpacing: 3,
    textAlign: 'center',
  },
  beforeGap: { letterSpacing: 15 },
  spentCode: { color: commerce.textMuted },
  state: { ...pageText.footnote, marginTop: spacing.xs, textAlign: 'center' },
});
