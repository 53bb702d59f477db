import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useImperativeHandle, useRef } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { isAlmostOver, type VideoProps, type VideoStatus } from './video-props';

export type { VideoHandle, VideoStatus } from './video-props';

/** Fills its parent. Plays once, with sound. */
export function Video({
  url,
  contentFit,
  hasControls,
  staysInPage = false,
  onStatusChange,
  onPlayingChange,
  onEnd,
  ref,
}: VideoProps) {
  const isInOwnWindow = useRef(false);
  const isFullScreen = useRef(false);
  /** Nobody has paused it while it was loaded anew. */
  const isWanted = useRef(false);
  const player = useVideoPlayer(url || null, (created) => {
    created.loop = false;
    created.muted = false;
    created.bufferOptions = UNTIL_PLAYED;
  });

  useImperativeHandle(
    ref,
    () => ({
      async play() {
        isWanted.current = true;
        if (player.status === 'error') await player.replaceAsync(url);
        if (!isWanted.current) return;
        if (isAlmostOver(player.currentTime, player.duration)) player.currentTime = 0;
        player.bufferOptions = {};
        player.play();
      },
      pause() {
        isWanted.current = false;
        // Android counts the app as covered while a video fills the screen. Once it really is, the
        // library itself holds such a video.
        const isInSight = isFullScreen.current && AppState.currentState === 'background';
        if (!isInOwnWindow.current && !isInSight) player.pause();
      },
    }),
    [player, url],
  );

  useEventListener(player, 'statusChange', ({ status }) => onStatusChange?.(STATUSES[status]));
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));

  // At its end a player only plays again from a place before it.
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    player.currentTime = 0;
    onEnd?.();
  });

  return (
    <VideoView
      allowsPictureInPicture={!staysInPage}
      contentFit={contentFit}
      fullscreenOptions={{ enable: true }}
      nativeControls={hasControls}
      onFullscreenEnter={() => {
        isFullScreen.current = true;
        console.log('Video entered full screen');
      }}
      onFullscreenExit={() => {
        isFullScreen.current = false;
        console.log('Video left full screen');
      }}
      onPictureInPictureStart={() => {
        isInOwnWindow.current = true;
      }}
      onPictureInPictureStop={() => {
        isInOwnWindow.current = false;
      }}
      player={player}
      style={StyleSheet.absoluteFill}
      // The other kind of Android's surfaces neither dims nor takes rounded corners.
      surfaceType="textureView"
    />
  );
}

const STATUSES: Record<VideoPlayerStatus, VideoStatus> = {
  idle: 'loading',
  loading: 'loading',
  readyToPlay: 'ready',
  error: 'failed',
};

/** Videos that only scroll by load no more than their beginning. */
const UNTIL_PLAYED = { preferredForwardBufferDuration: 1 };
