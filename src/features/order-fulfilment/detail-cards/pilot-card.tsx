/*
 * Shows the pilot of an order as a party row, with the average rating below the name.
 */
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { PartyRow } from './party-row';
import { PilotStarRating } from './pilot-star-rating';

export function PilotCard({ pilot }: { pilot: OrderPartyInfo }) {
  return (
    <PartyRow party={pilot} who="飞手">
      <PilotStarRating rating={pilot.averageRating} />
    </PartyRow>
  );
}
