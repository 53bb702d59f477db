import { layout, spacing } from '@/ui/theme';

/** Of the bar without what lies below its buttons. */
export const PRODUCT_BOTTOM_BAR_BASE_HEIGHT = layout.minTouchTarget + spacing.xs;

export const getSpaceBelowButtons = (safeBottom: number) => Math.max(safeBottom, spacing.xs);

/** How much of the page the bar covers, which is to stay free below what scrolls. */
export function getProductBottomBarInset(safeBottom: number): number {
  return PRODUCT_BOTTOM_BAR_BASE_HEIGHT + getSpaceBelowButtons(safeBottom);
}
