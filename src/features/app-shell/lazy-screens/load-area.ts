import type { ComponentType } from 'react';
import { type AppRole, getCurrentRole } from '@/core/storage';

type Screens = Record<string, ComponentType>;

/** The screens that no start shows. In the browser each area is a file of its own. */
const AREAS = {
  'app-shell': () => import('./areas/app-shell'),
  chat: () => import('./areas/chat'),
  circle: () => import('./areas/circle'),
  'dev-tools': () => import('./areas/dev-tools'),
  exam: () => import('./areas/exam'),
  home: () => import('./areas/home'),
  mall: () => import('./areas/mall'),
  'mall-orders': () => import('./areas/mall-orders'),
  'my-orders': () => import('./areas/my-orders'),
  news: () => import('./areas/news'),
  'order-code': () => import('./areas/order-code'),
  'order-fulfilment': () => import('./areas/order-fulfilment'),
  'order-placement': () => import('./areas/order-placement'),
  'pilot-workbench': () => import('./areas/pilot-workbench'),
  profile: () => import('./areas/profile'),
  publishing: () => import('./areas/publishing'),
  stores: () => import('./areas/stores'),
  'web-links': () => import('./areas/web-links'),
} satisfies Record<string, () => Promise<Screens>>;

export type Area = keyof typeof AREAS;
export type ScreenName<A extends Area> = string & keyof Awaited<ReturnType<(typeof AREAS)[A]>>;

/** What a role is likely to open first after its start. */
const FIRST_AREAS: Record<AppRole, Area[]> = {
  user: ['home', 'order-placement', 'order-fulfilment'],
  pilot: ['home', 'pilot-workbench', 'order-fulfilment'],
};

const loadedAreas: Partial<Record<Area, Screens>> = {};

export const getLoadedArea = (area: Area) => loadedAreas[area];

/** A file that gets lost on the way is asked for once more. */
export async function loadArea(area: Area): Promise<Screens> {
  const load: () => Promise<Screens> = AREAS[area];
  loadedAreas[area] = await load().catch(load);
  return loadedAreas[area];
}

/** One after the other, without the developer pages. One that fails keeps none of the others back. */
export async function loadAreasAhead() {
  const areas = new Set([...FIRST_AREAS[getCurrentRole()], ...(Object.keys(AREAS) as Area[])]);
  areas.delete('dev-tools');
  for (const area of areas) await loadArea(area).catch(() => {});
}
