import type { RefObject } from 'react';
import type { View } from 'react-native';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { saveToAlbum } from '@/platform/photo-album';
import { takeViewSnapshot } from '@/platform/view-snapshot';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { ensureAlbumPermission } from '@/services/ensure-album-permission';

/** Puts a picture of the card into the album, after asking where it must, and tells how it went. */
export async function saveOrderCode(card: RefObject<View | null>, codeId: string) {
  const report = (status: 'success' | 'fail') =>
    trackEventData(AnalyticsEvent.MyOrderCodeSave, { code_id: codeId, save_status: status });
  try {
    if (!(await ensureAlbumPermission('权限不足'))) return;
    // The person may have left the page instead of answering.
    if (!card.current) return;
    await saveToAlbum(await takeViewSnapshot(card.current), '我的下单码.png');
  } catch (error) {
    console.warn('[OrderCode] Saving failed', error);
    report('fail');
    showAlert('保存失败', '无法保存图片到相册');
    return;
  }
  report('success');
  toast.success('已保存至相册');
}
