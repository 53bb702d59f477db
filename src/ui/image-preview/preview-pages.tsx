/*
 * Holds the state of an open preview: which page is current and which page has locked the
 * scrolling. `PageStrip` reports both, and the current index then drives the counter, the lock and
 * the loading ahead. The close button calls `onClose` directly, while closing from within the
 * strip goes through `useCloseByTap`.
 */
import X from 'lucide-react-native/icons/x';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GestureRoot } from '@/platform/gesture-root';
import { loadAhead } from '@/platform/image';
import { IconButton } from '@/ui/icon-button';
import { palette, radii, spacing, typography } from '@/ui/theme';
import { PageStrip } from './page-strip';
import { useCloseByTap } from './use-close-by-tap';

interface PreviewPagesProps {
  images: string[];
  initialIndex: number;
  onClose: () => void;
}

export function PreviewPages({ images, initialIndex, onClose }: PreviewPagesProps) {
  // `initialIndex` counts only at mount, so another set needs a new `key`, which
  // `ImagePreviewSheet` gives it.
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  // An index instead of a flag, so that a lock left behind by another page does not hold the
  // current one.
  const [lockedIndex, setLockedIndex] = useState<number>();
  const { width, height } = useWindowDimensions();
  // Stays the same object until the window changes size, so the pages do not get a new `viewport`
  // at each render.
  const viewport = useMemo(() => ({ width, height }), [width, height]);
  const insets = useSafeAreaInsets();
  const closeByTap = useCloseByTap(onClose);

  // Only the page that holds the lock can release it. If page 2 locks after page 1, a late release
  // from page 1 leaves the lock with page 2.
  const changeLock = useCallback((index: number, locked: boolean) => {
    setLockedIndex((last) => {
      if (locked) return index;
      return last === index ? undefined : last;
    });
  }, []);

  useEffect(() => {
    // Takes the current picture and its neighbours. The start must not go below 0, since `slice`
    // counts negative numbers from the end: with three pictures at index 0, `slice(-1, 2)` would
    // be empty.
    loadAhead(images.slice(Math.max(0, currentIndex - 1), currentIndex + 2));
  }, [images, currentIndex]);

  // The insets have a lower bound, so the controls keep off the edge on screens without any: the
  // button is then 12 from the top and the footer 20 from the bottom.
  return (
    <GestureRoot style={styles.backdrop}>
      <PageStrip
        currentIndex={currentIndex}
        images={images}
        locked={lockedIndex === currentIndex}
        onClose={closeByTap}
        onCurrentIndexChange={setCurrentIndex}
        onScrollLockChange={changeLock}
        viewport={viewport}
      />
      <IconButton
        color={palette.white}
        icon={X}
        label="关闭图片预览"
        onPress={onClose}
        style={[styles.close, { top: Math.max(insets.top, 8) + 4 }]}
      />
      <View style={[styles.footer, { bottom: Math.max(insets.bottom, 12) + 8 }]}>
        {images.length > 1 ? (
          <Text aria-live="polite" style={[styles.note, styles.counter]}>
            {currentIndex + 1} / {images.length}
          </Text>
        ) : null}
        <Text style={styles.note}>双击或双指缩放 · 长按保存</Text>
      </View>
    </GestureRoot>
  );
}

/** Readable on white pictures too. */
const SHADE = 'rgba(18, 18, 22, 0.56)';

/**
 * The footer lets touches through, so a swipe or a pinch that starts on it still reaches the
 * picture.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: '#000' },
  close: {
    position: 'absolute',
    right: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: SHADE,
  },
  footer: {
    position: 'absolute',
    right: 0,
    left: 0,
    alignItems: 'center',
    gap: spacing.xs,
    pointerEvents: 'none',
  },
  note: {
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
    borderRadius: radii.pill,
    backgroundColor: SHADE,
    color: 'rgba(255, 255, 255, 0.78)',
    fontSize: typography.footnote,
    lineHeight: 18,
  },
  counter: {
    color: palette.white,
    fontSize: typography.secondary,
    fontVariant: ['tabular-nums'],
    fontWeight: '600',
  },
});
