import type { Authors } from './authors';
import type { Position } from './distance';
import type { Account, PilotName } from './people';
import { PILOT_PROFILES } from './pilot-profiles';
import { type PilotReview, seedReviews } from './pilot-reviews';

/** What an approved pilot shows, and where they are. */
export interface Pilot {
  position: Position;
  regionName: string;
  introduce: string;
  droneName: string;
  /** 1 small, 2 medium, 3 large, 4 something else. */
  droneType: number;
  /** Keys or addresses of pictures, as are the certificates. */
  droneUrl: string[];
  licenseUrl: string[];
  serviceType: string[];
  /** Newest first. */
  reviews: PilotReview[];
}

export function seedPilots(accounts: Account[], authors: Authors): Map<Account, Pilot> {
  const approved = accounts.filter((account) => account.pilotAuditStatus === 2);
  return new Map(
    approved.map((account) => {
      const name = account.nickname as PilotName;
      const { drones, certificates, quotes, ...profile } = PILOT_PROFILES[name];
      const pilot = {
        ...profile,
        ...keysOfPictures(account, drones, certificates),
        reviews: seedReviews(name, authors),
      };
      return [account, pilot];
    }),
  );
}

/** Those of the drawn photos and certificates with these numbers. */
export const keysOfPictures = ({ id }: Account, drones: number[], certificates: number[]) => ({
  droneUrl: drones.map((number) => `drones/${number}.svg`),
  licenseUrl: certificates.map((kind) => `certificates/${id}-${kind}.svg`),
});

/** Stars to one decimal, 0 without reviews. */
export function averageRating({ reviews }: Pilot): number {
  const stars = reviews.reduce((sum, review) => sum + review.rating, 0);
  return Math.round((stars / (reviews.length || 1)) * 10) / 10;
}
