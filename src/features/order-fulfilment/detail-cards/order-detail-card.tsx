/*
 * Puts the main facts of an order on one card: its status, the other party, then phone, address
 * and appointment, and last the order's number and times. The status and the contact arrive ready
 * from the caller, while the remaining texts are read from `detail`. Dividers stand between the
 * blocks.
 */
import Calendar from 'lucide-react-native/icons/calendar';
import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatAppointment, formatFullAddress } from '@/features/order-fulfilment/order-formatters';
import type { OrderStatusConfig } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { o } from '@/ui/order-tokens';
import { SectionCard } from '@/ui/section-card';
import { IconLine } from './icon-line';
import { OrderInfoContent } from './order-info-content';
import { OrderStatusSummary } from './order-status-summary';

interface OrderDetailCardProps {
  detail: DroneOrderDetail;
  statusConfig: OrderStatusConfig;
  /** The other party of the order. */
  contactPerson?: ReactNode;
  /**
   * Has an effect only together with `showOrderInfo`, since the accept time is part of that block.
   */
  showAcceptTime: boolean;
  showOrderInfo: boolean;
}

/** How an order stands, and who, where and when. */
export function OrderDetailCard({
  detail,
  statusConfig,
  contactPerson,
  showAcceptTime,
  showOrderInfo,
}: OrderDetailCardProps) {
  // Each optional block brings its own divider, so leaving one out never puts two dividers next to
  // each other. An empty phone or address shows '-', which keeps its icon from standing alone.
  return (
    <SectionCard style={styles.card}>
      <OrderStatusSummary config={statusConfig} />
      <Divider />
      {contactPerson ? (
        <>
          {contactPerson}
          <Divider />
        </>
      ) : null}
      <View style={styles.lines}>
        <IconLine icon={Phone} text={detail.phone || '-'} />
        <IconLine icon={MapPin} text={formatFullAddress(detail) || '-'} />
        <IconLine icon={Calendar} text={formatAppointment(detail)} />
      </View>
      {showOrderInfo && (
        <>
          <Divider />
          <OrderInfoContent detail={detail} showAcceptTime={showAcceptTime} />
        </>
      )}
    </SectionCard>
  );
}

/**
 * Needs no margins, because the card's gap of 14 applies above and below it.
 */
function Divider() {
  return <View style={styles.divider} />;
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  lines: { gap: 8 },
  divider: { height: 1, backgroundColor: o.border },
});
