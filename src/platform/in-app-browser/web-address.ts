/**
 * Lets only http and https through, in capitals too; checkWebAddress throws otherwise.
 */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

export function checkWebAddress(url: string) {
  if (!isWebAddress(url)) throw new Error('网页地址有误，无法打开');
}
