import { PixelRatio } from 'react-native';

/**
 * How far letters follow the phone's setting: up to the largest of an iPhone's ordinary sizes. Pages keep
 * their shape up to there.
 */
export const MAX_TEXT_GROWTH = 1.35;

export const getTextGrowth = () => Math.min(PixelRatio.getFontScale(), MAX_TEXT_GROWTH);

/** For texts whose end matters: with large letters they may take a line more. */
export const growLines = (lines: number) => (getTextGrowth() > 1 ? lines + 1 : lines);
