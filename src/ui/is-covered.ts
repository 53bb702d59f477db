/**
 * Whether the size that an event tells is that of a part of a covered screen. The browser lays such a
 * screen out no more, which looks like a move to the start and like rows without height.
 */
export const isCovered = ({ width }: { width: number }) => width === 0;
