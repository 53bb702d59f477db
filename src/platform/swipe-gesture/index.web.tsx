import type { CSSProperties, MouseEvent as ReactMouseEvent } from 'react';
import { followSwipe } from './follow-swipe';
import type { SwipeGestureProps } from './swipe-steps';

export type { SwipeSteps } from './swipe-steps';

/** Recognises moves to the side within a list, by finger or by mouse. It clips its content. */
export function SwipeGesture({ steps, onTouchStart, children }: SwipeGestureProps) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only follows touches; what can be pressed is within.
    <div
      onClickCapture={keepWithTouched}
      onContextMenuCapture={keepWithTouched}
      // Pictures would come along with the mouse instead.
      onDragStart={(event) => event.preventDefault()}
      onPointerDown={({ nativeEvent, currentTarget }) => {
        if (!nativeEvent.isPrimary || nativeEvent.button !== 0) return;
        onTouchStart();
        followSwipe(nativeEvent, currentTarget, steps);
      }}
      onPointerDownCapture={({ currentTarget, target }) => {
        touched = { row: currentTarget, target };
      }}
      style={FRAME}
    >
      {children}
    </div>
  );
}

/** Where the last press began. */
let touched: { row: Element; target: EventTarget } | undefined;

/** Rows can move under a resting finger. Its press belongs to the one that it came down on. */
function keepWithTouched(event: ReactMouseEvent) {
  const { pointerType } = event.nativeEvent as PointerEvent;
  if (pointerType !== 'touch' || !touched || touched.row === event.currentTarget) return;
  event.preventDefault();
  event.stopPropagation();
  touched.target.dispatchEvent(new MouseEvent(event.type, { bubbles: true, cancelable: true }));
}

const FRAME: CSSProperties = {
  position: 'relative',
  overflow: 'hidden',
  // The browser only scrolls the list: it would also turn back to the page before.
  touchAction: 'pan-y',
  userSelect: 'none',
};
