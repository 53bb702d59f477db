/*
 * Sends the analytics event that belongs to a pressed entry of the profile. `EVENTS` maps the
 * entry's key to an event, and `getData` adds details where an event has some.
 */
import { AnalyticsEvent, trackEvent, trackEventData } from '@/services/analytics';
import { AuditStatus } from '@/services/api/pilot-audit';
import { userModel } from '@/session';
import type { ProfileKey } from './profile-nav';

/**
 * A status that is not listed gives undefined, which `flyerCert` turns into `not_applied`.
 */
const CERT_STATUS: Record<number, string> = {
  [AuditStatus.PENDING]: 'applying',
  [AuditStatus.APPROVED]: 'certified',
  [AuditStatus.REJECTED]: 'rejected',
};

interface EntryEvent {
  event: string;
  /** Read at the press. */
  getData?: () => Record<string, string>;
}

/**
 * The data are functions because the person's state can change while the app runs; a plain object
 * would keep the state from when this module was loaded.
 */
const EVENTS: Partial<Record<ProfileKey, EntryEvent>> = {
  myAccount: { event: AnalyticsEvent.MyAccountOverviewClick },
  realNameAuth: {
    event: AnalyticsEvent.MyRealnameVerifyClick,
    getData: () => ({ status: userModel.realPerson ? 'verified' : 'not_started' }),
  },
  flyerCert: {
    event: AnalyticsEvent.MyFlyerCertClick,
    // The audit status alone counts here: an approved one sends `certified` even if `realPerson`
    // is false.
    getData: () => ({ cert_status: CERT_STATUS[userModel.pilotAuditStatus] ?? 'not_applied' }),
  },
  stickerAd: {
    event: AnalyticsEvent.MyCarStickerAdClick,
    getData: () => ({ ad_id: 'sticker_ad_01' }),
  },
  onlineService: { event: AnalyticsEvent.MyOnlineCustomerServiceClick },
  feedback: { event: AnalyticsEvent.MyFeedback },
  jobQuote: { event: AnalyticsEvent.MyJobQuoteClick },
  homepageMaintain: { event: AnalyticsEvent.MyHomeMaintenanceClick },
  creatorIncentive: {
    event: AnalyticsEvent.MyCreatorIncentiveClick,
    getData: () => ({ incentive_stage: 'newbie' }),
  },
};

/** Entries without an event of their own are left to the page behind them. */
export function trackProfileEntryClick(key: ProfileKey) {
  const entry = EVENTS[key];
  if (entry?.getData) trackEventData(entry.event, entry.getData());
  else if (entry) trackEvent(entry.event);
}
