import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { waitForSplashEnd } from '@/core/splash';
import { checkShowAlert } from '@/services/api/profile';
import { HomeOrderPromotionModal } from './home-order-promotion-modal';
import { isWindowOpen, waitForCalm } from './wait-for-calm';

/** Asks on each visit of the tab whether the promotion is to show, and shows it. */
export function HomeOrderPromotion() {
  const [visible, setVisible] = useState(false);
  const close = useCallback(() => setVisible(false), []);

  useFocusEffect(
    useCallback(() => {
      let inFront = true;

      async function showIfDue() {
        await waitForSplashEnd();
        await waitForCalm(SETTLE_MS);
        if (!inFront || !(await checkShowAlert())) return;
        if (isWindowOpen()) await waitForCalm(SETTLE_MS);
        if (inFront) setVisible(true);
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

/** People get to see the home first, also when a dialog has covered it. */
const SETTLE_MS = 3500;
