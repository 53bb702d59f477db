import { useEffect, useRef } from 'react';
import { type CellRendererProps, type LayoutChangeEvent, View } from 'react-native';

/**
 * Tells a list where its row stands whenever that has changed. Browsers report new sizes only: after
 * rows have come or gone before it, the list would leave out rows that are in view. On a covered screen
 * they report every row as empty, and the list would come back to another place.
 */
export function ListCell({ cellKey, index, item, onLayout, ...view }: CellRendererProps<unknown>) {
  const cell = useRef<View>(null);
  const last = useRef({ index, y: 0 });

  function tellPlace(event: LayoutChangeEvent) {
    if (event.nativeEvent.layout.width > 0) onLayout?.(event);
  }

  // The list draws its cells anew whenever it changes.
  useEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
    if (last.current.index === index && last.current.y === y) return;
    last.current = { index, y };
    tellPlace({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
  });

  return <View {...view} onLayout={tellPlace} ref={cell} />;
}
