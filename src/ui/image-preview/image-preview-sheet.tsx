import { usePathname } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useReducedMotion } from '@/platform/motion';
import { ModalWindow } from '@/ui/modal-window';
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
  const path = usePathname();

  // The browser's back button or a notification has led to another page, which it would cover.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the path closes it.
  useEffect(close, [path, close]);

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
