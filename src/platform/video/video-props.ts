import type { Ref } from 'react';

export interface VideoHandle {
  /** Goes on, or begins anew where only the last moment is left. Fails where the video can't be played. */
  play(): Promise<void>;
  /** Holds it, unless it plays in a window of its own. */
  pause(): void;
}

/** `ready` too where the browser waits for a press before it loads more. */
export type VideoStatus = 'loading' | 'ready' | 'failed';

export interface VideoProps {
  url: string;
  contentFit: 'contain' | 'cover';
  /** Those of the system or the browser. Without them it has no window of its own either. */
  hasControls: boolean;
  /** A picture lies over it until it plays, so its own first one isn't needed. */
  hasCover: boolean;
  /** It gets no window of its own, small enough to lie over other pages and apps. */
  staysInPage?: boolean;
  onStatusChange?: (status: VideoStatus) => void;
  onPlayingChange?: (isPlaying: boolean) => void;
  onEnd?: () => void;
  ref: Ref<VideoHandle>;
}

const LAST_MOMENT_S = 0.3;

/** The duration isn't known before the video has begun to load. */
export const isAlmostOver = (seconds: number, duration: number) =>
  duration > 0 && duration - seconds <= LAST_MOMENT_S;
