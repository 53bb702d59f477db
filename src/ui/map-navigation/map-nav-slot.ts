import type { MapTarget } from './map-links';

export interface MapNavHandle {
  show(target: MapTarget): void;
  close(): void;
}

let currentSheet: MapNavHandle | null = null;

export function registerMapNav(sheet: MapNavHandle): void {
  currentSheet = sheet;
}

export function unregisterMapNav(): void {
  currentSheet = null;
}

/** Lets the person choose the map app that leads there. */
export function openMapNav(target: MapTarget): void {
  currentSheet?.show(target);
}

export function closeMapNav(): void {
  currentSheet?.close();
}
