import { getErrorMessage } from '@/core/http';
import { getCurrentRole, getRoleStorage, getSessionEpoch } from '@/core/storage';
import { getCurrentPosition, hasLocationPermission, type Position } from '@/platform/location';
import { reportLocation } from '@/services/api/location';
import { ensureLocationPermission } from '@/services/location/ensure-location-permission';
import { getDistance } from '@/services/location/get-distance';
import { wgsToGcj } from '@/services/location/wgs-to-gcj';

const POSITION_TIMEOUT_MS = 8000;

interface Report {
  /** GCJ-02 degrees. */
  position: [lng: number, lat: number];
  at: number;
  /** The pilot's session then: the next pilot on this device has not been reported yet. */
  session: number;
}

/** Tells the server where the pilot is, while a pilot uses the app and moves. */
export class LocationReporterService {
  static readonly DEFAULT_INTERVAL = 60_000;
  static readonly MIN_CHANGE_METERS = 50;

  private timer: ReturnType<typeof setInterval> | undefined;
  private lastReport: Report | undefined;
  private hasAsked = false;

  constructor(private readonly interval = LocationReporterService.DEFAULT_INTERVAL) {}

  get running(): boolean {
    return this.timer !== undefined;
  }

  /** Milliseconds since the epoch; 0 without a report. */
  get lastReportAt(): number {
    return this.lastReport?.at ?? 0;
  }

  start(): void {
    if (this.running) return;
    console.info(`[LocationReporter] 启动, 间隔 ${this.interval / 1000}s`);
    this.timer = setInterval(() => this.tick(), this.interval);
    this.tick();
  }

  stop(): void {
    if (!this.running) return;
    clearInterval(this.timer);
    this.timer = undefined;
    this.lastReport = undefined;
    console.info('[LocationReporter] 已停止，缓存已清理');
  }

  private async tick(): Promise<void> {
    try {
      await this.reportIfMoved();
    } catch (error) {
      console.warn('[LocationReporter] 上报失败:', getErrorMessage(error));
    }
  }

  private async reportIfMoved(): Promise<void> {
    if (!isPilotHere()) return;
    const session = getSessionEpoch('pilot');
    if (!(await this.mayLocate())) {
      console.warn('[LocationReporter] 无位置权限，跳过上报');
      return;
    }
    const fix = await takePosition(this.interval / 2);
    if (!fix) return;

    const position = wgsToGcj(fix.longitude, fix.latitude);
    if (this.lastReport?.session === session) {
      const moved = getDistance(this.lastReport.position, position);
      if (moved < LocationReporterService.MIN_CHANGE_METERS) {
        console.info('[LocationReporter] 位置无显著变化，跳过上报');
        return;
      }
    }
    // The search took its time: by now a user, or another pilot, may have the phone.
    if (!isPilotHere() || getSessionEpoch('pilot') !== session) return;
    const [lon, lat] = position;
    await reportLocation({ lon, lat, userType: 'pilot' });
    this.lastReport = { position, at: Date.now(), session };
  }

  /** Whoever refuses isn't asked again each minute, but can still allow it elsewhere. */
  private mayLocate(): Promise<boolean> {
    if (this.hasAsked) return hasLocationPermission();
    this.hasAsked = true;
    return ensureLocationPermission();
  }
}

function isPilotHere(): boolean {
  if (getCurrentRole() !== 'pilot') {
    console.info('[LocationReporter] 非飞手身份，跳过上报');
    return false;
  }
  if (!getRoleStorage('pilot').getAccessToken()) {
    console.info('[LocationReporter] 飞手未登录，跳过上报');
    return false;
  }
  return true;
}

async function takePosition(maximumAge: number): Promise<Position | null> {
  try {
    return await getCurrentPosition({ timeout: POSITION_TIMEOUT_MS, maximumAge });
  } catch (error) {
    console.warn('[LocationReporter] GPS 获取失败:', getErrorMessage(error));
    return null;
  }
}

/** The app's one reporter. */
export const LocationReporter = new LocationReporterService();
