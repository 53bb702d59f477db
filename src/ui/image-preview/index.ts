export { ImagePreviewSheet } from './image-preview-sheet';
export { previewImages } from './preview-slot';
