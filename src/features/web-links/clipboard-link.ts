import { settings } from '@/core/settings';

export type ClipboardLinkType = 'invite' | 'store' | 'product' | 'flyer' | 'order';

export interface ClipboardLink {
  type: ClipboardLinkType;
  url: string;
  originalText: string;
}

/** The first that occurs in a link decides; the share host lies in the product domain. */
const LINK_PATTERNS: readonly (readonly [ClipboardLinkType, string])[] = [
  ['invite', `${settings.productDomain}/invite`],
  ['store', `${settings.shareHost}/store`],
  ['product', `${settings.shareHost}/product`],
  ['flyer', `${settings.productDomain}/pilot`],
  ['order', `${settings.shareHost}/order`],
];

/** Finds the app's own share link in a text. Only the first web address of the text counts. */
export function parseClipboardText(text: string | null | undefined): ClipboardLink | null {
  const url = text?.match(/https?:\/\/\S*/)?.[0];
  if (!text || !url) return null;
  const pattern = LINK_PATTERNS.find(([, part]) => url.includes(part));
  return pattern ? { type: pattern[0], url, originalText: text } : null;
}
