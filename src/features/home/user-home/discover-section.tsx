/*
 * Puts the service types, the order button, the nearby pilots and the nearby outlets below each
 * other, and opens what is pressed. The position comes in as props and goes both to the pilots
 * section and to `useNearbyOutlets`, whose state feeds the outlets section. A parent can reload
 * the outlets through the ref, whereas a retry in the pilots section goes back to the parent as
 * `onRetryLocate`.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { NearbyOutletsSection } from '@/features/home/nearby-outlets/nearby-outlets-section';
import { useNearbyOutlets } from '@/features/home/nearby-outlets/use-nearby-outlets';
import { AnalyticsEvent, trackEvent, trackEventData } from '@/services/analytics';
import type { NearbyPilot } from '@/services/api/location';
import { Heading } from '@/ui/heading';
import { PillButton } from '@/ui/pill-button';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { NearbyPilotsSection } from './nearby-pilots-section';
import { ServiceGrid } from './service-grid';
import type { ServiceType } from './service-types';

export interface DiscoverSectionHandle {
  /** Loads the outlets again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface DiscoverSectionProps {
  serviceTypes: readonly ServiceType[];
  /** GCJ-02 degrees of the region; 0 without a position. */
  lng: number;
  lat: number;
  /**
   * The state of locating and the way to try it again belong to the parent. They are handed on to
   * the pilots section; the outlets get the coordinates alone.
   */
  isLocating: boolean;
  locationError: string | null;
  onRetryLocate: () => void;
  ref?: Ref<DiscoverSectionHandle>;
}

/** The ways to an order, and who is around for it. */
export function DiscoverSection({
  serviceTypes,
  lng,
  lat,
  isLocating,
  locationError,
  onRetryLocate,
  ref,
}: DiscoverSectionProps) {
  // Shared by the presses handled in this component, so that a double press opens one page. The
  // tracking calls stand outside it and run on each press that arrives.
  const openOnce = useOpenOnce();
  const { refresh, loadMore, ...outlets } = useNearbyOutlets({ lng, lat });
  // Without a dependency list the handle is set again after each render, so the parent calls the
  // `refresh` of the latest one.
  useImperativeHandle(ref, () => ({ refresh }));

  function openOrders() {
    trackEventData(AnalyticsEvent.HomeServiceTabClick, { service_type: 'my_orders' });
    openOnce('/profile/my-orders');
  }

  function openPilot({ userId, nickname }: NearbyPilot) {
    // A missing id is an empty string, which `??` would keep, hence `||`. The nickname then stands
    // in for it in both the event and the route: `userId` '' with nickname '周航' gives '周航'.
    const id = userId || nickname;
    trackEventData(AnalyticsEvent.HomeNearbyPilotInteraction, { action: 'click', pilot_id: id });
    openOnce({ pathname: '/profile/intro', params: { id } });
  }

  function invitePilot() {
    // One press sends three events. The first is counted with the nearby pilots, where 'invite'
    // fills the place of a pilot's id.
    const invitation = { action: 'invite', pilot_id: 'invite' };
    trackEventData(AnalyticsEvent.HomeNearbyPilotInteraction, invitation);
    trackEvent(AnalyticsEvent.InviteFlyerClick);
    trackEventData(AnalyticsEvent.MyInviteRewardClick, { source: 'home_banner' });
    openOnce('/profile/invite-flyer');
  }

  return (
    <>
      <View style={styles.services}>
        <View style={styles.header}>
          <Heading title="服务类型" />
          <PressArea onPress={openOrders} style={styles.link}>
            <Text style={pageText.secondary}>{'我的订单 >'}</Text>
          </PressArea>
        </View>
        <ServiceGrid serviceTypes={serviceTypes} />
        <PillButton
          onPress={() => openOnce('/user/create-order')}
          style={styles.order}
          title="去下单"
        />
      </View>
      <NearbyPilotsSection
        isLocating={isLocating}
        lat={lat}
        lng={lng}
        locationError={locationError}
        onInvitePress={invitePilot}
        onPilotPress={openPilot}
        onRetryPress={onRetryLocate}
      />
      <NearbyOutletsSection {...outlets} onLoadMore={loadMore} onRetry={refresh} />
    </>
  );
}

const styles = StyleSheet.create({
  services: { padding: layout.pagePadding, paddingTop: spacing.xs },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { minHeight: 44, justifyContent: 'center' },
  order: { marginTop: spacing.md },
});
