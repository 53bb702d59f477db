import { getErrorMessage } from '@/core/http';
import { CityService } from './city-service';
import { getDistance } from './get-distance';
import { getRawCoords } from './get-raw-coords';
import { type LocateResult, LocatorState, NOWHERE, UNKNOWN_CITY } from './locator-state';
import { wgsToGcj } from './wgs-to-gcj';

const SAME_PLACE_METERS = 1000;

/** Finds the city that the device is in, and keeps it until `reload`. */
export class CityLocatorService extends LocatorState {
  static readonly MAX_RETRIES = 2;
  static readonly BASE_TIMEOUT = 10_000;
  static readonly RETRY_TIMEOUTS = [12_000, 15_000] as const;
  static readonly RETRY_DELAYS = [500, 1000] as const;
  static readonly CACHE_5MIN = 300_000;
  static readonly CACHE_30S = 30_000;
  static readonly CACHE_NONE = 0;
  static readonly COOLDOWN_NORMAL = 3000;
  static readonly COOLDOWN_FORCE = 1500;

  private pendingRun: Promise<LocateResult> | undefined;
  private _lastFailAt = 0;

  constructor() {
    super();
    this._warmUp();
  }

  /** Never fails: the result's `error` tells. A city that is known already is not sought again. */
  async locate(): Promise<LocateResult> {
    if (this.city && this.error === null) return this._buildResult();
    return this.run(false, CityLocatorService.COOLDOWN_NORMAL);
  }

  /** Seeks the city at a new position. While another search runs, it gives that one's result. */
  async reload(): Promise<LocateResult> {
    return this.run(true, CityLocatorService.COOLDOWN_FORCE);
  }

  /** For a press after a failure: where `reload` would still refuse to search, this waits first. */
  async retry(): Promise<LocateResult> {
    this._notify({ loading: true });
    const left = this._lastFailAt + CityLocatorService.COOLDOWN_FORCE - Date.now();
    await new Promise((done) => setTimeout(done, Math.max(0, left)));
    return this.run(true, 0);
  }

  private async run(force: boolean, coolDown: number): Promise<LocateResult> {
    if (this._isCoolingDown(coolDown)) return { ...NOWHERE, error: this.error };
    if (!this.pendingRun) {
      this.pendingRun = this._doLocateWithRetry(force).finally(() => {
        this.pendingRun = undefined;
        this._notify({ loading: false });
      });
      // Told only now, so that a listener that calls `locate` joins the run.
      this._notify({ loading: true, error: null });
    }
    return this.pendingRun;
  }

  private _isCoolingDown(length: number): boolean {
    return this.error !== null && Date.now() - this._lastFailAt < length;
  }

  private _buildResult(): LocateResult {
    const { loading, ...result } = this.getState();
    return result;
  }

  private async _doLocateWithRetry(force: boolean): Promise<LocateResult> {
    const { MAX_RETRIES, BASE_TIMEOUT, RETRY_TIMEOUTS, RETRY_DELAYS } = CityLocatorService;
    const { CACHE_30S, CACHE_5MIN, CACHE_NONE } = CityLocatorService;
    let message: string;
    try {
      return await this._doLocateOnce(BASE_TIMEOUT, force ? CACHE_30S : CACHE_5MIN);
    } catch (error) {
      message = getErrorMessage(error, '定位失败');
      console.warn('[CityLocator] 首次尝试失败:', message);
    }
    for (let retry = 0; retry < MAX_RETRIES; retry += 1) {
      await new Promise((done) => setTimeout(done, RETRY_DELAYS[retry]));
      try {
        return await this._doLocateOnce(RETRY_TIMEOUTS[retry], CACHE_NONE);
      } catch (error) {
        message = getErrorMessage(error, '定位失败');
        console.warn(`[CityLocator] 重试 ${retry + 1} 失败:`, message);
      }
    }
    this._lastFailAt = Date.now();
    this._notify({ error: message });
    return { ...NOWHERE, error: message };
  }

  private async _doLocateOnce(timeout: number, maximumAge: number): Promise<LocateResult> {
    await CityService.init();
    const { longitude, latitude } = await getRawCoords({ timeout, maximumAge });
    const [lng, lat] = wgsToGcj(longitude, latitude);
    const address = (await CityService.reverseGeocodeCoords(lng, lat)) ?? this.addressAt(lng, lat);
    this._notify({ ...NOWHERE, ...address, city: address?.city || UNKNOWN_CITY, lng, lat });
    return this._buildResult();
  }

  /** What is known already: a reload without a network mustn't forget the city that one is in. */
  private addressAt(lng: number, lat: number): LocateResult | undefined {
    const moved = getDistance([this.lng, this.lat], [lng, lat]);
    return moved < SAME_PLACE_METERS ? this._buildResult() : undefined;
  }

  private async _warmUp(): Promise<void> {
    try {
      await CityService.init();
    } catch (error) {
      console.warn('[CityLocator] 预热失败:', error);
    }
  }
}

export const CityLocator = new CityLocatorService();
