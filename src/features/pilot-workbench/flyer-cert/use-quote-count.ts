/*
 * Counts the pilot's price templates, for the form to show and for the check before sending. The
 * hook asks again at each return.
 */
import { QUOTE_TYPES } from '@/features/pilot-workbench/quotes/quote-types';
import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import { fetchPilotQuoteList } from '@/services/api/pilot-quote';

/**
 * One request per quote type, all at once: lists of 2, 0 and 1 give 3. If one fails, so does the
 * count, rather than coming out too low.
 */
export async function countQuotes(): Promise<number> {
  const answers = await Promise.all(
    QUOTE_TYPES.map(({ quoteType }) => fetchPilotQuoteList({ quoteType })),
  );
  return answers.flatMap(({ list }) => list).length;
}

/** How many price templates the pilot has; nothing while that is unknown. */
export function useQuoteCount(): number | undefined {
  const { data, refresh } = useRecord(countQuotes, []);
  useOnReturn(refresh);
  return data;
}
