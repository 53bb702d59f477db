// The browser's own element: the library would leave a clip that is stopped before it begins as an
// unhandled error.
import type { SoundClip, SoundEvents, SoundPlayer } from './sound-player';

export type { SoundClip, SoundPlayer } from './sound-player';

export function createSoundPlayer({ onEnd }: SoundEvents): SoundPlayer {
  const element = new Audio();
  /** Addresses of what has been fetched. */
  const fetched = new Map<SoundClip, string>();
  const life = new AbortController();
  const { signal } = life;
  element.addEventListener('ended', () => onEnd?.(), { signal });

  // Safari plays by script only what a press has loaded once, and an answer may come long after it.
  const allowPlaying = () => element.played.length || element.load();
  for (const press of ['click', 'keydown']) {
    document.addEventListener(press, allowPlaying, { capture: true, signal });
  }

  async function fetchAhead(clip: SoundClip) {
    try {
      const response = await fetch(String(clip), { signal });
      if (!response.ok) return;
      const address = URL.createObjectURL(await response.blob());
      // Whatever plays first would wait until the browser has its decoder ready.
      element.src ||= address;
      fetched.set(clip, address);
    } catch {
      // The element tries again when it is to play.
    }
  }

  return {
    prepare(clips) {
      for (const clip of clips) if (!fetched.has(clip)) fetchAhead(clip);
    },
    setClip(clip) {
      element.src = fetched.get(clip) ?? String(clip);
    },
    async play() {
      try {
        await element.play();
      } catch (error) {
        const isPaused = error instanceof DOMException && error.name === 'AbortError';
        if (!isPaused) throw error;
      }
    },
    pause: () => element.pause(),
    release() {
      life.abort();
      element.pause();
      for (const address of fetched.values()) URL.revokeObjectURL(address);
    },
  };
}
