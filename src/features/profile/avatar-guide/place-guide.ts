export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Size {
  x: number;
  y: number;
}

export const PICTURE_ASPECT = 78 / 61;
export const BUTTON_HEIGHT = 48;
export const BUTTONS_GAP = 16;

const CARD_WIDTH = 306;
const EDGE = 24;
const TARGET_GAP = 24;
const SPOTLIGHT_MARGIN = 8;

/** Below the avatar where there is room, else above it; without an avatar in the middle. */
export function placeCard({ width, height }: Size, target?: Rect) {
  const cardWidth = Math.max(0, Math.min(CARD_WIDTH, width - 2 * EDGE));
  const cardHeight = cardWidth / PICTURE_ASPECT + BUTTONS_GAP + BUTTON_HEIGHT;
  return {
    left: (width - cardWidth) / 2,
    top: Math.max(EDGE, getTop(height, cardHeight, target)),
    width: cardWidth,
  };
}

function getTop(height: number, cardHeight: number, target?: Rect): number {
  if (!target) return (height - cardHeight) / 2;
  const below = target.y + target.height + TARGET_GAP;
  return below + cardHeight <= height - EDGE ? below : target.y - cardHeight - TARGET_GAP;
}

/** Outlines the whole area and, within it, a circle around the target that stays clear. */
export function getBackdropPath({ width, height }: Size, target?: Rect): string {
  const area = `M0 0H${width}V${height}H0Z`;
  if (!target) return area;
  const radius = Math.max(target.width, target.height) / 2 + SPOTLIGHT_MARGIN;
  const left = target.x + target.width / 2 - radius;
  const middle = target.y + target.height / 2;
  const halfArc = `a${radius} ${radius} 0 1 0`;
  return `${area}M${left} ${middle}${halfArc} ${2 * radius} 0${halfArc} ${-2 * radius} 0Z`;
}
