import { useEffect } from 'react';
import { useActiveVoicePackId } from './active-voice-pack';
import { usePageSounds } from './use-page-sounds';
import { getVoicePack } from './voice-packs';

/**
 * Gives what says aloud whether an answer was right. The key names the run of answers, if there is one;
 * praise grows within it.
 */
export function useAnswerSounds(key: string | null, enabled: boolean) {
  const { sources } = getVoicePack(useActiveVoicePackId());
  const { player, session, isInFront } = usePageSounds(sources);

  useEffect(() => {
    session.setSources(sources);
    player.prepare(Object.values(sources));
  }, [player, session, sources]);

  useEffect(() => {
    if (key === null) session.stop();
    else if (enabled && isInFront) session.start(key);
  }, [key, enabled, isInFront, session]);

  return session.answer;
}
