/*
 * Checks whom a report is aimed at, and opens the report screen only for somebody other than the
 * viewer.
 */
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';

/** Gives a function that opens the report of whoever wrote something. */
export function useReportAuthor(viewerId?: string, missing = '未获取到用户信息') {
  const nav = useProfileNav();
  return (userId: string, nickname: string) => {
    const targetUserId = userId.trim();
    if (!targetUserId) {
      // An id of nothing but spaces ends here too, as it was trimmed.
      toast.error('无法举报', missing);
    } else if (targetUserId === viewerId) {
      toast.info('不能举报自己');
    } else {
      // A blank nickname gives way to the id.
      nav.pushWithParams('contentReport', {
        targetUserId,
        nickname: nickname.trim() || targetUserId,
      });
    }
  };
}
