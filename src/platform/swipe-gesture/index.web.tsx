import type { CSSProperties } from 'react';
import { followSwipe } from './follow-swipe';
import type { SwipeGestureProps } from './swipe-steps';

export type { SwipeSteps } from './swipe-steps';

/** Recognises moves to the side within a list, by finger or by mouse. It clips its content. */
export function SwipeGesture({ steps, onTouchStart, children }: SwipeGestureProps) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only follows touches; what can be pressed is within.
    <div
      // Pictures would come along with the mouse instead.
      onDragStart={(event) => event.preventDefault()}
      onPointerDown={({ nativeEvent, currentTarget }) => {
        if (!nativeEvent.isPrimary || nativeEvent.button !== 0) return;
        onTouchStart();
        followSwipe(nativeEvent, currentTarget, steps);
      }}
      style={FRAME}
    >
      {children}
    </div>
  );
}

const FRAME: CSSProperties = {
  position: 'relative',
  overflow: 'hidden',
  // The browser only scrolls the list: it would also turn back to the page before.
  touchAction: 'pan-y',
  userSelect: 'none',
};
