/*
 * Builds once, at import, the fixed page for addresses that lead nowhere.
 */
import { page } from './page';

export const missingPage = page({
  title: '没有这个页面',
  subtitle: '地址可能有误，或者页面已经撤下',
  body: '<h2>怎样继续</h2><p>请返回上一页，从原来的入口重新打开。</p>',
});
