/**
 * The gold of the ranking page's texts and of its gradient edges.
 */
export const GOLD_TEXT = '#FFDFB8';
export const GOLD_EDGE = 'linear-gradient(to bottom, #FFE7BA, #8A5A2A, #E5B06E)';
