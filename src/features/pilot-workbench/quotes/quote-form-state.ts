/*
 * Turns a price template into the strings its form edits, and those strings back into the body
 * that is sent. On the way in, a missing value becomes an empty string; on the way out, text is
 * trimmed, numbers are parsed and emptied ladder rows are dropped. The ladder arrives as an array
 * but leaves as a JSON string.
 */
import type { PilotQuote, PilotQuoteBody, QuoteLadderRow } from '@/services/api/pilot-quote';
import { parseNum } from './parse-num';

/** A step of the price ladder as it is typed. */
export interface LadderFormRow {
  start: string;
  end: string;
  unit: string;
  price: string;
}

export interface QuoteForm {
  name: string;
  cropName: string;
  heightStart: string;
  heightEnd: string;
  distStart: string;
  distEnd: string;
  remark: string;
  ladder: LadderFormRow[];
}

/**
 * One object stands for every blank row, so a row must be replaced and never changed in place.
 */
export const BLANK_ROW: LadderFormRow = { start: '', end: '', unit: '', price: '' };

/**
 * The default covers a missing value only, so a 0 shows as "0" and not as a blank.
 */
const toFormText = (value: string | number = '') => String(value);

export function toQuoteForm(quote: PilotQuote | undefined): QuoteForm {
  return {
    name: toFormText(quote?.templateName),
    cropName: toFormText(quote?.cropName),
    heightStart: toFormText(quote?.heightDiffMin),
    heightEnd: toFormText(quote?.heightDiffMax),
    distStart: toFormText(quote?.distanceMin),
    distEnd: toFormText(quote?.distanceMax),
    remark: toFormText(quote?.remark),
    ladder: initLadder(quote?.quoteRule),
  };
}

function initLadder(rules: QuoteLadderRow[] = []): LadderFormRow[] {
  // A new form opens with three rows; those left blank are not sent.
  if (rules.length === 0) return [BLANK_ROW, BLANK_ROW, BLANK_ROW];
  return rules.map(({ min, max, unit, price }) => ({
    start: toFormText(min),
    end: toFormText(max),
    unit: toFormText(unit),
    price: toFormText(price),
  }));
}

/** A row is dropped by emptying it; a single space keeps it. */
export const getFilledRows = (ladder: LadderFormRow[]) =>
  ladder.filter((row) => Object.values(row).some(Boolean));

/** Of a form without mistakes. */
export function toQuoteBody(quoteType: number, form: QuoteForm): PilotQuoteBody {
  const rows = getFilledRows(form.ladder).map(({ start, end, unit, price }) => ({
    min: parseNum(start),
    max: parseNum(end),
    unit: unit.trim(),
    price: parseNum(price),
  }));
  // A blank height or distance is sent as 0, as kinds of work other than lifting need not fill
  // them in.
  return {
    quoteType,
    templateName: form.name.trim(),
    cropName: form.cropName.trim() || undefined,
    heightDiffMin: parseNum(form.heightStart) ?? 0,
    heightDiffMax: parseNum(form.heightEnd) ?? 0,
    distanceMin: parseNum(form.distStart) ?? 0,
    distanceMax: parseNum(form.distEnd) ?? 0,
    quoteRule: JSON.stringify(rows),
    remark: form.remark.trim() || undefined,
  };
}
