/*
 * Lets the user pick images and send them by one of two ways, keeping the results of each way
 * apart for comparison. Picking and uploading share one `run`, and a new pick clears the progress
 * and both result lists.
 */
import { useState } from 'react';
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import {
  type PickedImage,
  pickMultipleImages,
  type UploadResult,
  uploadImagesToCos,
  uploadImagesViaBackend,
} from '@/services/uploads';

export const UPLOAD_ROADS = [
  { id: 'backend', label: '后端上传', upload: uploadImagesViaBackend },
  { id: 'cos', label: 'COS 直传', upload: uploadImagesToCos },
] as const;

type Road = (typeof UPLOAD_ROADS)[number];
type Results = Record<Road['id'], UploadResult[]>;

/**
 * Shared as the start value and the reset value, so it must not be mutated; updates spread it into
 * a new object.
 */
const NO_RESULTS: Results = { backend: [], cos: [] };

export function useUploadDemo() {
  const { run } = useSingleRun();
  const [images, setImages] = useState<PickedImage[]>([]);
  const [progress, setProgress] = useState(0);
  const [running, setRunning] = useState<Road['id'] | null>(null);
  const [results, setResults] = useState(NO_RESULTS);

  const pick = () =>
    run(async () => {
      // A pick that fails counts as an empty one: the earlier images are replaced by none.
      setImages(await pickMultipleImages(9).catch(() => []));
      setProgress(0);
      setResults(NO_RESULTS);
    });

  const upload = (road: Road) =>
    run(async () => {
      const { id, label } = road;
      // Replaces only this road's list and builds on the latest state, so the other road's results
      // stay.
      const show = (list: UploadResult[]) => setResults((shown) => ({ ...shown, [id]: list }));
      setRunning(id);
      setProgress(0);
      show([]);
      try {
        const uploaded = await road.upload(images, {
          showLoading: true,
          loadingText: `${label}中...`,
          onProgress: setProgress,
        });
        show(uploaded);
        toast.success(`${label}成功`, `共 ${uploaded.length} 张`);
      } catch (error) {
        toast.error(`${label}失败`, getErrorText(error, '上传失败'));
      } finally {
        // Runs after success and failure alike; otherwise a failed upload would stay marked as
        // running.
        setRunning(null);
      }
    });

  return { images, progress, running, results, pick, upload };
}
