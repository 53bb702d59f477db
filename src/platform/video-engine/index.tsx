import { createVideoPlayer, setVideoCacheSizeAsync, type VideoPlayer, VideoView } from 'expo-video';
import { StyleSheet, View } from 'react-native';
import type { VideoEngine, VideoEvents, VideoSurfaceProps } from './video-engine';

const CACHE_BYTES = 200 * 1024 * 1024;

/** Videos that play again and again are loaded once; the oldest make room for others. */
export async function prepareVideos(): Promise<void> {
  // The size can't change while any video is open. It stays what it was the last time.
  await setVideoCacheSizeAsync(CACHE_BYTES).catch(() => {});
}

export class Engine implements VideoEngine {
  readonly player: VideoPlayer;
  contentFit: 'contain' | 'cover' = 'contain';
  private listeners: { remove(): void }[] = [];
  private isReleased = false;

  constructor(address: string) {
    this.player = createVideoPlayer({ uri: address, useCaching: true });
    this.player.timeUpdateEventInterval = TIME_INTERVAL_S;
  }

  listen({ onReady, onPlayingChange, onTime, onError }: VideoEvents) {
    const { player } = this;
    const tellStatus = (status: VideoPlayer['status']) => {
      if (status === 'readyToPlay') onReady();
      // The system's own words are no Chinese.
      if (status === 'error') onError();
    };
    this.listeners = [
      player.addListener('statusChange', ({ status }) => tellStatus(status)),
      player.addListener('playingChange', ({ isPlaying }) => onPlayingChange(isPlaying)),
      player.addListener('timeUpdate', ({ currentTime }) => {
        if (player.playing) onTime(currentTime);
      }),
    ];
    queueMicrotask(() => {
      if (!this.isReleased) tellStatus(player.status);
    });
  }

  /** Counts from when it is shown. */
  setFilled(isFilled: boolean) {
    this.contentFit = isFilled ? 'cover' : 'contain';
  }

  setLooping(isLooping: boolean) {
    this.player.loop = isLooping;
  }

  play() {
    this.player.play();
  }

  pause() {
    this.player.pause();
  }

  /** The player tells no end of a seek: it is there once it is ready near the place. */
  async seek(seconds: number): Promise<boolean> {
    // At its very end a video that repeats is at its start again.
    const target = Math.max(0, Math.min(seconds, this.getDuration() - BEFORE_END_S));
    this.player.currentTime = target;
    for (let waited = 0; waited < LONGEST_SEEK_MS; waited += SEEK_STEP_MS) {
      await new Promise((resolve) => setTimeout(resolve, SEEK_STEP_MS));
      if (this.isReleased || this.player.status === 'error') return false;
      const distance = Math.abs(this.player.currentTime - target);
      if (this.player.status === 'readyToPlay' && distance < NEAR_S) return true;
    }
    return false;
  }

  getDuration() {
    return this.player.duration || 0;
  }

  getTime() {
    return this.player.currentTime;
  }

  release() {
    this.isReleased = true;
    for (const listener of this.listeners) listener.remove();
    this.player.release();
  }
}

/** Where a video shows. */
export function VideoSurface({ engine, style, onLoad }: VideoSurfaceProps<Engine>) {
  return (
    <View onLayout={onLoad} style={style}>
      {engine && (
        <VideoView
          contentFit={engine.contentFit}
          nativeControls={false}
          player={engine.player}
          style={StyleSheet.absoluteFill}
          // The other kind of Android's surfaces neither dims nor takes rounded corners.
          surfaceType="textureView"
        />
      )}
    </View>
  );
}

const TIME_INTERVAL_S = 0.25;
const SEEK_STEP_MS = 50;
const LONGEST_SEEK_MS = 10_000;
const NEAR_S = 0.5;
const BEFORE_END_S = 0.1;
