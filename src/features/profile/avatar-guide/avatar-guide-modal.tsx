/*
 * Shows the guide in a modal window, with the avatar left clear in the backdrop and the card
 * placed by it. OpenGuide measures its own root and then the avatar, and draws backdrop and card
 * from these two results. Until they are there, the window's size stands in for the root's, and
 * the card sits in the middle.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { AvatarGuideBackdrop } from './avatar-guide-backdrop';
import { AvatarGuideContent } from './avatar-guide-content';
import { placeCard, type Rect, type Size } from './place-guide';

interface OpenGuideProps {
  /** The avatar that the guide points at. */
  targetRef: RefObject<View | null>;
  onDismiss: () => void;
  onUpload: () => void;
}

export function AvatarGuideModal({ visible, ...props }: OpenGuideProps & { visible: boolean }) {
  // Unmounting instead of hiding drops the old measurements and cancels a waiting frame or timer,
  // so each opening starts afresh.
  return visible ? <OpenGuide {...props} /> : null;
}

function OpenGuide({ targetRef, onDismiss, onUpload }: OpenGuideProps) {
  const root = useRef<View>(null);
  const window = useWindowDimensions();
  const [size, setSize] = useState<Size>();
  const [target, setTarget] = useState<Rect>();

  // The avatar's position on the page is turned into one within the root, where backdrop and card
  // are drawn: with the root at y 24 and the avatar at 128, y becomes 104.
  const measure = useEffectEvent(() => {
    root.current?.measureInWindow((rootX, rootY, width, height) => {
      // A view without a size isn't laid out yet; skipping it keeps the last good measurement.
      if (width > 0 && height > 0) setSize({ width, height });
      targetRef.current?.measure((_x, _y, width, height, pageX, pageY) => {
        if (width > 0 && height > 0)
          setTarget({ x: pageX - rootX, y: pageY - rootY, width, height });
      });
    });
  });

  // Phones may still be laying the page out when the window opens.
  useEffect(() => {
    // Two more tries besides onLayout, which fires for the root but not when the avatar behind it
    // moves.
    const frame = requestAnimationFrame(() => measure());
    const timer = setTimeout(() => measure(), SETTLE_MS);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);

  const { width, height } = size ?? window;
  return (
    <ModalWindow fade label="上传头像提示" onRequestClose={onDismiss}>
      <View collapsable={false} onLayout={() => measure()} ref={root} style={styles.root}>
        <AvatarGuideBackdrop height={height} targetRect={target} width={width} />
        <View style={[styles.card, placeCard({ width, height }, target)]}>
          <AvatarGuideContent onDismiss={onDismiss} onUpload={onUpload} />
        </View>
      </View>
    </ModalWindow>
  );
}

const SETTLE_MS = 120;

const styles = StyleSheet.create({
  root: { flex: 1 },
  card: { position: 'absolute' },
});
