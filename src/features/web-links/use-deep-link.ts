import { useEffect } from 'react';
import { Linking } from 'react-native';
import { isPrivacyConsented } from '@/core/storage';
import { handleDeepLink } from './deep-link';
import { isAlipaySafepayCallback } from './system-path';

/** Links of this run. The browser's back button can make the root view anew, with the first link. */
const handled = new Set<string>();

/** Opens the pages that app links name: the link that started the app and every later one. */
export function useDeepLink() {
  useEffect(() => {
    let listening = true;

    function offer(url: string | null) {
      if (!listening || !url || !isPrivacyConsented()) return;
      if (isAlipaySafepayCallback(url) || handled.has(url)) return;
      handled.add(url);
      handleDeepLink(url);
    }

    Linking.getInitialURL().then(offer);
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // The router follows the same event and must move first, so that the page ends on top.
      setTimeout(offer, 0, url);
    });
    return () => {
      listening = false;
      subscription.remove();
    };
  }, []);
}
