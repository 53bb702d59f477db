/*
 * Holds what a pilot can choose from in the form, as values paired with their labels, and turns a
 * drone's size class back into its label for display.
 */
import { Gender } from '@/services/api/pilot-audit';

/** Size classes of drones. */
export enum DroneType {
  /**
   * These numbers are sent as they are with an application, so they must not be renumbered.
   */
  SMALL = 1,
  MEDIUM = 2,
  LARGE = 3,
  OTHER = 4,
}

export interface Choice<Value> {
  value: Value;
  label: string;
}

export const DRONE_TYPES: readonly Choice<DroneType>[] = [
  { value: DroneType.SMALL, label: '小型' },
  { value: DroneType.MEDIUM, label: '中型' },
  { value: DroneType.LARGE, label: '大型' },
  { value: DroneType.OTHER, label: '其他' },
];

export const GENDERS: readonly Choice<Gender>[] = [
  { value: Gender.MALE, label: '先生' },
  { value: Gender.FEMALE, label: '女士' },
];

export const SERVICE_TAGS = ['农业植保', '高空清洗', '吊运作业', '表演活动', '巡检', '测绘'];

/** Empty for a class that the app doesn't know. */
export function getDroneTypeText(value?: number): string {
  // A missing value matches no entry and gives the empty text too; 2 gives 中型.
  return DRONE_TYPES.find((type) => type.value === value)?.label ?? '';
}
