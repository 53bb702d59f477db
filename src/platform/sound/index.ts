import { createAudioPlayer, setAudioModeAsync, setIsAudioActiveAsync } from 'expo-audio';
import type { SoundEvents, SoundPlayer } from './sound-player';

export type { SoundClip, SoundPlayer } from './sound-player';

export function createSoundPlayer({ onEnd, onError }: SoundEvents): SoundPlayer {
  // It belongs to the whole app, where a video may have changed it.
  setAudioModeAsync({
    interruptionMode: 'mixWithOthers',
    playsInSilentMode: true,
    shouldPlayInBackground: false,
  })
    // Else an iPhone does so at the first clip, and holds up what is drawn with it.
    .then(() => setIsAudioActiveAsync(true))
    .catch(() => {});
  // Else each clip's end would also silence what else the app plays.
  const player = createAudioPlayer(null, { keepAudioSessionActive: true });
  player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (error) onError?.();
    else if (didJustFinish) onEnd?.();
  });
  return {
    // The clips lie on the phone.
    prepare() {},
    setClip: (clip) => player.replace(clip),
    play: () => player.play(),
    pause: () => player.pause(),
    release() {
      player.remove();
      player.release();
    },
  };
}
