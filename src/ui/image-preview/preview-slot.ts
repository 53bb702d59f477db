import type { PreviewPages } from './preview-pages';

export interface Preview {
  images: string[];
  initialIndex: number;
  /** What draws them comes with whoever opens them: the first page does without it. */
  Pages: typeof PreviewPages;
}

type PreviewHandler = (preview: Preview) => void;

let currentHandler: PreviewHandler | null = null;

export function registerImagePreview(handler: PreviewHandler): void {
  currentHandler = handler;
}

export function unregisterImagePreview(): void {
  currentHandler = null;
}

export function openPreview(preview: Preview): void {
  currentHandler?.(preview);
}
