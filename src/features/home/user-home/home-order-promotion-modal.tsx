/*
 * Shows the order promotion as artwork in a modal window, with one button that leads to the order
 * form and one that closes it. The inner component is mounted only while `visible` is true, so
 * each showing starts with fresh hooks and plays the opening again. The artwork's width follows
 * from the free space, and the order button is placed in percent of it, so the two scale together.
 * The parent owns the visibility; closing means calling `onClose`.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openPage } from '@/core/navigation/open-page';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { useAppHeight, useAppWidth } from '@/platform/app-frame';
import { hasNativeDriver } from '@/platform/native-driver';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { homeImages } from '@/ui/images/home';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';

interface OpenPromotionProps {
  onClose: () => void;
}

export function HomeOrderPromotionModal({
  visible,
  ...props
}: OpenPromotionProps & { visible: boolean }) {
  return visible ? <OpenPromotion {...props} /> : null;
}

function OpenPromotion({ onClose }: OpenPromotionProps) {
  const guard = useNavigationGuard();
  const width = useArtworkWidth();
  const { opacity, scale } = useOpening();
  // Leaving the page closes the promotion too, so it isn't still open when the user comes back.
  useCloseWithPage(onClose);

  const order = () =>
    guard(() => {
      // The window is told to close first and the page opens in the next frame, so that the two
      // don't fall together. The guard around both keeps a second press from opening another form.
      onClose();
      requestAnimationFrame(() => openPage('/user/create-order'));
    });

  return (
    <ModalWindow label="作业订单活动" onRequestClose={onClose}>
      <Animated.View style={[styles.scrim, { opacity }]}>
        <Animated.View style={{ transform: [{ scale }] }}>
          <View style={{ width, aspectRatio: ARTWORK.width / ARTWORK.height }}>
            <Picture
              accessibilityLabel="作业订单活动：单单立返，下单即返，福利不停"
              contentFit="contain"
              source={homeImages.imgPopUpNotification}
              style={StyleSheet.absoluteFill}
            />
            <PressArea aria-label="立即下单" onPress={order} style={styles.order}>
              <Picture
                contentFit="contain"
                source={homeImages.imgActImmediatelyButton}
                style={StyleSheet.absoluteFill}
              />
            </PressArea>
          </View>
          <PressArea
            aria-label="关闭作业订单活动弹窗"
            hitSlop={8}
            onPress={onClose}
            style={styles.close}
          >
            <Picture source={homeImages.imgCancelButton} style={styles.closeIcon} />
          </PressArea>
        </Animated.View>
      </Animated.View>
    </ModalWindow>
  );
}

/** Leaves room for the close button below the artwork. */
function useArtworkWidth(): number {
  const { top, bottom } = useSafeAreaInsets();
  const freeHeight = useAppHeight() - top - bottom - 56;
  // Keeps the width between 280 and 430: an app width of 390 gives 350, one of 300 gives 280, and
  // one of 1000 gives 430.
  const width = Math.min(Math.max(useAppWidth() - 40, 280), 430);
  // On a low screen the height decides. With a free height of 344, a width of 350 would need about
  // 411, so it shrinks to about 293. A free height of 0 or less can't give a usable width and is
  // ignored.
  return freeHeight > 0 ? Math.min(width, (freeHeight * ARTWORK.width) / ARTWORK.height) : width;
}

function useOpening() {
  // The state initialisers create each animated value once and keep it across renders; a value
  // made during each render would lose its progress.
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.94));
  useEffect(() => {
    const end = { toValue: 1, useNativeDriver: hasNativeDriver };
    const opening = Animated.parallel([
      Animated.timing(opacity, { ...end, duration: 220 }),
      Animated.spring(scale, { ...end, damping: 18, stiffness: 220 }),
    ]);
    opening.start();
    // Ends both animations if the window goes away before they are done.
    return () => opening.stop();
  }, [opacity, scale]);
  return { opacity, scale };
}

/**
 * The button's offsets are measured in the same units as this size, so a `left` of 192 out of 750
 * becomes 25.6%.
 */
const ARTWORK = { width: 750, height: 880 };
const percentOf = (whole: number, part: number) => `${(part / whole) * 100}%` as const;

const styles = StyleSheet.create({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.62)',
  },
  order: {
    position: 'absolute',
    top: percentOf(ARTWORK.height, 616),
    left: percentOf(ARTWORK.width, 192),
    width: percentOf(ARTWORK.width, 366),
    height: percentOf(ARTWORK.height, 100),
  },
  close: {
    width: 48,
    height: 48,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 32, height: 32 },
});
