import { type RefObject, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { NewsSectionHandle } from '@/features/home/news/news-section';

/** So many points before the end, the next page is asked for. */
const NEXT_PAGE_DISTANCE = 300;

/** The scroll view's events for a news list that stands in it, and the list's way to look at its end. */
export function useNewsPaging(news: RefObject<NewsSectionHandle | null>) {
  const lengths = useRef({ content: 0, visible: 0, offset: 0 });

  function isEndNear() {
    const { content, visible, offset } = lengths.current;
    return visible > 0 && content - visible - offset < NEXT_PAGE_DISTANCE;
  }

  const askNearEnd = () => {
    if (isEndNear()) news.current?.loadMore();
  };

  const events = {
    onContentSizeChange(_width, height) {
      lengths.current.content = height;
    },
    onLayout({ nativeEvent }) {
      lengths.current.visible = nativeEvent.layout.height;
      // A window that grows may show the end without a scroll.
      askNearEnd();
    },
    onScroll({ nativeEvent }) {
      lengths.current.offset = nativeEvent.contentOffset.y;
      askNearEnd();
    },
  } satisfies ScrollViewProps;

  return { events, isEndNear };
}
