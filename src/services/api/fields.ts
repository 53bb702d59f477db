/** Readers of answers that nobody has checked yet. None fails: an odd value reads as an empty one. */
export type Fields = Record<string, unknown>;
export type Reader<Value> = (value: unknown) => Value;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null;
export const toFields = (value: unknown): Fields => (isFields(value) ? value : {});
/** Of a text that may be no JSON at all. */
export function parseFields(json: string): Fields | undefined {
  try {
    return toFields(JSON.parse(json));
  } catch {
    return undefined;
  }
}

export const toText = (value: unknown): string => (isFields(value) ? '' : String(value ?? ''));
export const toNumber = (value: unknown): number => Number(value ?? 0) || 0;
/** The server writes 0 and 1, sometimes as text. */
export const toBoolean = (value: unknown): boolean => Number(value ?? 0) !== 0;
/** Also for ids by the bare name `id`: a short one is a number, and goes back as it came. */
export const toNumberOrText = (value: unknown): string | number =>
  typeof value === 'number' ? value : toText(value);
/** For a member that has several forms. */
export const asSent = (value: unknown): unknown => value;

export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value) =>
    value == null ? undefined : read(value);

/** What is no list counts as an empty one. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) =>
    Array.isArray(value) ? value.filter((item) => item != null).map((item) => read(item)) : [];

/** Some lists travel as their JSON text. */
export const jsonListOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) =>
    listOf(read)(typeof value === 'string' ? parseFields(value) : value);

type Members = Record<string, Reader<unknown>>;
type ValuesOf<Given extends Members> = { [Name in keyof Given]: ReturnType<Given[Name]> };
type SureNames<Given extends Members> = {
  [Name in keyof Given]: undefined extends ReturnType<Given[Name]> ? never : Name;
}[keyof Given];
/** A member whose reader may give nothing may be missing. */
type RecordOf<Given extends Members> = Partial<ValuesOf<Given>> &
  Pick<ValuesOf<Given>, SureNames<Given>>;

/** Reads these members, and passes on whatever else the server sent. */
export const recordOf =
  <Given extends Members>(members: Given): Reader<RecordOf<Given>> =>
  (value) =>
    readInto({ ...toFields(value) }, members, value);

/** Reads these members, and leaves the others out. */
export const exactRecordOf =
  <Given extends Members>(members: Given): Reader<RecordOf<Given>> =>
  (value) =>
    readInto({}, members, value);

function readInto<Given extends Members>(record: Fields, members: Given, value: unknown) {
  const fields = toFields(value);
  for (const [name, read] of Object.entries(members)) {
    const member = read(fields[name]);
    if (member === undefined) delete record[name];
    else record[name] = member;
  }
  return record as RecordOf<Given>;
}

/** Any of these members may be missing. */
export const partial = <Given extends Members>(members: Given) =>
  Object.fromEntries(Object.entries(members).map(([name, read]) => [name, optional(read)])) as {
    [Name in keyof Given]: Reader<ReturnType<Given[Name]> | undefined>;
  };
