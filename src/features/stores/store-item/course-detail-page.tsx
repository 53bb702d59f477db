/*
 * Shows a shop's item as a course unless the address names another kind.
 */
import { StoreItemDetailPage } from './store-item-detail-page';

export const CourseDetailPage = () => <StoreItemDetailPage defaultItemType="school" />;
