import { FAR_SCHOOLS } from './beyond';
import { CITY_SCHOOLS } from './city';
import { COUNTY_SCHOOLS } from './counties';
import type { School } from './school';

/** Whoever teaches, by name. */
export const SCHOOLS: Record<string, School> = {
  ...CITY_SCHOOLS,
  ...COUNTY_SCHOOLS,
  ...FAR_SCHOOLS,
};
