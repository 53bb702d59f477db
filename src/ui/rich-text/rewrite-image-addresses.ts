import { resolveImageUrl } from '@/ui/image-url';

const IMAGE_TAG = /<img(?=[\s/>])[^>]*>/gi;
/** Reads whole attributes, so that nothing within another one's value is taken for an address. */
const ATTRIBUTE = /(\s)([^\s=>"'/]+)(\s*=\s*)("[^"]*"|'[^']*'|[^\s>"']+)/g;
const IMAGE_ATTRIBUTE = /^(data-)?src$/i;
/** With a scheme, of another host, or a place in the page. */
const COMPLETE = /^([a-z][a-z\d+.-]*:|\/\/|#)/i;

/** Points the pictures that a merchant's markup names by path to where pictures are kept. */
export function rewriteImageAddresses(markup: string): string {
  return markup.replace(IMAGE_TAG, (tag) =>
    tag.replace(ATTRIBUTE, (attribute, space, name, equals, value: string) => {
      if (!IMAGE_ATTRIBUTE.test(name)) return attribute;
      const quote = value.startsWith("'") ? "'" : '"';
      const address = value.replace(/^["']|["']$/g, '').trim();
      const complete = address === '' || COMPLETE.test(address);
      return `${space}${name}${equals}${quote}${complete ? address : resolveImageUrl(address)}${quote}`;
    }),
  );
}
