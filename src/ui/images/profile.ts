/*
 * Gathers the profile pictures and the shared logo into one typed object.
 */
import { appIcon } from './app';
import { group } from './group';

/**
 * `avatarGuide` comes from the home assets folder, unlike its neighbours.
 */
export const profileImages = group({
  avatarGuide: require('../../../assets/images/home/img_remain_avatar.svg'),
  heroBackground: require('../../../assets/images/profile/hero-background.svg'),
  icChatOutline: require('../../../assets/images/profile/ic-chat-outline.svg'),
  stickerAdBackground: require('../../../assets/images/profile/sticker-ad-background.svg'),
  whiteLogo: appIcon,
});
