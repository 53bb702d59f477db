import type { SoundPlayer } from '@/platform/sound';
import { COMMENTS, PRAISE, type SoundKey, type VoiceClips } from './voice-packs';

export type AnswerSoundSession = ReturnType<typeof createAnswerSoundSession>;

/** Decides which clip follows an answer, and sees to it that only the newest one sounds. */
export function createAnswerSoundSession(
  player: Pick<SoundPlayer, 'setClip' | 'play' | 'pause'>,
  sources: VoiceClips,
  canPlay: () => boolean,
  onError: (error: unknown) => void,
  random = Math.random,
) {
  let clips = sources;
  /** Right answers in a row. */
  let streak = 0;
  let startKey: string | undefined;
  /** Changes with each play and stop: what an older one still has to do is dropped. */
  let generation = 0;
  let lastPlay = Promise.resolve();

  function stop() {
    generation++;
    try {
      player.pause();
    } catch (error) {
      onError(error);
    }
  }

  function play(key: SoundKey) {
    if (!canPlay()) return;
    stop();
    const own = generation;
    const isWanted = () => own === generation && canPlay();
    const playClip = async () => {
      if (!isWanted()) return;
      await player.setClip(clips[key]);
      if (isWanted()) await player.play();
    };
    lastPlay = lastPlay.then(playClip).catch(onError);
  }

  return {
    stop,
    preview: () => play('ok'),
    setSources(next: VoiceClips) {
      if (next === clips) return;
      stop();
      clips = next;
    },
    /** Each run of answers has a key; coming back to the same one keeps the streak. */
    start(key: string) {
      if (key === startKey || !canPlay()) return;
      startKey = key;
      streak = 0;
      stop();
    },
    answer(correct: boolean) {
      streak = correct ? streak + 1 : 0;
      play(correct ? (PRAISE[streak - 1] ?? 'ok') : COMMENTS[Math.floor(random() * 5)]);
    },
  };
}
