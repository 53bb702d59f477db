import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';

/** What is pressed until then was meant for what stood there before. */
export const waitForPressEnd = () =>
  new Promise<void>((resolve) => setTimeout(resolve, DOUBLE_PRESS_MS));
