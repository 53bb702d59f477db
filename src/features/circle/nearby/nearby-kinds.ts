import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Store from 'lucide-react-native/icons/store';
import Wrench from 'lucide-react-native/icons/wrench';
import type { NearbyKind } from '@/features/circle/look/circle-tokens';
import { AnalyticsEvent } from '@/services/analytics';

/** The kinds of merchants as the circle names them. */
export const NEARBY_KINDS = {
  store: {
    icon: Store,
    serviceType: 'agri',
    event: AnalyticsEvent.CircleAgriStoreInteraction,
  },
  school: {
    icon: GraduationCap,
    serviceType: 'flight_school',
    event: AnalyticsEvent.CircleFlyingSchoolInteraction,
  },
  repair: {
    icon: Wrench,
    serviceType: 'repair',
    event: AnalyticsEvent.CircleServiceCenterInteraction,
  },
} as const satisfies Record<NearbyKind, object>;
