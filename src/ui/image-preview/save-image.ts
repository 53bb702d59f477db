/*
 * Saves a picture to the photo album in two halves. saveImage gets the permission, shows the
 * question and returns without waiting for the answer; the button then starts storeImage, which
 * makes a local file and hands it to the album. Each half therefore has to catch and report its
 * own errors.
 */
import { showAlert } from '@/platform/alert';
import { saveToAlbum } from '@/platform/photo-album';
import { ensureAlbumPermission } from '@/services/ensure-album-permission';
import { getLocalSaveUri, nameLocalCopy } from './local-copy';

/** Asks for what is missing, then whether to save, and tells how it went. */
export async function saveImage(address: string): Promise<void> {
  try {
    // A refusal ends here without the failure alert; only a thrown error leads to that one.
    if (!(await ensureAlbumPermission('提示'))) return;
  } catch (error) {
    console.warn('[ImagePreview] The album permission failed', error);
    showAlert('失败', '保存图片失败');
    return;
  }
  showAlert('保存图片', '确定要保存这张图片到相册吗？', [
    { text: '取消', style: 'cancel' },
    { text: '保存', onPress: () => storeImage(address) },
  ]);
}

async function storeImage(address: string) {
  try {
    // Named once, so the local file and the album get the same name.
    const name = nameLocalCopy(address);
    await saveToAlbum(await getLocalSaveUri(address, name), name);
    showAlert('成功', '图片已保存到相册');
  } catch (error) {
    console.warn('[ImagePreview] Saving failed', error);
    showAlert('失败', '保存图片失败，请重试');
  }
}
