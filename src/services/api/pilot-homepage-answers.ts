import {
  exactRecordOf,
  isFields,
  jsonListOf,
  listOf,
  optional,
  partial,
  recordOf,
  toNumber,
  toText,
} from './fields';
import { QUOTE_CONDITIONS, toQuoteLadderRow } from './pilot-quote';

/** Steps, or the text of each. */
const toQuoteRule = jsonListOf((step) => (isFields(step) ? toQuoteLadderRow(step) : toText(step)));

/** As visitors of the homepage read it. */
const toHomepageQuote = recordOf({ ...QUOTE_CONDITIONS, quoteRule: toQuoteRule });

/** The own homepage tells only this much of each kind of work. */
const toOwnHomepageQuote = exactRecordOf({
  enabled: (value) => value ?? false,
  quoteRule: toQuoteRule,
});

/** What a pilot shows of themselves. */
const HOMEPAGE = {
  ...partial({
    /** Absent where there is no homepage. */
    userId: toText,
    nickname: toText,
    /** This and the other pictures are object keys or addresses. */
    avatarUrl: toText,
    phone: toText,
    introduce: toText,
    /** Stars, 0 or absent without reviews. */
    avgRating: toNumber,
    /** GCJ-02 degrees. */
    location: recordOf({ lon: toNumber, lat: toNumber }),
    regionName: toText,
    droneName: toText,
  }),
  droneUrl: jsonListOf(toText),
  licenseUrl: jsonListOf(toText),
  serviceType: jsonListOf(toText),
};

export const toOwnHomepage = recordOf({
  ...HOMEPAGE,
  quoteAgri: toOwnHomepageQuote,
  quoteTransport: toOwnHomepageQuote,
  quoteHighAlt: toOwnHomepageQuote,
});

export const toPublicHomepage = recordOf({
  ...HOMEPAGE,
  quoteAgri: listOf(toHomepageQuote),
  quoteTransport: listOf(toHomepageQuote),
  quoteHighAlt: listOf(toHomepageQuote),
});

export const toPilotEvaluation = recordOf({
  /** Absent for an anonymous review. */
  userId: optional(toText),
  nickname: toText,
  avatarUrl: toText,
  /** Stars. */
  rating: toNumber,
  jobType: toText,
  createdAt: toText,
  content: toText,
  /** JSON text of a list of picture keys. */
  images: toText,
});
