import { useEffect } from 'react';
import { Linking } from 'react-native';
import { handleDeepLink } from './deep-link';
import { followedLinks, isToFollow } from './system-path';

/** Opens the pages that app links name: the link that started the app and every later one. */
export function useDeepLink() {
  useEffect(() => {
    let listening = true;

    function offer(url: string | null) {
      if (!listening || !url || !isToFollow(url)) return;
      followedLinks.add(url);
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
