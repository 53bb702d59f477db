import { group } from './group';

export const emptyImages = group({
  general: require('../../../assets/images/empty/general.svg'),
  message: require('../../../assets/images/empty/message.svg'),
  notFound: require('../../../assets/images/empty/not-found.svg'),
});
