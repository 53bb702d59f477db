import type { Ref } from 'react';

export interface VideoHandle {
  /** Fails where the video can't be played. */
  play(): Promise<void>;
  /** Holds it, unless it plays in a window of its own. */
  pause(): void;
}

export interface VideoProps {
  url: string;
  contentFit: 'contain' | 'cover';
  /** Those of the system or the browser. */
  hasControls: boolean;
  /** A picture lies over it until it plays, so its own first one isn't needed. */
  hasCover: boolean;
  onEnd: () => void;
  ref: Ref<VideoHandle>;
}
