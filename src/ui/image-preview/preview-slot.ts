type PreviewHandler = (images: readonly string[], initialIndex: number) => void;

let currentHandler: PreviewHandler | null = null;

export function registerImagePreview(handler: PreviewHandler): void {
  currentHandler = handler;
}

export function unregisterImagePreview(): void {
  currentHandler = null;
}

/** Opens pictures over the whole screen; their addresses must be complete. */
export function previewImages(images: readonly string[], initialIndex = 0): void {
  currentHandler?.(images, initialIndex);
}
