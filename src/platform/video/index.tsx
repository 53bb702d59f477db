import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { isAlmostOver, type VideoProps } from './video-props';

export type { VideoHandle } from './video-props';

/** Fills its parent. Plays once, with sound. */
export function Video({ url, contentFit, hasControls, onPlayingChange, onEnd, ref }: VideoProps) {
  const isInOwnWindow = useRef(false);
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
        if (!isInOwnWindow.current) player.pause();
      },
    }),
    [player, url],
  );

  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));

  // At its end a player only plays again from a place before it.
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    player.currentTime = 0;
    onEnd?.();
  });

  return (
    <VideoView
      allowsPictureInPicture
      contentFit={contentFit}
      fullscreenOptions={{ enable: true }}
      nativeControls={hasControls}
      onFullscreenEnter={() => console.log('Video entered full screen')}
      onFullscreenExit={() => console.log('Video left full screen')}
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

/** Videos that only scroll by load no more than their beginning. */
const UNTIL_PLAYED = { preferredForwardBufferDuration: 1 };
