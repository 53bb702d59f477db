import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { useMouseDrag } from '@/platform/mouse-drag';

interface PagerProps extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  /** Told at each move which page shows, from 0. */
  onPage: (page: number) => void;
}

/** Pages as wide as the app, side by side, of which one shows at a time. */
export function Pager({ onPage, ...content }: PagerProps) {
  const width = useAppWidth();
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  return (
    <ScrollView
      {...content}
      horizontal
      onScroll={({ nativeEvent }) => onPage(Math.round(nativeEvent.contentOffset.x / width))}
      pagingEnabled
      ref={scroller}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
    />
  );
}
