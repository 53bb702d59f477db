import type { NextId } from './ids';
import type { Account, PilotName } from './people';
import { PILOT_PROFILES, type QuoteStep } from './pilot-profiles';

/** How somebody charges for one kind of work. Who wants to become a pilot writes it before. */
export interface PilotQuote {
  id: bigint;
  owner: Account;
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

const NO_CONDITIONS = {
  cropName: '',
  heightDiffMin: 0,
  heightDiffMax: 0,
  distanceMin: 0,
  distanceMax: 0,
  remark: '',
};

export const seedQuotes = (accounts: readonly Account[], nextId: NextId): PilotQuote[] =>
  accounts
    .filter((account) => account.pilotAuditStatus === 2)
    .flatMap((owner) =>
      PILOT_PROFILES[owner.nickname as PilotName].quotes.map((quote) => ({
        ...NO_CONDITIONS,
        id: nextId('quotes'),
        ...quote,
        owner,
      })),
    );

/** Somebody's own, without the owner. */
export const quotesOf = (quotes: readonly PilotQuote[], account: Account, quoteType?: number) =>
  quotes
    .filter(
      (quote) => quote.owner === account && (quoteType ?? quote.quoteType) === quote.quoteType,
    )
    .map(({ owner, ...quote }) => quote);
