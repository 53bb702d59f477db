import type { StyleProp, ViewStyle } from 'react-native';

/** One loaded video, which loads and keeps its first picture whether or not it shows. */
export interface VideoEngine {
  /** Tells what happens, and soon what has happened already. */
  listen(events: VideoEvents): void;
  /** Crops the picture to its surface rather than leaving bars beside it. */
  setFilled(isFilled: boolean): void;
  setLooping(isLooping: boolean): void;
  play(): void;
  pause(): void;
  /** Tells whether the place was reached. */
  seek(seconds: number): Promise<boolean>;
  /** In seconds; 0 while it isn't known. */
  getDuration(): number;
  getTime(): number;
  /** Frees everything: the engine can't be used again. */
  release(): void;
}

export interface VideoEvents {
  /** The first picture can be shown. */
  onReady: () => void;
  onPlayingChange: (isPlaying: boolean) => void;
  /** Again and again while it plays. */
  onTime: (seconds: number) => void;
  onError: (code?: number) => void;
}

export interface VideoSurfaceProps<Engine> {
  /** What it shows; nothing at first. */
  engine?: Engine;
  style?: StyleProp<ViewStyle>;
  onLoad: () => void;
}
