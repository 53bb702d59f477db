/*
 * Gathers the SVG pictures from the home assets folder into one object, loaded together as soon as
 * anything imports this module.
 */
import { group } from './group';

/**
 * The keys become the type of the object, so renaming one here makes its old uses fail to compile.
 */
export const homeImages = group({
  icLocationMarker: require('../../../assets/images/home/ic-location-marker.svg'),
  icLocationPin: require('../../../assets/images/home/ic-location-pin.svg'),
  icAvatarDefault: require('../../../assets/images/home/ic-avatar-default.svg'),
  icServiceAgriculture: require('../../../assets/images/home/ic-service-agriculture.svg'),
  icServiceCleaning: require('../../../assets/images/home/ic-service-cleaning.svg'),
  icServiceLifting: require('../../../assets/images/home/ic-service-lifting.svg'),
  icServiceMore: require('../../../assets/images/home/ic-service-more.svg'),
  imgPopUpNotification: require('../../../assets/images/home/img-pop-up-notification.svg'),
  imgActImmediatelyButton: require('../../../assets/images/home/img-act-immediately-button.svg'),
  imgCancelButton: require('../../../assets/images/home/img-cancel-button.svg'),
});
