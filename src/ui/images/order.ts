/*
 * Groups the order pictures, with one key for each SVG file.
 */
import { group } from './group';

export const orderImages = group({
  headerBg: require('../../../assets/images/order/header-bg.svg'),
  serviceThumb: require('../../../assets/images/order/service-thumb.svg'),
  icCamera: require('../../../assets/images/order/ic-camera.svg'),
});
