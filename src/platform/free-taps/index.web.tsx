import { type CSSProperties, type MouseEvent, useRef } from 'react';
import type { FreeTapAreaProps } from './free-tap-area-props';

/** Hears of the taps that no control within takes. */
export function FreeTapArea({ onTap, isSnug, children }: FreeTapAreaProps) {
  const down = useRef({ clientX: 0, clientY: 0 });
  const click = (event: MouseEvent) => {
    // As on phones, an area has the taps within to itself.
    event.stopPropagation();
    // Selecting text ends in a click too.
    const way = Math.hypot(
      event.clientX - down.current.clientX,
      event.clientY - down.current.clientY,
    );
    if (way < TAP_SLOP && !isFieldOrLink(event.target)) onTap();
  };
  return (
    // biome-ignore lint/a11y: for keys there are the controls within, and Escape.
    <div
      onClick={click}
      onPointerDown={({ clientX, clientY }) => {
        down.current = { clientX, clientY };
      }}
      style={isSnug ? undefined : AREA}
    >
      {children}
    </div>
  );
}

/** Buttons and pressable texts keep their clicks, but fields and links don't. */
function isFieldOrLink(target: EventTarget): boolean {
  return target instanceof Element && !!target.closest('input, textarea, a');
}

const TAP_SLOP = 10;
const AREA: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
