/*
 * Turns a loaded homepage into the editor's form, and the form back into an update.
 */
import type { fetchPilotHomepage, updatePilotHomepage } from '@/services/api/pilot-homepage';
import type { UploadedImage } from '@/ui/image-upload';
import { resolveImageUrls } from '@/ui/image-url';

/**
 * Taken from what the request resolves to, so it follows the API without a second declaration.
 */
export type OwnHomepage = Awaited<ReturnType<typeof fetchPilotHomepage>>;

interface HomepageForm {
  introduce: string;
  drones: UploadedImage[];
  /** In the order in which they were chosen. Some come from the certification and aren't offered here. */
  serviceTypes: string[];
}

export const HOMEPAGE_SERVICE_TAGS = [
  '农业植保',
  '高空清洗',
  '吊运作业',
  '航拍测绘',
  '电力巡检',
  '物流配送',
  '应急救援',
  '环境保护',
];

/**
 * Missing fields become empty ones. Stored pictures enter as already uploaded, with one address as
 * both `uri` and `url`.
 */
export function toHomepageForm(homepage: OwnHomepage): HomepageForm {
  return {
    introduce: homepage.introduce ?? '',
    drones: resolveImageUrls(homepage.droneUrl).map((address) => ({ uri: address, url: address })),
    serviceTypes: homepage.serviceType ?? [],
  };
}

/**
 * The form has no certificates, so they are taken from the loaded homepage and sent along.
 */
export function toHomepageUpdate(
  { introduce, drones, serviceTypes }: HomepageForm,
  { licenseUrl }: OwnHomepage,
): Parameters<typeof updatePilotHomepage>[0] {
  return {
    introduce,
    droneUrl: drones.map(({ url }) => url),
    licenseUrl: resolveImageUrls(licenseUrl),
    serviceType: serviceTypes,
  };
}
