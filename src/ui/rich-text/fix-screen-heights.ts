const STYLES = /<style[^>]*>[^<]*|\sstyle\s*=\s*("[^"]*"|'[^']*')/gi;
const OF_SCREEN_HEIGHT = /([\d.]+)(?:[dls]?vh|vmax)\b/gi;

/**
 * Heights by that of the screen become fixed: the page's own screen is its frame, which is as tall as
 * the page, and the two would make each other grow for ever.
 */
export function fixScreenHeights(markup: string, screenHeight: number): string {
  return markup.replace(STYLES, (style) =>
    style.replace(OF_SCREEN_HEIGHT, (_, percent) => `${(percent * screenHeight) / 100}px`),
  );
}
