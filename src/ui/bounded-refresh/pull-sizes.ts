export const PULL_SIZES = {
  regular: {
    /** The pull never exceeds it. */
    maxPullDistance: 96,
    /** A pull that far refreshes. */
    triggerDistance: 58,
    /** Where the content rests meanwhile. */
    holdDistance: 64,
    refreshHeaderHeight: 44,
    /** Way of the finger that gives 63 % of the greatest pull. */
    resistanceDistance: 110,
  },
  compact: {
    maxPullDistance: 78,
    triggerDistance: 50,
    holdDistance: 54,
    refreshHeaderHeight: 38,
    resistanceDistance: 96,
  },
} as const;

export type RefreshDensity = keyof typeof PULL_SIZES;
export type PullSizes = (typeof PULL_SIZES)[RefreshDensity];

export const BOUNDED_REFRESH_HEADER_HEIGHT = PULL_SIZES.regular.maxPullDistance;
