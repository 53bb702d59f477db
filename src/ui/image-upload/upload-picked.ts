import { getErrorText } from '@/core/http';
import type { Account } from '@/core/storage';
import { showAlert } from '@/platform/alert';
import {
  type PickedImage,
  type UploadOptions,
  type UploadResult,
  uploadImages,
} from '@/services/uploads';

interface PickedUpload extends UploadOptions {
  account: Account;
  /** Shown in place of the failure's own words. */
  failureText?: string;
  /** Tells that nobody waits for the pictures any more. */
  isGone?: () => boolean;
}

/**
 * Uploads what was picked. After a failure another try sends what is still missing; whoever wants none
 * gets no results.
 */
export async function uploadPicked(
  picked: PickedImage[],
  options: PickedUpload,
): Promise<UploadResult[]> {
  try {
    return await uploadImages(picked, 'cos', options);
  } catch (error) {
    if (options.isGone?.()) return [];
    const text = options.failureText ?? getErrorText(error, '请稍后重试');
    return new Promise((resolve) => {
      showAlert('上传失败', text, [
        { text: '取消', style: 'cancel', onPress: () => resolve([]) },
        { text: '重试', onPress: () => resolve(uploadPicked(picked, options)) },
      ]);
    });
  }
}
