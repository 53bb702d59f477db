import { useCallback, useEffect, useState } from 'react';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { useReducedMotion } from '@/platform/motion';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { type Preview, registerImagePreview } from './preview-slot';

interface PreviewRequest extends Preview {
  /** A request that comes while another one shows starts afresh. */
  id: number;
}

/**
 * Draws what `previewImages` asks for. Stands above the screens, and in each modal whose pictures can be
 * pressed: an iPhone opens no second modal beside the first.
 */
export function ImagePreviewSheet() {
  const [request, setRequest] = useState<PreviewRequest>();
  const reducedMotion = useReducedMotion();
  const close = useCallback(() => setRequest(undefined), []);
  useCloseWithPage(close);

  useEffect(
    () =>
      registerImagePreview((preview) =>
        setRequest((last) => ({ ...preview, id: (last?.id ?? 0) + 1 })),
      ),
    [],
  );

  if (!request) return null;
  const { id, Pages, ...set } = request;
  return (
    <ModalWindow fade={!reducedMotion} label="图片预览" onRequestClose={close} tone="dark">
      <Pages {...set} key={id} onClose={close} />
    </ModalWindow>
  );
}
