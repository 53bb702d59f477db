import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import { LOAD_FAILED } from './error-message';

/**
 * As `useCaacResource`, for what practising doesn't change: it stays while it loads again, and whoever
 * comes back finds the page as they left it.
 */
export function useKeptResource<Data>(load: () => Promise<Data>) {
  const { refresh, reload, ...view } = useRecord(load, [load], { failureText: LOAD_FAILED });
  useOnReturn(refresh);
  return { ...view, refresh: reload };
}
