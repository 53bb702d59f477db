import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Store from 'lucide-react-native/icons/store';
import Wrench from 'lucide-react-native/icons/wrench';
import { commonRoutes } from '@/core/navigation/routes';
import type { NearbyKind } from '@/features/circle/look/circle-tokens';
import { AnalyticsEvent } from '@/services/analytics';

/** What goes with each kind of merchant. */
export const NEARBY_KINDS = {
  store: {
    icon: Store,
    serviceType: 'agri',
    directory: commonRoutes.farmRes,
    toProfile: commonRoutes.farmResProfile,
    event: AnalyticsEvent.CircleAgriStoreInteraction,
  },
  school: {
    icon: GraduationCap,
    serviceType: 'flight_school',
    directory: commonRoutes.pilotSchool,
    toProfile: commonRoutes.schoolProfile,
    event: AnalyticsEvent.CircleFlyingSchoolInteraction,
  },
  repair: {
    icon: Wrench,
    serviceType: 'repair',
    directory: commonRoutes.maintain,
    toProfile: commonRoutes.maintainProfile,
    event: AnalyticsEvent.CircleServiceCenterInteraction,
  },
} as const satisfies Record<NearbyKind, object>;
