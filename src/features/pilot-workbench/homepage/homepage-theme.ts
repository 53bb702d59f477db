/** The pilots' homepages have a look of their own; its groups are named like those of all pages. */
export const colors = {
  bg: '#0D0D0D',
  white: '#FEFEFE',
  card: '#F3F3F3',
  text: '#1A1A1A',
  textSec: '#999',
  accent: '#1A1A1A',
  red: '#FF5252',
  star: '#F5A623',
  border: '#E5E5E5',
  tagBg: '#EDEDED',
  tagActive: '#1A1A1A',
} as const;

export const spacing = { md: 12, lg: 16, xl: 20 } as const;

export const radii = { md: 10 } as const;

export const typography = { subtitle: 15, body: 14, small: 13, tiny: 11 } as const;

/** With its ring. */
export const AVATAR_SIZE = 88;

/** Room below the content for the bar with which visitors turn to the pilot. */
export const BOTTOM_BAR_HEIGHT = 80;
