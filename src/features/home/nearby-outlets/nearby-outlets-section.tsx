import type { NearbyServiceItem } from '@/services/api/store';
import { ComingNotice } from '@/ui/coming-notice';

interface NearbyOutletsSectionProps {
  outlets: NearbyServiceItem[];
  total?: number;
  loadingMore?: boolean;
  /** Completes with `false` when nothing was added. */
  onLoadMore?: () => Promise<boolean>;
}

export function NearbyOutletsSection(_props: NearbyOutletsSectionProps) {
  return <ComingNotice />;
}
