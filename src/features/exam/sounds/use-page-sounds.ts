import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useInFront } from '@/hooks/use-in-front';
import { createSoundPlayer } from '@/platform/sound';
import { createAnswerSoundSession } from './answer-sound-session';
import type { VoiceClips } from './voice-packs';

interface PageSoundEvents {
  onEnd?: () => void;
  onError?: () => void;
}

/**
 * Gives a page its one player, which is silent as soon as the page or the app isn't in front. What is
 * given at the first drawing holds for good.
 */
export function usePageSounds(
  clips: VoiceClips,
  { onEnd, onError = () => {} }: PageSoundEvents = {},
) {
  const isInFront = useInFront();
  const canPlay = useRef(isInFront);

  const [{ player, session }] = useState(() => {
    const player = createSoundPlayer({ onEnd, onError });
    const session = createAnswerSoundSession(player, clips, () => canPlay.current, onError);
    return { player, session };
  });

  useLayoutEffect(() => {
    canPlay.current = isInFront;
    // On the way back too: phones go on with what they have silenced in the background.
    session.stop();
  }, [isInFront, session]);

  useEffect(
    () => () => {
      // A late answer finds nobody here.
      canPlay.current = false;
      session.stop();
      player.release();
    },
    [player, session],
  );

  return { player, session, isInFront };
}
