import { type Ref, useImperativeHandle } from 'react';
import { ComingNotice } from '@/ui/coming-notice';

export interface NewsSectionHandle {
  /** Of the next page, unless there is none or a load runs. */
  loadMore: () => void;
  /** Completes when the load has ended, with `false` when it failed. */
  refresh: () => Promise<boolean>;
}

interface NewsSectionProps {
  onArticlePress: (articleId: string) => void;
  /** Whether the end of the page that the list stands in is about to be seen. */
  isEndNear: () => boolean;
  ref?: Ref<NewsSectionHandle>;
}

export function NewsSection({ ref }: NewsSectionProps) {
  useImperativeHandle(ref, () => ({ loadMore() {}, refresh: async () => true }));
  return <ComingNotice />;
}
