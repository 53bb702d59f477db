/*
 * Gathers the feed's SVG icons into one typed object whose users set the colour at drawing time. A
 * replacement file must keep to a single colour as well, or a tint would flatten its other colours
 * into one.
 */
import { group } from './group';

export const vodFeedImages = group({
  // In one colour each, so that they can be tinted.
  icLike: require('../../../assets/images/vod-feed/ic-like.svg'),
  icComment: require('../../../assets/images/vod-feed/ic-comment.svg'),
  icFavorite: require('../../../assets/images/vod-feed/ic-favorite.svg'),
  icShare: require('../../../assets/images/vod-feed/ic-share.svg'),
  icClose: require('../../../assets/images/vod-feed/ic-close.svg'),
  icLocationPin: require('../../../assets/images/vod-feed/ic-location-pin.svg'),
  icInputEdit: require('../../../assets/images/vod-feed/ic-input-edit.svg'),
  icInputEmoji: require('../../../assets/images/vod-feed/ic-input-emoji.svg'),
  icExpandLine: require('../../../assets/images/vod-feed/ic-expand-line.svg'),
});
