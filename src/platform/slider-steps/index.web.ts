const STEPS: Record<string, 1 | -1 | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/** For a view with the role `slider`: it takes the keyboard's focus, and arrow keys move it. */
export const sliderSteps = (step: (direction: 1 | -1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown({ key }: { key: string }) {
    const direction = STEPS[key];
    if (direction) step(direction);
  },
});
