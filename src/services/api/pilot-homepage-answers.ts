import { type Fields, isFields, toFields } from './fields';

/** One step of a price ladder: what a unit costs within a range of quantities. */
export interface QuoteStep {
  min: number;
  max: number;
  unit: string;
  /** Yuan. */
  price: number;
}

/** How a pilot charges for one kind of work, as visitors of the homepage read it. */
interface HomepageQuote {
  id: string;
  quoteType: number;
  templateName: string;
  cropName?: string;
  heightDiffMin: number;
  heightDiffMax: number;
  distanceMin: number;
  distanceMax: number;
  /** As the server sends them: steps, or the JSON text of each. */
  quoteRule: (QuoteStep | string)[];
  remark?: string;
}

/** The own homepage tells only this much of each kind of work. */
export interface OwnHomepageQuote {
  enabled: unknown;
  quoteRule: (QuoteStep | string)[];
}

/** What a pilot shows of themselves, beside whatever else the server adds. */
export interface PilotHomepage<Quote = HomepageQuote[]> {
  /** Absent where there is no homepage. */
  userId?: string;
  nickname?: string;
  /** This and the other pictures are object keys or addresses. */
  avatarUrl?: string;
  phone?: string;
  introduce?: string;
  /** Stars, 0 or absent without reviews. */
  avgRating?: number;
  /** GCJ-02 degrees. */
  location?: { lon: number; lat: number };
  regionName?: string;
  droneName?: string;
  droneUrl: string[];
  licenseUrl: string[];
  serviceType: string[];
  quoteAgri: Quote;
  quoteTransport: Quote;
  quoteHighAlt: Quote;
}

export const toOwnHomepage = (answer: unknown) => toHomepage(answer, toOwnQuote);
export const toPublicHomepage = (answer: unknown) => toHomepage(answer, toQuotes);

function toHomepage<Quote>(
  answer: unknown,
  readQuote: (value: unknown) => Quote,
): PilotHomepage<Quote> {
  const fields = toFields(answer);
  return {
    ...fields,
    droneUrl: readList(fields.droneUrl),
    licenseUrl: readList(fields.licenseUrl),
    serviceType: readList(fields.serviceType),
    quoteAgri: readQuote(fields.quoteAgri),
    quoteTransport: readQuote(fields.quoteTransport),
    quoteHighAlt: readQuote(fields.quoteHighAlt),
  };
}

function toOwnQuote(value: unknown): OwnHomepageQuote {
  const { enabled, quoteRule } = toFields(value);
  return { enabled: enabled ?? false, quoteRule: readList(quoteRule) };
}

function toQuotes(value: unknown): HomepageQuote[] {
  if (!Array.isArray(value)) return [];
  return value
    .filter(isFields)
    .map((quote: Fields) => ({ ...quote, quoteRule: readList(quote.quoteRule) }) as HomepageQuote);
}

/** Lists travel as JSON text; one that can't be read counts as empty. */
function readList<Item>(value: unknown): Item[] {
  if (Array.isArray(value)) return value;
  try {
    const list: unknown = JSON.parse(String(value));
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
