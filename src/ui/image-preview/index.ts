export { previewImages } from './preview-images';
