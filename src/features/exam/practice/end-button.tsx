import type { ComponentProps } from 'react';
import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { useLasting } from '@/features/exam/use-lasting';

/** Comes where another button was: the second half of a double press on that one isn't for it. */
export function EndButton({ paused, ...button }: ComponentProps<typeof CaacButton>) {
  const isSettled = useLasting(true, DOUBLE_PRESS_MS);
  return <CaacButton {...button} paused={paused || !isSettled} />;
}
