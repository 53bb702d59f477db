import { useCallback, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useReducedMotion } from '@/platform/motion';
import { ModalWindow } from '@/ui/modal-window';
import { useCloseWithPage } from '@/ui/use-close-with-page';
import { type Preview, registerImagePreview, unregisterImagePreview } from './preview-slot';

interface PreviewRequest extends Preview {
  /** A request that comes while another one shows starts afresh. */
  id: number;
}

/** Mounted once, above the screens: draws what `previewImages` asks for. */
export function ImagePreviewSheet() {
  const [request, setRequest] = useState<PreviewRequest>();
  const reducedMotion = useReducedMotion();
  const close = useCallback(() => setRequest(undefined), []);
  useCloseWithPage(close);

  useEffect(() => {
    registerImagePreview((preview) =>
      setRequest((last) => ({ ...preview, id: (last?.id ?? 0) + 1 })),
    );
    return unregisterImagePreview;
  }, []);

  if (!request) return null;
  const { id, Pages, ...set } = request;
  return (
    <ModalWindow fade={!reducedMotion} label="图片预览" onRequestClose={close}>
      <StatusBar barStyle="light-content" />
      <Pages {...set} key={id} onClose={close} />
    </ModalWindow>
  );
}
