import { useAppWidth } from '@/platform/app-frame';
import { layout, spacing } from '@/ui/theme';

/** Of a card that shares the page's width with another one. */
export const useCardWidth = () => (useAppWidth() - 2 * layout.pagePadding - spacing.sm) / 2;
