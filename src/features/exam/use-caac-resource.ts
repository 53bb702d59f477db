import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { followChanges, type Subject } from '@/core/changes';
import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import { LOAD_FAILED } from './error-message';

interface ResourceOptions {
  /** It also loads when that changes while it is in front: an answer may arrive after its page was left. */
  about?: Subject;
  /** For what practising doesn't change: it stays in view while it loads at a return. */
  isKept?: boolean;
}

/**
 * What a page of the trainer shows. It loads whenever the page comes to the front or gets another
 * `load`, and each time the last answer goes at once: practising has made it old.
 */
export function useCaacResource<Data>(
  load: () => Promise<Data>,
  { about, isKept = false }: ResourceOptions = {},
) {
  const { data, loading, error, reload, refresh } = useRecord(load, [load], {
    failureText: LOAD_FAILED,
  });
  useOnReturn(isKept ? refresh : reload);
  // Not the record's own `about`, which would load a second time at each return.
  useFocusEffect(
    useCallback(() => (about ? followChanges(about, refresh) : undefined), [about, refresh]),
  );
  // `update` keeps what shows until the answer is there, and gives `false` when none comes.
  return { data, loading, error, refresh: reload, update: refresh };
}
