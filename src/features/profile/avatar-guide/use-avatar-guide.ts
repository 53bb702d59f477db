import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent, useState } from 'react';
import { waitForSplashEnd } from '@/core/splash';
import { checkAvatarGuide, dismissAvatarGuide } from '@/services/api/profile';

interface AvatarGuideOptions {
  isLoggedIn: boolean;
  /** Brings the avatar to where the guide can point at it. */
  showAvatar: () => void;
  openUpload: () => void;
}

/** Asks the server each time the screen comes to the front, until the person went to upload a picture. */
export function useAvatarGuide({ isLoggedIn, showAvatar, openUpload }: AvatarGuideOptions) {
  const [visible, setVisible] = useState(false);
  const [handedOver, setHandedOver] = useState(false);
  const asks = isLoggedIn && !handedOver;

  const show = useEffectEvent(() => {
    showAvatar();
    setVisible(true);
  });

  useFocusEffect(
    useCallback(() => {
      if (!asks) return;
      let inFront = true;
      Promise.all([checkAvatarGuide(), waitForSplashEnd()]).then(
        ([due]) => due && inFront && show(),
        () => undefined,
      );
      return () => {
        inFront = false;
        setVisible(false);
      };
    }, [asks]),
  );

  return {
    visible,
    dismiss() {
      setVisible(false);
      dismissAvatarGuide().catch(() => undefined);
    },
    upload() {
      setHandedOver(true);
      setVisible(false);
      openUpload();
    },
  };
}
