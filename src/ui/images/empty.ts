/*
 * Groups the pictures for a general empty state and for something not found.
 */
import { group } from './group';

export const emptyImages = group({
  general: require('../../../assets/images/empty/general.svg'),
  notFound: require('../../../assets/images/empty/not-found.svg'),
});
