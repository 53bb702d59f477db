interface Laid {
  /** Of the bubble. */
  y: number;
  height: number;
  panelHeight: number;
  windowHeight: number;
}

/** Between the bubble and the panel below it. */
export const PANEL_GAP = 10;
/** What has left the window comes back this far within its edge. */
const INSET = 80;

/** How far down a bubble and its panel move to be seen; a tall bubble gives way to the panel. */
export function getShift({ y, height, panelHeight, windowHeight }: Laid): number {
  const bottom = y + height + PANEL_GAP + panelHeight;
  const shift = y < 0 ? INSET - y : 0;
  return bottom + shift > windowHeight ? windowHeight - bottom - INSET : shift;
}
