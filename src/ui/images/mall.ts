/*
 * Gathers four SVG pictures into one typed object, so that a misspelt key fails to compile.
 */
import { group } from './group';

export const mallImages = group({
  productList: require('../../../assets/images/mall/productList.svg'),
  secondHand: require('../../../assets/images/mall/secondHand.svg'),
  accessories: require('../../../assets/images/mall/accessories.svg'),
  alipay: require('../../../assets/images/mall/alipay.svg'),
});
