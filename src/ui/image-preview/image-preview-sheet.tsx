import { useCallback, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useReducedMotion } from '@/platform/motion';
import { ModalWindow } from '@/ui/modal-window';
import { useCloseWithPage } from '@/ui/use-close-with-page';
import { PreviewPages } from './preview-pages';
import { registerImagePreview, unregisterImagePreview } from './preview-slot';
import { clamp } from './zoom-numbers';

interface PreviewRequest {
  /** A request that comes while another one shows starts afresh. */
  id: number;
  images: string[];
  initialIndex: number;
}

/** Mounted once, above the screens: draws what `previewImages` asks for. */
export function ImagePreviewSheet() {
  const [request, setRequest] = useState<PreviewRequest>();
  const reducedMotion = useReducedMotion();
  const close = useCallback(() => setRequest(undefined), []);
  useCloseWithPage(close);

  useEffect(() => {
    registerImagePreview((images, index) => {
      if (images.length === 0) return;
      const wanted = Number.isFinite(index) ? Math.trunc(index) : 0;
      const initialIndex = clamp(wanted, 0, images.length - 1);
      setRequest((last) => ({ id: (last?.id ?? 0) + 1, images: [...images], initialIndex }));
    });
    return unregisterImagePreview;
  }, []);

  if (!request) return null;
  return (
    <ModalWindow fade={!reducedMotion} label="图片预览" onRequestClose={close}>
      <StatusBar barStyle="light-content" />
      <PreviewPages
        images={request.images}
        initialIndex={request.initialIndex}
        key={request.id}
        onClose={close}
      />
    </ModalWindow>
  );
}
