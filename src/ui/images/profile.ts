import { appIcon } from './app';
import { group } from './group';

export const profileImages = group({
  icChatOutline: require('../../../assets/images/profile/ic-chat-outline.svg'),
  whiteLogo: appIcon,
});
