// The browser's own element: the library would load something of every video that scrolls by, and leave
// the failures of `play` unhandled.
import { type CSSProperties, useEffect, useImperativeHandle, useRef } from 'react';
import { isAlmostOver, type VideoProps } from './video-props';

export type { VideoHandle, VideoStatus } from './video-props';

/** Fills its parent. Plays once, with sound. */
export function Video({
  url,
  contentFit,
  hasControls,
  hasCover,
  staysInPage = false,
  onStatusChange,
  onPlayingChange,
  onEnd,
  ref,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(
    ref,
    () => ({
      async play() {
        const element = video.current;
        if (!element) return;
        // One that has failed, as in a dead spot, tries again only when it is told to.
        if (element.error) element.load();
        if (isAlmostOver(element.currentTime, element.duration)) element.currentTime = 0;
        try {
          await element.play();
        } catch (error) {
          const isHeld = error instanceof DOMException && error.name === 'AbortError';
          if (!isHeld) throw error;
        }
      },
      pause() {
        if (document.pictureInPictureElement !== video.current) video.current?.pause();
      },
    }),
    [],
  );

  useEffect(() => {
    const element = video.current;
    const log = () =>
      console.log(
        document.fullscreenElement ? 'Video entered full screen' : 'Video left full screen',
      );
    element?.addEventListener('fullscreenchange', log);
    return () => element?.removeEventListener('fullscreenchange', log);
  }, []);

  return (
    // biome-ignore lint/a11y/useMediaCaption: people's own videos have no captions.
    <video
      controls={hasControls}
      disablePictureInPicture={!hasControls || staysInPage}
      onCanPlay={() => onStatusChange?.('ready')}
      onEnded={onEnd}
      onError={() => {
        onStatusChange?.('failed');
        onPlayingChange?.(false);
      }}
      onLoadStart={() => onStatusChange?.('loading')}
      onPause={() => onPlayingChange?.(false)}
      onPlaying={() => {
        onStatusChange?.('ready');
        onPlayingChange?.(true);
      }}
      onSuspend={() => onStatusChange?.('ready')}
      onWaiting={() => {
        onStatusChange?.('loading');
        onPlayingChange?.(false);
      }}
      playsInline
      preload={hasCover ? 'none' : 'metadata'}
      ref={video}
      src={url || undefined}
      style={{ ...FILL, objectFit: contentFit }}
    />
  );
}

const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
