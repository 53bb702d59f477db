import type { CSSProperties, MouseEvent } from 'react';
import type { FreeTapAreaProps } from './free-tap-area-props';

/** Fills its parent, and hears of the taps that no control within takes. */
export function FreeTapArea({ onTap, children }: FreeTapAreaProps) {
  return (
    // biome-ignore lint/a11y: for keys there are the controls within, and Escape.
    <div onClick={(event) => isFree(event) && onTap()} style={AREA}>
      {children}
    </div>
  );
}

/** Buttons and pressable texts keep their clicks; fields don't, and selecting text ends in one. */
function isFree({ target }: MouseEvent): boolean {
  const isField = target instanceof Element && target.closest('input, textarea, a');
  return !isField && document.getSelection()?.type !== 'Range';
}

const AREA: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
