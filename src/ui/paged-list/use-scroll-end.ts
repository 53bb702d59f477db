import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { isCovered } from '@/ui/is-covered';

interface ScrollPlace {
  offset: number;
  isEndNear: boolean;
}

/** Nobody sees the end of a covered screen, whichever rows come. */
const COVERED = Number.POSITIVE_INFINITY;

/**
 * For a scroll view in which a paged list stands among other things: its events, and a way to look
 * whether less than the distance is left to its end.
 */
export function useScrollEnd(distance: number, onMove: (place: ScrollPlace) => void) {
  const lengths = useRef({ content: 0, visible: 0, offset: 0 });

  function isEndNear() {
    const { content, visible, offset } = lengths.current;
    return visible > 0 && content - visible - offset < distance;
  }

  const tell = () => onMove({ offset: lengths.current.offset, isEndNear: isEndNear() });

  const events = {
    onContentSizeChange(width, height) {
      const wasCovered = lengths.current.content === COVERED;
      lengths.current.content = isCovered({ width }) ? COVERED : height;
      // Rows that came meanwhile may not fill the window.
      if (wasCovered) tell();
    },
    onLayout({ nativeEvent }) {
      lengths.current.visible = nativeEvent.layout.height;
      // A window that grows may show the end without a scroll.
      tell();
    },
    onScroll({ nativeEvent }) {
      lengths.current.offset = nativeEvent.contentOffset.y;
      tell();
    },
    // At the very end nothing moves any more, and after a page that failed nobody would ask again.
    onTouchMove: tell,
    // Only the browser has a wheel.
    onWheel: tell,
  } satisfies ScrollViewProps & { onWheel: () => void };

  return { events, isEndNear };
}
