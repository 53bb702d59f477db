/*
 * Plays a sample of one voice pack at a time and tells which pack it is. The ref and the state
 * hold the same id: presses and player events read the ref, which is up to date at once, and the
 * screen draws from the state. The end of a clip, an error or leaving the front clears both.
 */
import { useEffect, useRef, useState } from 'react';
import { toast } from '@/core/toast';
import { usePageSounds } from './use-page-sounds';
import { getVoicePack, VOICE_PACKS } from './voice-packs';

/** Lets somebody hear one voice pack at a time. */
export function useVoicePackPreview() {
  const [previewingPackId, setPreviewingPackId] = useState<string | null>(null);
  /** The same, also between two drawings. */
  const previewing = useRef<string | null>(null);
  // usePageSounds keeps the callbacks of the first drawing. They still work later because they
  // reach the current id through the ref.
  const { player, session, isInFront } = usePageSounds(getVoicePack().sources, {
    onEnd: () => mark(null),
    onError: fail,
  });

  function mark(id: string | null) {
    previewing.current = id;
    setPreviewingPackId(id);
  }

  function fail() {
    // An error outside a preview is not worth a message. As the mark is cleared before the toast,
    // a second error from the same preview stays quiet too.
    if (!previewing.current) return;
    mark(null);
    toast.error('试听失败，请重试');
  }

  useEffect(() => player.prepare(VOICE_PACKS.map(({ sources }) => sources.ok)), [player]);

  useEffect(() => {
    if (isInFront) return;
    previewing.current = null;
    setPreviewingPackId(null);
  }, [isInFront]);

  function togglePreview(id: string) {
    if (!isInFront) return;
    if (id === previewing.current) {
      mark(null);
      session.stop();
      return;
    }
    // Must come before preview, which takes its clip from the sources set last. Changing them also
    // stops the pack that was sounding.
    session.setSources(getVoicePack(id).sources);
    mark(id);
    session.preview();
  }

  return { previewingPackId, togglePreview };
}
