/*
 * Ties the drawing pad to the upload. The pad's begin and clear events drive isEmpty, while save
 * reads the picture, uploads it and reports through onUploaded or onEmpty.
 */
import { useRef, useState } from 'react';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import type { DrawingPadHandle } from '@/platform/drawing-pad';
import { uploadSignature } from './upload-signature';

export interface SignatureEvents {
  /** Gets the object key of the saved signature. */
  onUploaded?: (key: string) => void;
  /** There was nothing to save. */
  onEmpty?: () => void;
  onClear?: () => void;
}

/** What is on the drawing pad, and its way into the storage. */
export function useSignature({ onUploaded, onEmpty, onClear }: SignatureEvents) {
  const pad = useRef<DrawingPadHandle>(null);
  const [isEmpty, setIsEmpty] = useState(true);
  const { busy: saving, run } = useSingleRun();

  const save = () =>
    run(async () => {
      let key: string | undefined;
      try {
        const image = await pad.current?.read();
        // Without a picture the upload is skipped and key stays falsy.
        key = image && (await uploadSignature(image));
      } catch {
        toast.error('签名上传失败，请重试');
        // Leaves isEmpty as it is, so the same drawing can be confirmed again.
        return;
      }
      // Stands outside the try, so an error thrown by onUploaded is not reported as a failed
      // upload.
      if (key) {
        onUploaded?.(key);
        toast.success('签名已保存');
      } else {
        setIsEmpty(true);
        onEmpty?.();
      }
    });

  return {
    pad,
    isEmpty,
    saving,
    actions: { undo: () => pad.current?.undo(), clear: () => pad.current?.clear(), save },
    padEvents: {
      onBegin: () => setIsEmpty(false),
      onClear() {
        setIsEmpty(true);
        onClear?.();
      },
    },
  };
}
