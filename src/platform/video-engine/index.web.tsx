import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoEngine, VideoEvents, VideoSurfaceProps } from './video-engine';

/** Browsers without this format exist, such as Chromium without the vendors' codecs. */
export async function prepareVideos(): Promise<void> {
  if (!document.createElement('video').canPlayType('video/mp4; codecs="avc1.42E01E"')) {
    throw new Error('当前浏览器无法播放视频');
  }
}

export class Engine implements VideoEngine {
  readonly element = document.createElement('video');
  private readonly life = new AbortController();
  private isToPlay = false;

  constructor(address: string) {
    const { element } = this;
    element.playsInline = true;
    element.preload = 'auto';
    element.src = address;
    element.style.cssText = 'width: 100%; height: 100%';
  }

  listen({ onReady, onPlayingChange, onTime, onError }: VideoEvents) {
    const { element } = this;
    const hear = (names: string, handle: () => void) => {
      for (const name of names.split(' ')) {
        element.addEventListener(name, handle, { signal: this.life.signal });
      }
    };
    // iPhones load no picture before the first play, and stop after the beginning of the file.
    const tellReady = () => {
      const isLoading = element.networkState === element.NETWORK_LOADING;
      const enough = isLoading ? element.HAVE_CURRENT_DATA : element.HAVE_METADATA;
      if (element.readyState >= enough) onReady();
    };
    hear('loadeddata suspend', tellReady);
    hear('playing', () => onPlayingChange(true));
    hear('pause', () => onPlayingChange(false));
    hear('timeupdate', () => {
      if (!element.paused) onTime(element.currentTime);
    });
    const tellError = () => onError(element.error?.code);
    hear('error', tellError);
    queueMicrotask(() => {
      if (this.life.signal.aborted) return;
      if (element.error) tellError();
      else tellReady();
    });
  }

  setFilled(isFilled: boolean) {
    this.element.style.objectFit = isFilled ? 'cover' : 'contain';
  }

  setLooping(isLooping: boolean) {
    this.element.loop = isLooping;
  }

  play() {
    this.isToPlay = true;
    this.element.muted = false;
    this.element.play().catch((error: unknown) => {
      // A pause or the next video came first, or the error event tells what is wrong.
      const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
      if (isRefused && this.isToPlay) this.playMuted();
    });
  }

  /** No browser lets a page make a sound that nobody has touched yet. */
  private playMuted() {
    const { element } = this;
    element.muted = true;
    // Even that is refused to save power; then the video waits for a press, as after a pause.
    element.play().catch(() => {});
    const heard = new AbortController();
    // The browser stops a video whose sound comes with a swipe or Escape: such a start is silent again.
    const turnSoundOn = () => {
      heard.abort();
      if (this.isToPlay) this.play();
    };
    this.life.signal.addEventListener('abort', () => heard.abort(), { signal: heard.signal });
    for (const touch of ['pointerup', 'touchend', 'keydown']) {
      window.addEventListener(touch, turnSoundOn, { capture: true, signal: heard.signal });
    }
  }

  pause() {
    this.isToPlay = false;
    this.element.pause();
  }

  seek(seconds: number): Promise<boolean> {
    const { element } = this;
    if (element.readyState === element.HAVE_NOTHING) return Promise.resolve(false);
    return new Promise((resolve) => {
      const ended = new AbortController();
      const endWith = (hasArrived: boolean) => () => {
        ended.abort();
        resolve(hasArrived);
      };
      element.addEventListener('seeked', endWith(true), { signal: ended.signal });
      for (const failure of ['error', 'emptied']) {
        element.addEventListener(failure, endWith(false), { signal: ended.signal });
      }
      element.currentTime = seconds;
    });
  }

  getDuration() {
    const { duration } = this.element;
    return Number.isFinite(duration) ? duration : 0;
  }

  getTime() {
    return this.element.currentTime;
  }

  release() {
    const { element } = this;
    this.life.abort();
    this.pause();
    // Without these two the browser would keep what it has loaded.
    element.removeAttribute('src');
    element.load();
    element.remove();
  }
}

/** Where a video shows. */
export function VideoSurface({ engine, style, onLoad }: VideoSurfaceProps<Engine>) {
  const view = useRef<View>(null);
  const tellLoad = useEffectEvent(onLoad);
  useEffect(() => {
    tellLoad();
  }, []);
  useLayoutEffect(() => {
    const ground: unknown = view.current;
    if (engine && ground instanceof HTMLElement) ground.append(engine.element);
  }, [engine]);
  return <View ref={view} style={style} />;
}
