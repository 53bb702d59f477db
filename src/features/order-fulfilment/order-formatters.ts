/*
 * Turns the raw fields of an order into texts and picture addresses for the screens. The two date
 * formatters share one strict reader and fall back to the text as it came when that finds no real
 * date. Quantities come as a text or as a list of entries, and one helper makes a plain list of
 * texts from both. No function here keeps state.
 */
import type { CustomSpecSnap, DroneOrderDetail } from '@/services/api/drone-order';
import { twoDigits } from '@/ui/formats';
import { resolveImageUrls } from '@/ui/image-url';

type Place = Pick<DroneOrderDetail, 'provinceName' | 'cityName' | 'districtName' | 'address'>;

/** As the server writes times, with or without the time of day. */
const DATE_TEXT = /^(\d+)[-/](\d+)[-/](\d+)(?:\s+(\d+):(\d+)(?::(\d+))?)?$/;

export function formatDateTime(text: string | null | undefined): string {
  const date = readDate(text);
  // An empty text stays empty, because `??` replaces only null and undefined with the dash.
  return date ? `${date.day.join('-')}  ${date.time.join(':')}` : (text ?? '-');
}

export function formatShortDate(text: string | null | undefined): string {
  return readDate(text)?.day.join('.') ?? text ?? '-';
}

function readDate(text: string | null | undefined) {
  const match = text?.trim().match(DATE_TEXT);
  if (!match) return undefined;
  // Groups of a missing time of day are undefined and read as 0, so a bare day gets the time
  // 00:00:00.
  const [year, month, day, hour, minute, second] = match.slice(1).map((part) => Number(part ?? 0));
  const date = new Date(year, month - 1, day, hour, minute, second);
  // The kit's calendar carries impossible days over to the next month.
  if (date.getMonth() !== month - 1 || date.getHours() !== hour) return undefined;
  // Built from the numbers in the text; the date object serves only as a check, as it would turn
  // 2024-02-31 into 2 March.
  return {
    day: [String(year), twoDigits(month), twoDigits(day)],
    time: [hour, minute, second].map(twoDigits),
  };
}

export function formatAppointment({
  appointmentType,
  fixedTime,
  startTime,
  endTime,
}: DroneOrderDetail): string {
  // An empty fixed time falls through to the interval below, which may still have a start.
  if (appointmentType === 'fixed' && fixedTime) return `预约时间：${fixedTime.split(/\s/)[0]}`;
  // The start decides: without it the end is left out too, and the result is a dash.
  const days = startTime ? [startTime, endTime].filter((day) => day) : [];
  return `预约时间：${days.map((day) => day?.replace(' 00:00:00', '')).join(' - ') || '-'}`;
}

export function formatFullAddress({ provinceName, cityName, districtName, address }: Place) {
  return [provinceName, cityName, districtName, address].filter(Boolean).join('');
}

/** The first quantity of an order's service, and the others in one line. */
export function formatCustomSpecs(specs: unknown): { primary: string; meta: string } {
  const [primary = '', ...others] = listSpecs(specs);
  return { primary, meta: others.join('丨') };
}

function listSpecs(specs: unknown): string[] {
  if (typeof specs === 'string') {
    return specs
      .split(/[、丨|]/)
      .map((piece) => piece.trim())
      .filter(Boolean);
  }
  if (!Array.isArray(specs)) return [];
  // The loose comparison with null keeps a value of 0, so 0 with the unit 亩 reads 0亩.
  return (specs as Partial<CustomSpecSnap>[])
    .filter((spec) => spec?.value != null && spec.unit)
    .map(({ value, unit }) => `${value}${unit}`);
}

export function formatAccompanying(accompanying: DroneOrderDetail['accompanying']): string {
  return accompanying ? '有地面协同地勤人员' : '无地面协同地勤人员';
}

export function formatMealStayTags(
  meal: DroneOrderDetail['meal'],
  stay: DroneOrderDetail['stay'],
): string {
  return `${meal ? '有餐食' : '无餐食'}   ${stay ? '有住宿' : '无住宿'}`;
}

export function extractImageUrls(images: unknown): string[] {
  return resolveImageUrls(images);
}

export function getServiceTitle({
  itemName,
  categoryName,
}: Pick<DroneOrderDetail, 'itemName' | 'categoryName'>): string {
  // `||` passes over empty names as well as missing ones.
  return itemName || categoryName || '服务项目';
}
