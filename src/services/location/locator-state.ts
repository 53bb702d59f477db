import { Listeners } from '@/platform/listeners';
import type { ReverseGeocodeResult } from '@/services/api/map';

/** The address parts are empty where the server names none, and before the first success. */
export interface LocateResult extends ReverseGeocodeResult {
  /** GCJ-02 degrees of the last position found; 0 before any. */
  lng: number;
  lat: number;
  /** What the last search failed with. */
  error: string | null;
}

export interface CityLocatorSnapshot extends LocateResult {
  loading: boolean;
}

/** Stands for the city of a position for which the server names none. */
export const UNKNOWN_CITY = '未知';

export const NOWHERE: LocateResult = {
  city: '',
  province: '',
  district: '',
  town: '',
  street: '',
  streetNumber: '',
  adcode: '',
  formattedAddress: '',
  lng: 0,
  lat: 0,
  error: null,
};

/** What screens see of the locator: a record that is replaced at every change, and never altered. */
export class LocatorState {
  private snapshot: CityLocatorSnapshot = { ...NOWHERE, loading: false };
  private readonly listeners = new Listeners();

  getState = (): CityLocatorSnapshot => this.snapshot;

  subscribe = this.listeners.subscribe;

  protected _notify(change: Partial<CityLocatorSnapshot>): void {
    this.snapshot = { ...this.snapshot, ...change };
    this.listeners.tell();
  }

  get city() {
    return this.snapshot.city;
  }
  get province() {
    return this.snapshot.province;
  }
  get district() {
    return this.snapshot.district;
  }
  get town() {
    return this.snapshot.town;
  }
  get street() {
    return this.snapshot.street;
  }
  get streetNumber() {
    return this.snapshot.streetNumber;
  }
  get adcode() {
    return this.snapshot.adcode;
  }
  get formattedAddress() {
    return this.snapshot.formattedAddress;
  }
  get lng() {
    return this.snapshot.lng;
  }
  get lat() {
    return this.snapshot.lat;
  }
  get loading() {
    return this.snapshot.loading;
  }
  get error() {
    return this.snapshot.error;
  }
}
