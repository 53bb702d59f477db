export { AnalyticsEvent } from './analytics-event';
export {
  initUmengAnalytics,
  trackEnterPage,
  trackError,
  trackEvent,
  trackEventCounter,
  trackEventData,
  trackEventLabel,
  trackLeavePage,
  trackSignIn,
  trackSignOut,
} from './analytics-service';
