/*
 * Groups three SVG pictures under keys that differ from their file names.
 */
import { group } from './group';

export const circleImages = group({
  rankingBackground: require('../../../assets/images/circle/bg_ranking.svg'),
  titlePlate: require('../../../assets/images/circle/rank_box_bg.svg'),
  bullet: require('../../../assets/images/circle/textBG3.svg'),
});
