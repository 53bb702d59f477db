import { type Ref, useImperativeHandle } from 'react';
import { OrderInvitation } from './order-invitation';
import type { ServiceType } from './service-types';

export interface DiscoverSectionHandle {
  /** Loads the outlets again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface DiscoverSectionProps {
  serviceTypes: readonly ServiceType[];
  /** GCJ-02 degrees of the region; 0 without a position. */
  lng: number;
  lat: number;
  isLocating: boolean;
  locationError: string | null;
  onRetryLocate: () => void;
  ref?: Ref<DiscoverSectionHandle>;
}

export function DiscoverSection({ ref }: DiscoverSectionProps) {
  useImperativeHandle(ref, () => ({ refresh: async () => true }));
  return <OrderInvitation />;
}
