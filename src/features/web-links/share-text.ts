/**
 * Builds the texts that are copied for products, flyers and orders. The three specific functions
 * choose the wording and a default platform, then leave the joining to generateClipboardContent.
 * The space behind the link matters: parseClipboardText reads an address up to the next white
 * space, so a detail set directly after it would become part of it.
 */
interface ShareText {
  platform: string;
  description: string;
  url: string;
  /** Goes behind the link's question mark as it is. */
  params?: string;
  detail?: string;
}

export function generateClipboardContent(text: ShareText): string {
  const { platform, description, url, params, detail } = text;
  // With params "c=1", an address ending in /p becomes /p?c=1 and one ending in /p?id=7 becomes
  // /p?id=7&c=1.
  const link = params ? `${url}${url.includes('?') ? '&' : '?'}${params}` : url;
  return `【${platform}】${description} ${link}${detail ? ` ${detail}` : ''}`;
}

interface ProductShare {
  productName: string;
  url: string;
  couponCode?: string;
  platform?: string;
}

export function generateProductClipboardContent(share: ProductShare): string {
  return generateClipboardContent({
    platform: share.platform || '商城',
    description: '商品分享',
    url: share.url,
    params: share.couponCode,
    detail: `【${share.productName}】`,
  });
}

interface FlyerShare {
  flyerName: string;
  url: string;
  inviteCode?: string;
  platform?: string;
}

export function generateFlyerClipboardContent(share: FlyerShare): string {
  return generateClipboardContent({
    platform: share.platform || '飞手平台',
    description: '飞手推荐',
    url: share.url,
    params: share.inviteCode,
    detail: `【${share.flyerName}】`,
  });
}

interface OrderShare {
  orderId: string;
  url: string;
  platform?: string;
}

export function generateOrderClipboardContent(share: OrderShare): string {
  return generateClipboardContent({
    platform: share.platform || '订单平台',
    description: '订单分享',
    url: share.url,
    detail: `【订单号：${share.orderId}】`,
  });
}
