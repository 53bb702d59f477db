/** Each counts in a range of its own. A new one goes to the end, where it moves no other table's ids. */
const TABLES = [
  'people',
  'strangers',
  'quotes',
  'addresses',
  'services',
  'orders',
  'bills',
  'banners',
  'announcements',
  'billboard applications',
  'evaluations',
  'stores',
  'articles',
  'article comments',
  'posts',
  'post comments',
  'brands',
  'goods',
  'appointments',
  'mall orders',
  'after-sales',
  'exams',
] as const;

/** Ids have 19 digits, too many for a JavaScript number. */
const FIRST_ID = 1_873_920_456_132_732_832n;
const STEP = 4_194_301n;
const RANGE = 1_000_000_000_000n;

/** The app may send an id as its text. */
export const findById = <T extends { id: unknown }>(rows: readonly T[], id: unknown) =>
  rows.find((row) => String(row.id) === String(id));

/** Gives the next id of a table. */
export type NextId = (table: (typeof TABLES)[number]) => bigint;

export function countIds(): NextId {
  const nextIds = TABLES.map((_, place) => FIRST_ID + RANGE * BigInt(place));
  return (table) => {
    const place = TABLES.indexOf(table);
    const id = nextIds[place];
    nextIds[place] += STEP;
    return id;
  };
}
