import { setTimeout } from 'node:timers';
import { findDistrictId, regionNames } from './addresses';
import { findByAddress } from './gazetteer';
import type { Account, Nickname } from './people';
import { keysOfPictures, type Pilot } from './pilots';

/** What somebody sends in to become a pilot; the pictures are keys. */
export interface Application
  extends Pick<Pilot, 'droneName' | 'droneType' | 'droneUrl' | 'licenseUrl' | 'serviceType'> {
  phone: string;
  /** Row number in the region table. */
  regionId: number;
}

interface Judgement {
  application: Application;
  /** Why it was refused; empty for the others. */
  auditReason: string;
}

/** Long enough to see that it waits. */
const JUDGED_AFTER_MS = 30_000;

/** The certification of pilots. Its outcome stands in the account. */
export class Applications {
  private readonly latest: Map<Account, Judgement>;

  constructor(
    accounts: readonly Account[],
    private readonly pilots: Map<Account, Pilot>,
  ) {
    this.latest = new Map(seedApplications(accounts));
  }

  find(account: Account): Partial<Judgement> {
    return this.latest.get(account) ?? {};
  }

  send(account: Account, application: Application) {
    this.latest.set(account, { application, auditReason: '' });
    account.pilotAuditStatus = 1;
    setTimeout(() => {
      if (this.find(account).application === application) this.judge(account);
    }, JUDGED_AFTER_MS).unref();
  }

  /** Refuses with a reason, approves without one. Tells whether there was something to judge. */
  judge(account: Account, auditReason = ''): boolean {
    const { application } = this.find(account);
    if (!application || account.pilotAuditStatus !== 1) return false;
    this.latest.set(account, { application, auditReason });
    account.pilotAuditStatus = auditReason ? 3 : 2;
    if (!auditReason) this.pilots.set(account, toPilot(application));
    return true;
  }
}

function toPilot({ phone, regionId, ...shown }: Application): Pilot {
  const regionName = Object.values(regionNames(regionId)).join('');
  const position = findByAddress(regionName) ?? { lon: 0, lat: 0 };
  return { ...shown, position, regionName, introduce: '', reviews: [] };
}

interface FirstApplication extends Pick<Pilot, 'droneName' | 'droneType' | 'serviceType'> {
  place: [city: string, district: string];
  drones: number[];
  certificates: number[];
  auditReason?: string;
}

/** Of those who were no pilots yet when the local services started. */
const FIRST_APPLICATIONS: Partial<Record<Nickname, FirstApplication>> = {
  山地吊运阿力: {
    place: ['六安市', '金寨县'],
    droneName: '禾翼 T50 吊运无人机',
    droneType: 3,
    drones: [3, 12],
    certificates: [1, 3],
    serviceType: ['吊运作业'],
  },
  大圩航拍小谢: {
    place: ['合肥市', '包河区'],
    droneName: '禾翼 M10 测绘无人机',
    droneType: 1,
    drones: [8],
    certificates: [5],
    serviceType: ['测绘', '巡检'],
    auditReason: '缺少无人机操控员执照，请补充上传清晰的照片后重新提交。',
  },
};

function seedApplications(accounts: readonly Account[]) {
  return accounts.flatMap((account): [Account, Judgement][] => {
    const first = FIRST_APPLICATIONS[account.nickname as Nickname];
    if (!first) return [];
    const { place, drones, certificates, auditReason = '', ...rest } = first;
    const application = {
      ...rest,
      ...keysOfPictures(account, drones, certificates),
      phone: account.phone,
      regionId: findDistrictId(...place),
    };
    return [[account, { application, auditReason }]];
  });
}
