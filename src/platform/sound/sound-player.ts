/** What `require` gives for a clip: a number on phones, an address in the browser. */
export type SoundClip = number | string;

/** Plays short clips, one at a time, over what other apps play. */
export interface SoundPlayer {
  /** Fetches what may be wanted soon, so that it begins at once. */
  prepare(clips: readonly SoundClip[]): void;
  setClip(clip: SoundClip): void;
  /** Fails where the clip can't be played, but not when it is paused before it begins. */
  play(): void | Promise<void>;
  pause(): void;
  /** Ends it for good. */
  release(): void;
}

export interface SoundEvents {
  onEnd?: () => void;
  /** For what `play` doesn't tell. */
  onError?: () => void;
}
