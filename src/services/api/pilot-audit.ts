import { pilotRequest } from '@/core/http';
import { isValidPhone } from '@/core/validation';
import { jsonListOf, recordOf, toFields, toNumber, toText } from './fields';

/** How far a pilot's certification is, also in the person's own record. */
export enum AuditStatus {
  NOT_SUBMITTED = 0,
  PENDING = 1,
  APPROVED = 2,
  REJECTED = 3,
}

export enum Gender {
  UNKNOWN = 0,
  MALE = 1,
  FEMALE = 2,
}

/** An application to be certified; pictures are object keys. */
export interface PilotAuditSubmitParams {
  phone: string;
  sex?: Gender;
  /** Row number in the region table. */
  regionId: number;
  licenseUrl: string[];
  droneUrl: string[];
  /** Size class of the drone. */
  droneType?: number;
  droneName: string;
  /** Names of the kinds of work. */
  serviceType: string[];
}

const toAuditInfo = recordOf({
  auditStatus: toNumber,
  /** Why it was rejected. */
  auditReason: toText,
  /** As on the identity card. */
  cardName: toText,
  phone: toText,
  droneType: toNumber,
  droneName: toText,
  droneUrl: jsonListOf(toText),
  licenseUrl: jsonListOf(toText),
});

export type PilotAuditInfo = ReturnType<typeof toAuditInfo>;

const MAX_PICTURES = 3;

/** The first thing that keeps an application from being sent. */
export function validateAuditSubmitParams(params: PilotAuditSubmitParams): string | null {
  const { phone, sex, regionId, licenseUrl, droneUrl, droneType, droneName, serviceType } = params;
  if (!phone.trim()) return '请输入联系电话';
  if (!isValidPhone(phone)) return '请输入正确的手机号';
  if (sex === undefined) return '请选择性别';
  if (!(sex in Gender)) return '性别参数无效';
  if (!(regionId > 0)) return '请选择服务地区';
  if (licenseUrl.length === 0) return '请上传执照证书图片';
  if (licenseUrl.length > MAX_PICTURES) return '执照证书图片最多上传3张';
  if (droneUrl.length === 0) return '请上传无人机照片';
  if (droneUrl.length > MAX_PICTURES) return '无人机照片最多上传3张';
  if (droneType === undefined) return '请选择无人机机型';
  if (!(droneType > 0)) return '无人机机型参数无效';
  if (!droneName.trim()) return '请输入无人机名称';
  if (serviceType.length === 0) return '请选择服务类型';
  return null;
}

/** Sends what it is given: callers check it first. */
export async function pilotAuditSubmit(params: PilotAuditSubmitParams): Promise<void> {
  await pilotRequest('/api/v1/user/profile/pilotAuditSubmit', {
    method: 'POST',
    data: {
      ...params,
      phone: params.phone.trim(),
      droneName: params.droneName.trim(),
      licenseUrl: JSON.stringify(params.licenseUrl),
      droneUrl: JSON.stringify(params.droneUrl),
      serviceType: JSON.stringify(params.serviceType),
    },
  });
}

/** How the last application stands. */
export async function pilotPreCheck(): Promise<PilotAuditInfo> {
  const answer = await pilotRequest('/api/v1/user/profile/pilotPreCheck', { method: 'POST' });
  if (typeof toFields(answer).auditStatus !== 'number') {
    throw new Error('查询审核状态失败，请稍后重试');
  }
  return toAuditInfo(answer);
}
