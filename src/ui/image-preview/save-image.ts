import { showAlert } from '@/platform/alert';
import { hasAlbumPermission, requestAlbumPermission, saveToAlbum } from '@/platform/photo-album';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { getLocalSaveUri, nameLocalCopy } from './local-copy';

/** Asks for what is missing, then whether to save, and tells how it went. */
export async function saveImage(address: string): Promise<void> {
  try {
    if (!(await mayUseAlbum())) return;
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

async function mayUseAlbum(): Promise<boolean> {
  if (await hasAlbumPermission()) return true;
  if (!(await explainBeforePermission('storage'))) return false;
  if (await requestAlbumPermission()) return true;
  showAlert('提示', '需要相册权限才能保存图片');
  return false;
}

async function storeImage(address: string) {
  try {
    const name = nameLocalCopy(address);
    await saveToAlbum(await getLocalSaveUri(address, name), name);
    showAlert('成功', '图片已保存到相册');
  } catch (error) {
    console.warn('[ImagePreview] Saving failed', error);
    showAlert('失败', '保存图片失败，请重试');
  }
}
