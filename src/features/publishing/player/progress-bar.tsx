/*
 * Draws the strip at the bottom of the video and turns touches on it into places from 0 to 1.
 * Those go to `useProgress`, whose `shown` moves the fill and the thumb through motion styles.
 * While a drag lasts the track is thicker and the thumb is mounted.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MotionView, useMotionStyle } from '@/platform/motion';
import { useOwnTouches } from '@/platform/own-touches';
import { sliderSteps } from '@/platform/slider-steps';
import { palette } from '@/ui/theme';
import { useProgress } from './use-progress';
import type { Playback } from './use-vod-player';

/** A press or a drag anywhere on the strip moves the video there. */
export function ProgressBar({ playback }: { playback: Playback }) {
  const { shown, percent, isDragging, startDrag, drag, endDrag, step } = useProgress(playback);
  // Stays 0 until the first layout. A touch before that starts no drag, as its place would be
  // divided by 0.
  const [width, setWidth] = useState(0);
  const strip = useRef<View>(null);
  const { bottom } = useSafeAreaInsets();
  useOwnTouches(strip);
  const fill = useMotionStyle(() => {
    'worklet';
    // The fill is as wide as the strip and is pushed to the left: at 0.4 of 300 it moves by -180,
    // which leaves 120 in sight. The track cuts off the rest.
    return { transform: [{ translateX: (shown.value - 1) * width }] };
  });
  const thumb = useMotionStyle(() => {
    'worklet';
    // At 0.4 of 300 the thumb moves by 120.
    return { transform: [{ translateX: shown.value * width }] };
  });

  /** The drawing inside takes no touches, so places are those of the strip. */
  const ratioAt = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.locationX / width;

  // A touch with more than one finger doesn't start a drag, and a parent that asks for a running
  // one is refused. If it is taken away all the same, `endDrag(true)` marks it as cut off. A
  // finger beyond the strip's ends gives a ratio below 0 or above 1, which is passed on as it is.
  return (
    <View
      {...sliderSteps(step)}
      accessibilityHint="点按或左右拖动以调整播放位置"
      aria-label="视频播放进度"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onResponderGrant={(event) => width > 0 && startDrag(ratioAt(event))}
      onResponderMove={(event) => drag(ratioAt(event))}
      onResponderRelease={() => endDrag()}
      onResponderTerminate={() => endDrag(true)}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={({ nativeEvent }) => nativeEvent.touches.length <= 1}
      ref={strip}
      role="slider"
      style={[styles.strip, { bottom }]}
    >
      <View style={[styles.track, isDragging && styles.thick]}>
        <MotionView motion={fill} style={styles.fill} />
      </View>
      {isDragging && <MotionView motion={thumb} style={styles.thumb} />}
    </View>
  );
}

/**
 * Half of it is the thumb's negative `left`, so its centre and not its edge stands at the place
 * shown.
 */
const THUMB_SIZE = 14;

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    right: 0,
    left: 0,
    height: 32,
    justifyContent: 'center',
  },
  track: {
    height: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.28)',
    pointerEvents: 'none',
  },
  thick: { height: 4 },
  fill: { flex: 1, backgroundColor: palette.white },
  thumb: {
    position: 'absolute',
    left: -THUMB_SIZE / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: palette.white,
    pointerEvents: 'none',
  },
});
