/*
 * The services offered on the home page, and the names under which analytics knows them. The two
 * lists are tied by categoryIndex, not by the place of a service in the row.
 */
import type { Picture } from '@/ui/images/group';
import { homeImages } from '@/ui/images/home';

export interface ServiceType {
  label: string;
  /** The category that the order form opens with; none for all of them. */
  categoryName?: string;
  /**
   * Place in SERVICE_TYPE_ANALYTICS_IDS; 0 is valid, so test for undefined rather than for a falsy
   * value.
   */
  categoryIndex?: number;
  icon: Picture;
}

export const serviceTypes: readonly ServiceType[] = [
  {
    label: '农业植保',
    categoryName: '农业植保',
    categoryIndex: 0,
    icon: homeImages.icServiceAgriculture,
  },
  {
    label: '高空清洗',
    categoryName: '高空清洗',
    categoryIndex: 1,
    icon: homeImages.icServiceCleaning,
  },
  {
    label: '吊运作业',
    categoryName: '吊运作业',
    categoryIndex: 2,
    icon: homeImages.icServiceLifting,
  },
  { label: '更多', icon: homeImages.icServiceMore },
];

/** By category index. */
export const SERVICE_TYPE_ANALYTICS_IDS: readonly string[] = [
  'agricultural_spraying',
  'high_altitude_cleaning',
  'lifting_operation',
];
