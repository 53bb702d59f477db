export const TAP_MS = 220;
/** Between the two taps of a double tap. */
export const DOUBLE_TAP_WAIT_MS = 260;
export const LONG_PRESS_MS = 500;
/** A finger that moves further neither taps nor presses long. */
export const STILL_SLOP = 12;
export const PAN_SLOP = 2;
