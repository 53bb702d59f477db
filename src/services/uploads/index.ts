export { fetchStsCredentials, type StsCredentials } from '@/services/api/cos';
export { buildCosObjectUrl, generateCosObjectKey } from './cos-object';
export { getFileExtension, resolveFileName, resolveMimeType } from './file-type';
export { mapWithConcurrency } from './map-with-concurrency';
export { pickAndCropImage } from './pick-and-crop-image';
export {
  type PickedImage,
  type PickedMedia,
  pickMedia,
  pickMultipleImages,
  pickSingleImage,
  takePhoto,
} from './pick-images';
export { keepPicked } from './picked-addresses';
export { splitProgress } from './split-progress';
export { clearStsCache, getStsCredentials } from './sts-cache';
export type { OnProgress, UploadAsset, UploadOptions, UploadResult } from './types';
export { buildUploadFormData, normalizeUploadResult } from './upload-form';
export {
  uploadImages,
  uploadImagesToCos,
  uploadImagesToCosWithCredentials,
  uploadImagesViaBackend,
} from './upload-images';
export { uriToBlob } from './uri-to-blob';
