/** What goods are painted in. */
export const PAINTS = {
  white: '#ECE9E2',
  sand: '#D8CBB0',
  silver: '#B7BEC5',
  slate: '#5E6A76',
  graphite: '#3A3F47',
  navy: '#2E4460',
  blue: '#3F73A6',
  teal: '#37807A',
  green: '#4A8B5C',
  lime: '#9CB342',
  yellow: '#E0AE3A',
  orange: '#D8682B',
  red: '#B83F38',
};

/**
 * Taken from the keys above: a new colour is allowed in rows at once, a removed one fails to
 * compile.
 */
export type Paint = keyof typeof PAINTS;
