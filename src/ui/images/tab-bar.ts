/*
 * Gathers the tab bar's SVG pictures into one object, so that both states of a tab are loaded
 * together.
 */
import { group } from './group';

/**
 * Five tabs have an active and an inactive picture under matching names, while the centre button
 * has one for both, which makes eleven entries.
 */
export const tabBarImages = group({
  tabAddCenter: require('../../../assets/images/tab-bar/add-center.svg'),
  tabHomeActive: require('../../../assets/images/tab-bar/home-active.svg'),
  tabHomeInactive: require('../../../assets/images/tab-bar/home-inactive.svg'),
  tabCircleActive: require('../../../assets/images/tab-bar/circle-active.svg'),
  tabCircleInactive: require('../../../assets/images/tab-bar/circle-inactive.svg'),
  tabMallActive: require('../../../assets/images/tab-bar/mall-active.svg'),
  tabMallInactive: require('../../../assets/images/tab-bar/mall-inactive.svg'),
  tabMessageActive: require('../../../assets/images/tab-bar/message-active.svg'),
  tabMessageInactive: require('../../../assets/images/tab-bar/message-inactive.svg'),
  tabProfileActive: require('../../../assets/images/tab-bar/profile-active.svg'),
  tabProfileInactive: require('../../../assets/images/tab-bar/profile-inactive.svg'),
});
