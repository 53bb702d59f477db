import { useReducer } from 'react';

interface PageLoad {
  /** Each view has its own; another one starts from the beginning. */
  generation: number;
  loading: boolean;
  /** From 0 to 1. */
  progress: number;
  failed: boolean;
  /** Whether a page has ever come to its end in this view. */
  arrived: boolean;
}

type LoadEvent = 'start' | 'end' | 'fail' | 'retry' | { progress: number };

const START = { loading: true, progress: 0, failed: false, arrived: false };

/** How far the page in a view is. With `failureStays` a view that failed is gone, and only a retry counts. */
export function usePageLoad(failureStays: boolean) {
  return useReducer(
    (load: PageLoad, event: LoadEvent): PageLoad => {
      if (event === 'retry') return { ...START, generation: load.generation + 1 };
      // The last events of a view come in while the error page takes its place.
      if (load.failed && failureStays) return load;
      if (event === 'start') return { ...load, loading: true, failed: false };
      if (event === 'end') return { ...load, loading: false, arrived: true };
      if (event === 'fail') return { ...load, loading: false, failed: true, arrived: true };
      return { ...load, progress: event.progress };
    },
    { ...START, generation: 0 },
  );
}
