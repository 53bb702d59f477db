import type { Subject } from '@/core/changes';
import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import { LOAD_FAILED } from './error-message';

interface ResourceOptions {
  /** It also loads when that changes, such as by an answer that arrives after its page was left. */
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
    about,
    failureText: LOAD_FAILED,
  });
  useOnReturn(isKept ? refresh : reload);
  // `update` keeps what shows until the answer is there, and gives `false` when none comes.
  return { data, loading, error, refresh: reload, update: refresh };
}
