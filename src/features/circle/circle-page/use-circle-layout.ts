import { circleLayout } from '@/features/circle/look/circle-tokens';
import { useAppWidth } from '@/platform/app-frame';

export function useCircleLayout() {
  const screenWidth = useAppWidth();
  const contentWidth = screenWidth - 2 * circleLayout.pagePadding;
  return {
    screenWidth,
    contentWidth,
    /** Two cards and their gap fill the content. */
    feedCardWidth: (contentWidth - circleLayout.feedColumnGap) / 2,
  };
}
