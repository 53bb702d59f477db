import { type ReactNode, useEffect, useState } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { useAppWidth } from '@/platform/app-frame';
import { FreeTapArea } from '@/platform/free-taps';
import { MotionView, slideTo, useMotionStyle, useMotionValue } from '@/platform/motion';
import { FADE_MS, ModalWindow } from '@/ui/dialog/modal-window';

interface OverlayProps {
  /** What screen readers call the layer. */
  label: string;
  isVisible: boolean;
  /** That of content which fills the window. */
  tone?: 'dark';
  /** The person has dismissed it, or tapped content that no control takes. */
  onClose: () => void;
  /**
   * Lays out the content. A bottom padding of its own takes the place of the safe area's. With an
   * opacity of 0 the open layer can neither be seen nor pressed.
   */
  style?: StyleProp<ViewStyle>;
  /** Fades in and out; without it the content comes up from below, and goes at once. */
  animationType?: 'fade';
  children: ReactNode;
}

/** A layer over the whole window. */
export function Overlay({ isVisible, ...layer }: OverlayProps) {
  const isLeaving = useLeaving(isVisible) && layer.animationType === 'fade';
  return isVisible || isLeaving ? <OverlayWindow {...layer} isLeaving={isLeaving} /> : null;
}

/** For as long as a layer fades out. */
function useLeaving(isVisible: boolean): boolean {
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible && !wasVisible) setWasVisible(true);
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(() => setWasVisible(false), FADE_MS);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return wasVisible && !isVisible;
}

interface OverlayWindowProps extends Omit<OverlayProps, 'isVisible'> {
  isLeaving: boolean;
}

function OverlayWindow({
  label,
  tone,
  onClose,
  style,
  animationType,
  isLeaving,
  children,
}: OverlayWindowProps) {
  const width = useAppWidth();
  const { bottom } = useSafeAreaInsets();
  const motion = useRise(animationType === 'fade' ? 0 : RISE);
  const isOpening = useOpening();
  const isClear = StyleSheet.flatten(style)?.opacity === 0;
  useCloseWithPage(onClose);

  return (
    <ModalWindow
      fade
      isLeaving={isLeaving}
      label={label}
      onRequestClose={() => onClose()}
      tone={tone}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.layer, isOpening && styles.opening, isClear && styles.clear]}
      >
        <FreeTapArea onTap={() => onClose()}>
          <MotionView
            motion={motion}
            style={[styles.content, { width }, bottom > 0 && { paddingBottom: bottom }, style]}
          >
            {children}
          </MotionView>
        </FreeTapArea>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

function useRise(distance: number) {
  const below = useMotionValue(distance);
  useEffect(() => slideTo(below, 0, RISE_MS), [below]);
  return useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateY: below.value }] };
  });
}

function useOpening(): boolean {
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), OPENING_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOpening;
}

const RISE = 240;
const RISE_MS = 260;
/** The second press of a double press that opened the layer comes within this time, and must meet nothing. */
const OPENING_PRESS_MS = 300;

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  opening: { pointerEvents: 'none' },
  clear: { opacity: 0, pointerEvents: 'none' },
  content: { flex: 1, alignSelf: 'center' },
});
