import type { PreviewPages } from './preview-pages';

export interface Preview {
  images: string[];
  initialIndex: number;
  /** What draws them comes with whoever opens them: the first page does without it. */
  Pages: typeof PreviewPages;
}

type PreviewHandler = (preview: Preview) => void;

/** The newest one lies above the others. */
let handlers: PreviewHandler[] = [];

/** Gives what takes it away again. */
export function registerImagePreview(handler: PreviewHandler): () => void {
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

export function openPreview(preview: Preview): void {
  handlers.at(-1)?.(preview);
}
