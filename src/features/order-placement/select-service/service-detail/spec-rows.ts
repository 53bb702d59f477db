import type { CustomSpecSnap, ServiceItemDetail } from '@/services/api/drone-order';

export type SpecDefinitions = ServiceItemDetail['customSpecs'];

/** Quantities by the ids of their rows. */
export type SpecValues = Record<string, number>;

interface SpecRow {
  id: string;
  label: string;
  unit: string;
  min: number;
  max?: number;
  step?: number;
}

/** What is asked of a service that defines nothing itself. */
const COMMON_ROWS: SpecRow[] = [
  { id: 'area', label: '选择作业单位的数量', unit: '平米', min: 100, max: 9999, step: 100 },
  { id: 'plane', label: '飞机数量', unit: '架', min: 1, max: 10 },
  { id: 'days', label: '作业天数', unit: '天', min: 1, max: 30 },
];

export function getSpecRows(definitions: SpecDefinitions): SpecRow[] {
  if (!definitions?.length) return COMMON_ROWS;
  return definitions.map(({ desc, unit }, index) => ({
    id: String(index),
    label: desc,
    unit,
    min: 1,
  }));
}

export function getLowestValues(rows: SpecRow[]): SpecValues {
  return Object.fromEntries(rows.map(({ id, min }) => [id, min]));
}

/** The quantities as an order takes them. */
export function toSpecSnaps(definitions: SpecDefinitions, values: SpecValues): CustomSpecSnap[] {
  return getSpecRows(definitions).map(({ id, label, unit }) => ({
    desc: label,
    value: values[id] ?? 1,
    unit,
  }));
}
