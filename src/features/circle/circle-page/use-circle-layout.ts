import { circleLayout } from '@/features/circle/look/circle-tokens';
import { useAppWidth } from '@/platform/app-frame';

export function useCircleLayout() {
  const contentWidth = useAppWidth() - 2 * circleLayout.pagePadding;
  return {
    contentWidth,
    /** Two cards and their gap fill the content. */
    feedCardWidth: (contentWidth - circleLayout.feedColumnGap) / 2,
  };
}
