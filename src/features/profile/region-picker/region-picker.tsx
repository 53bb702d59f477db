import type { RegionSelection } from './region-selection';

interface RegionPickerProps {
  /** The place to preselect. */
  value?: RegionSelection | null;
  onConfirm: (selection: RegionSelection) => void;
  /** The located city; its row shows only with one. */
  currentLocation?: string;
  locationLng?: number;
  locationLat?: number;
  /** Locates the device anew with the shared locator, and completes when that is done. */
  onRelocate?: () => Promise<unknown>;
  level?: 2 | 3;
}

export function RegionPicker(_props: RegionPickerProps) {
  return null;
}
