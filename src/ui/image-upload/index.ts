export { ImageUpload } from './image-upload';
export type { UploadedImage } from './uploaded-image';
