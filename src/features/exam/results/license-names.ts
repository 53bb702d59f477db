/*
 * Gives each licence level its Chinese name; the Record type demands one for every level.
 */
import type { LicenseLevel } from '@/services/api/caac';

export const LICENSE_NAMES: Record<LicenseLevel, string> = {
  vlos: '视距内驾驶员',
  bvlos: '超视距驾驶员',
  instructor: '教员',
};
