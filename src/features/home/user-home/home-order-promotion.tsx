import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { waitForSplashEnd } from '@/core/splash';
import { checkShowAlert } from '@/services/api/profile';
import { HomeOrderPromotionModal } from './home-order-promotion-modal';

/** Asks on each visit of the tab whether the promotion is to show, and shows it. */
export function HomeOrderPromotion() {
  const [visible, setVisible] = useState(false);
  const close = useCallback(() => setVisible(false), []);

  useFocusEffect(
    useCallback(() => {
      let inFront = true;

      async function showIfDue() {
        await waitForSplashEnd();
        await new Promise((done) => setTimeout(done, SETTLE_MS));
        if (inFront && (await checkShowAlert()) && inFront) setVisible(true);
      }

      // Nobody misses it.
      showIfDue().catch(() => undefined);
      return () => {
        inFront = false;
      };
    }, []),
  );

  return <HomeOrderPromotionModal onClose={close} visible={visible} />;
}

/** People get to see the home first. */
const SETTLE_MS = 3500;
