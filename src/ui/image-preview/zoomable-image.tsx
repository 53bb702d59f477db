/*
 * Draws one page of the preview: a picture that can be zoomed and moved, with notes for loading
 * and failure. Gestures change the motion values from useZoom, and the animated frame reads them,
 * so fingers move the picture without a new drawing by React. React state holds only how the
 * loading went. Layout effects carry the page size, the picture's size and the active flag over
 * into the motion values.
 */
import { memo, useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MotionView, useMotionStyle } from '@/platform/motion';
import { ZoomGestureArea } from '@/platform/zoom-gestures';
import { Picture } from '@/ui/picture';
import { LoadFailure, LoadingNote } from './page-overlays';
import { resetZoom, useZoom } from './zoom';
import { createZoomActions } from './zoom-actions';
import { fitInside, type Size } from './zoom-numbers';

interface ZoomableImageProps {
  /** Whether this is the page on screen. */
  active: boolean;
  index: number;
  uri: string;
  /**
   * Another object counts as another size and resets the zoom, even when its numbers are equal.
   */
  viewport: Size;
  onClose: () => void;
  onLongPress: (uri: string) => void;
  /** Whether the pages must stay where they are, because this one is zoomed or being pinched. */
  onScrollLockChange: (index: number, locked: boolean) => void;
}

/** One page. Its functions must stay the same, or a drawing would cut a gesture short. */
export const ZoomableImage = memo(function ZoomableImage({
  active,
  index,
  uri,
  viewport,
  onClose,
  onLongPress,
  onScrollLockChange,
}: ZoomableImageProps) {
  /** The loaded picture's own size. */
  const [pixels, setPixels] = useState<Size>();
  const [failed, setFailed] = useState(false);
  // Serves as the picture's key: a new number mounts a new Picture, which starts loading afresh.
  const [reloadCount, setReloadCount] = useState(0);
  const zoom = useZoom(viewport);
  const { scale, translateX, translateY, base } = zoom;

  // Kept between drawings; only another callback, uri or index makes new actions.
  const actions = useMemo(
    () =>
      createZoomActions(zoom, {
        onClose,
        onLongPress: () => onLongPress(uri),
        onLockChange: (locked) => onScrollLockChange(index, locked),
      }),
    [zoom, index, uri, onClose, onLongPress, onScrollLockChange],
  );

  // Jumps back to scale 1 and also frees the pages, since resetZoom itself reports nothing to
  // them.
  const reset = useCallback(() => {
    resetZoom(zoom);
    onScrollLockChange(index, false);
  }, [zoom, index, onScrollLockChange]);

  // A page that leaves the screen is back at rest before it can be shown again.
  useLayoutEffect(() => {
    if (!active) reset();
  }, [active, reset]);

  // Offsets that were right for the old page size could lie out of bounds in the new one, so the
  // zoom starts over.
  useLayoutEffect(() => {
    zoom.viewport.value = viewport;
    reset();
  }, [zoom, viewport, reset]);

  // Until the size is known the frame fills the page. A picture of 1600 by 400 in a page of 400 by
  // 800 then gets a frame of 400 by 100, from which the pan bounds are counted.
  useLayoutEffect(() => {
    zoom.base.value = pixels ? fitInside(pixels, viewport) : viewport;
  }, [zoom, pixels, viewport]);

  // The translations stand before the scale, so they count in points of the page and aren't
  // multiplied by it. The bounds and pinch sums rely on that.
  const frame = useMotionStyle(() => {
    'worklet';
    return {
      width: base.value.width,
      height: base.value.height,
      transform: [
        { translateX: translateX.value },
        { translateY: translateY.value },
        { scale: scale.value },
      ],
    };
  });

  // pixels is undefined after an error, so clearing failed brings the loading note back.
  function reload() {
    setFailed(false);
    setReloadCount((count) => count + 1);
  }

  return (
    <View style={viewport}>
      <ZoomGestureArea actions={actions} style={styles.page}>
        {/* Fingers belong to the page: the browser would offer its own menu for a picture. */}
        <MotionView motion={frame} style={styles.frame}>
          <Picture
            accessibilityLabel="预览图片"
            accessible
            allowDownscaling={!active}
            cachePolicy="memory-disk"
            contentFit="contain"
            key={reloadCount}
            onError={() => {
              // Without this a size from an earlier load would remain and hide the loading note
              // during a reload.
              setPixels(undefined);
              setFailed(true);
            }}
            onLoad={({ source }) => {
              // Sets off the effect that fits the frame to the picture.
              setPixels(source);
              setFailed(false);
            }}
            priority={active ? 'high' : 'normal'}
            source={uri}
            style={styles.picture}
            transition={80}
          />
        </MotionView>
      </ZoomGestureArea>
      {active && failed ? <LoadFailure onReload={reload} /> : null}
      {active && !failed && !pixels ? <LoadingNote /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  frame: { pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
