import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useMouseDrag } from '@/platform/mouse-drag';
import { saveImage } from './save-image';
import type { Size } from './zoom-numbers';
import { ZoomableImage } from './zoomable-image';

/** Share of a page that must be on screen before it counts as the current one. */
const VIEWABLE_SHARE = 0.6;

interface PageStripProps {
  images: string[];
  currentIndex: number;
  locked: boolean;
  viewport: Size;
  onCurrentIndexChange: (index: number) => void;
  onClose: () => void;
  onScrollLockChange: (index: number, locked: boolean) => void;
}

/** The images side by side, of which only the current one and its neighbours are mounted. */
export function PageStrip({
  images,
  currentIndex,
  locked,
  viewport,
  onCurrentIndexChange,
  onClose,
  onScrollLockChange,
}: PageStripProps) {
  const strip = useRef<ScrollView>(null);
  const { width, height } = viewport;
  // Phones scroll there at every change of it.
  const [startOffset] = useState({ x: currentIndex * width, y: 0 });
  useMouseDrag(strip);

  const jump = useEffectEvent((pageWidth: number) =>
    strip.current?.scrollTo({ x: currentIndex * pageWidth, animated: false }),
  );
  useLayoutEffect(() => {
    jump(width);
    // Phones lay the pages out only after this.
    const frame = requestAnimationFrame(() => jump(width));
    return () => cancelAnimationFrame(frame);
  }, [width]);

  function findCurrentPage({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / width;
    const index = Math.round(position);
    const hidden = Math.abs(position - index);
    if (index !== currentIndex && hidden <= 1 - VIEWABLE_SHARE) onCurrentIndexChange(index);
  }

  return (
    <ScrollView
      bounces={!locked}
      contentOffset={startOffset}
      decelerationRate="fast"
      horizontal
      onScroll={findCurrentPage}
      pagingEnabled
      ref={strip}
      scrollEnabled={!locked}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={StyleSheet.absoluteFill}
    >
      {images.map((uri, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and may hold an image twice.
        <View key={index} style={{ width, height }}>
          {Math.abs(index - currentIndex) <= 1 ? (
            <ZoomableImage
              active={index === currentIndex}
              index={index}
              onClose={onClose}
              onLongPress={saveImage}
              onScrollLockChange={onScrollLockChange}
              uri={uri}
              viewport={viewport}
            />
          ) : null}
        </View>
      ))}
    </ScrollView>
  );
}
