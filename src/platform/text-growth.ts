/**
 * How far letters follow the phone's setting: up to the largest of an iPhone's ordinary sizes. Pages keep
 * their shape up to there.
 */
export const MAX_TEXT_GROWTH = 1.35;
