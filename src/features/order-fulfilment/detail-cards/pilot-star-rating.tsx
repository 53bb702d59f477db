/*
 * Draws a rating in whole stars; 3.5 fills four, and a missing rating fills none.
 */
import { o } from '@/ui/order-tokens';
import { StarRow } from '@/ui/star-row';

export function PilotStarRating({ rating = 0 }: { rating?: number }) {
  return (
    <StarRow
      color={o.accent}
      emptyColor={o.borderStrong}
      emptyFilled
      rating={Math.round(rating)}
      size={14}
    />
  );
}
