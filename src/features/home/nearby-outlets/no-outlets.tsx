/*
 * Chooses what an empty outlet list shows: progress, a failure that can be retried, or the plain
 * news that there is nothing.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import Store from 'lucide-react-native/icons/store';
import { NearbyNotice } from '@/features/home/nearby-notice';
import { SectionLoading } from '@/ui/loading';

interface NoOutletsProps {
  loading?: boolean;
  error?: string;
  onRetry?: () => unknown;
}

/** What stands in the place of the outlets. */
export function NoOutlets({ loading, error, onRetry }: NoOutletsProps) {
  // Goes before the error, because `useNearbyOutlets` keeps the old error while a retry runs.
  if (loading) return <SectionLoading loadingText="正在查找附近网点..." />;
  if (error) {
    return (
      <NearbyNotice action="重试" icon={CloudOff} onAction={onRetry} text="附近网点加载失败" />
    );
  }
  return <NearbyNotice icon={Store} text="附近暂无可展示网点" />;
}
