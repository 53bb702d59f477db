/*
 * Stacks the tap area, the sign, the heart and the progress bar over the video. Sign and heart let
 * touches through to the tap area; the bar comes last, so touches on its strip are its own.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { CentreIcon } from './centre-icon';
import { useHeartBurst } from './heart-burst';
import { ProgressBar } from './progress-bar';
import { useTaps } from './use-taps';
import type { Playback } from './use-vod-player';

interface PlayerControlsProps {
  playback: Playback;
  active: boolean;
  isPaused: boolean;
  onTogglePause: () => void;
  onDoubleTap?: () => void;
}

/** A tap holds the video or lets it go on; the strip at the bottom moves it elsewhere. */
export function PlayerControls({
  playback,
  active,
  isPaused,
  onTogglePause,
  onDoubleTap,
}: PlayerControlsProps) {
  const { burst, heart } = useHeartBurst();
  // A double tap shows the heart even when no `onDoubleTap` is given.
  const tap = useTaps(onTogglePause, () => {
    burst();
    onDoubleTap?.();
  });
  return (
    <>
      <PressArea
        aria-label={isPaused ? '播放视频' : '暂停视频'}
        onPress={tap}
        pressedOpacity={1}
        style={StyleSheet.absoluteFill}
      />
      <CentreIcon active={active} isPaused={isPaused} />
      {heart}
      <ProgressBar playback={playback} />
    </>
  );
}
