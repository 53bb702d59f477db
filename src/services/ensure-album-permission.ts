import { showAlert } from '@/platform/alert';
import { hasAlbumPermission, requestAlbumPermission } from '@/platform/photo-album';
import { explainBeforePermission } from './explain-before-permission';

/**
 * Tells whether the app may save a picture, after asking where it must. Only the system's refusal is
 * explained, in an alert with the caller's title.
 */
export async function ensureAlbumPermission(refusalTitle: string): Promise<boolean> {
  if (await hasAlbumPermission()) return true;
  if (!(await explainBeforePermission('storage'))) return false;
  if (await requestAlbumPermission()) return true;
  showAlert(refusalTitle, '需要相册权限才能保存图片');
  return false;
}
