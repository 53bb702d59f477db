/*
 * A `StarRow` in the homepage's colours and a small size.
 */
import { StarRow } from '@/ui/star-row';
import { colors } from '../homepage-theme';

export function StarRating({ rating }: { rating: number }) {
  return <StarRow color={colors.star} emptyColor={colors.border} rating={rating} size={12} />;
}
