/*
 * Defines the state of the application form and converts it both ways: an earlier record becomes
 * changes to lay over a form, and a finished form becomes the parameters of a submission.
 */
import type { RegionSelection } from '@/features/profile/region-picker/region-selection';
import {
  Gender,
  type PilotAuditInfo,
  type PilotAuditSubmitParams,
} from '@/services/api/pilot-audit';
import type { UploadedImage } from '@/ui/image-upload';
import { type DroneType, getDroneTypeText } from './cert-choices';

export interface CertFormState {
  phone: string;
  gender: Gender;
  region?: RegionSelection;
  licenseImages: UploadedImage[];
  droneImages: UploadedImage[];
  droneType?: DroneType;
  droneName: string;
  /** In the order in which they were chosen. */
  serviceTags: string[];
  agreed: boolean;
}

export type ChangeCertForm = (changes: Partial<CertFormState>) => void;

/**
 * Region and size class are absent, so neither starts out chosen, while the gender does.
 */
export const EMPTY_FORM: CertFormState = {
  phone: '',
  gender: Gender.MALE,
  licenseImages: [],
  droneImages: [],
  droneName: '',
  serviceTags: [],
  agreed: false,
};

/** What another application takes over from the last one. */
export function toFormChanges(record: PilotAuditInfo): Partial<CertFormState> {
  // An empty name or an unknown class is left out altogether, so that merging the changes doesn't
  // overwrite what the form has.
  const { droneName, droneType, droneUrl, licenseUrl } = record;
  return {
    licenseImages: licenseUrl.map(toUploadedImage),
    droneImages: droneUrl.map(toUploadedImage),
    ...(droneName && { droneName }),
    ...(getDroneTypeText(droneType) && { droneType }),
  };
}

/**
 * Checks nothing: without a region the id is 0, and a name of blanks becomes empty.
 */
export function toAuditParams(form: CertFormState): PilotAuditSubmitParams {
  return {
    phone: form.phone.trim(),
    sex: form.gender,
    regionId: form.region?.regionId ?? 0,
    licenseUrl: form.licenseImages.map(({ url }) => url),
    droneUrl: form.droneImages.map(({ url }) => url),
    droneType: form.droneType,
    droneName: form.droneName.trim(),
    serviceType: form.serviceTags,
  };
}

/**
 * A photo from a record has no local file, so its stored address serves for showing and for
 * sending.
 */
const toUploadedImage = (address: string): UploadedImage => ({ uri: address, url: address });
