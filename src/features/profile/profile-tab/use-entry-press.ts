import { personalChatRoute } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { settings } from '@/core/settings';
import { AnalyticsEvent, trackEvent } from '@/services/analytics';
import type { ProfileKey } from './profile-nav';
import { trackProfileEntryClick } from './track-profile-entry-click';

const SERVICE_CHAT = personalChatRoute(settings.serviceImUserId);

/** Gives what a press on an entry does; `open` gets those that are pages of the profile. */
export function useEntryPress(open: (key: ProfileKey) => void) {
  const openOnce = useOpenOnce();
  return (key: ProfileKey) => {
    trackProfileEntryClick(key);
    if (key !== 'onlineService') return open(key);
    trackEvent(AnalyticsEvent.CustomerService);
    openOnce(SERVICE_CHAT);
  };
}
