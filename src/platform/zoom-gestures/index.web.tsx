/*
 * Joins the browser's touches, mouse and trackpad to the same zoom actions. Touches and mouse
 * share one press, which tells taps, long presses and drags apart; the trackpad only pinches and
 * goes without it.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Press } from './press';
import { watchMouse } from './watch-mouse';
import { watchTouches } from './watch-touches';
import { watchTrackpad } from './watch-trackpad';
import type { ZoomGestureAreaProps } from './zoom-actions';

export type { Point, ZoomActions } from './zoom-actions';

export function ZoomGestureArea({ actions, style, children }: ZoomGestureAreaProps) {
  const area = useRef<View>(null);
  useEffect(() => {
    const element: unknown = area.current;
    if (!(element instanceof HTMLElement)) return;
    const press = new Press(element, actions);
    const end = new AbortController();
    // The browser itself only turns pages: it would zoom the whole site.
    element.style.touchAction = 'pan-x';
    watchTouches(element, press, actions, end.signal);
    watchMouse(element, press, actions, end.signal);
    watchTrackpad(element, actions, end.signal);
    return () => {
      // Aborting removes the listeners, but a waiting tap or long press is a timer, which only the
      // press itself can clear.
      end.abort();
      press.cancel();
    };
  }, [actions]);
  return (
    <View ref={area} style={style}>
      {children}
    </View>
  );
}
