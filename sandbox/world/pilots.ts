import type { Position } from './distance';
import type { NextId } from './ids';
import type { Account, PilotName } from './people';
import { PILOT_PROFILES, type QuoteStep } from './pilot-profiles';
import { type PilotReview, seedReviews } from './pilot-reviews';

export interface PilotQuote {
  id: bigint;
  /** 1 spraying, 2 lifting, 3 cleaning. */
  quoteType: 1 | 2 | 3;
  templateName: string;
  /** Crops of a spraying, materials of a cleaning. */
  cropName: string;
  heightDiffMin: number;
  heightDiffMax: number;
  distanceMin: number;
  distanceMax: number;
  quoteRule: QuoteStep[];
  remark: string;
}

/** What an approved pilot shows, and where they are. */
export interface Pilot {
  position: Position;
  regionName: string;
  introduce: string;
  droneName: string;
  /** Keys or addresses of pictures, as are the certificates. */
  droneUrl: string[];
  licenseUrl: string[];
  serviceType: string[];
  quotes: PilotQuote[];
  /** Newest first. */
  reviews: PilotReview[];
}

export function seedPilots(accounts: Account[], nextId: NextId): Map<Account, Pilot> {
  const approved = accounts.filter((account) => account.pilotAuditStatus === 2);
  const reviewsOf = seedReviews(accounts, nextId);
  return new Map(
    approved.map((account) => {
      const name = account.nickname as PilotName;
      const { drones, certificates, quotes, ...profile } = PILOT_PROFILES[name];
      const pilot = {
        ...profile,
        droneUrl: drones.map((number) => `drones/${number}.svg`),
        licenseUrl: certificates.map((kind) => `certificates/${account.id}-${kind}.svg`),
        quotes: quotes.map((quote) => ({ ...NO_CONDITIONS, ...quote, id: nextId('quotes') })),
        reviews: reviewsOf(name),
      };
      return [account, pilot];
    }),
  );
}

const NO_CONDITIONS = {
  cropName: '',
  heightDiffMin: 0,
  heightDiffMax: 0,
  distanceMin: 0,
  distanceMax: 0,
  remark: '',
};

/** Stars to one decimal, 0 without reviews. */
export function averageRating({ reviews }: Pilot): number {
  const stars = reviews.reduce((sum, review) => sum + review.rating, 0);
  return Math.round((stars / (reviews.length || 1)) * 10) / 10;
}
