/** What the tab needs beside the tokens of the main pages. */
export const profileColors = {
  /** On the dark header. */
  heroSuccess: '#83CDA5',
  heroWarn: '#ECA46F',
  heroAccent: '#D9C28B',
  heroPressed: 'rgba(255,255,255,0.07)',
  /** On the light sheet. */
  pressed: '#F1F1EE',
  feature: '#F6F5F2',
  featurePressed: '#EFEDE8',
} as const;
