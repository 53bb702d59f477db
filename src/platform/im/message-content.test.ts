/*
 * Feeds message bodies, well-formed and malformed, through `toMessageContent` and compares the
 * whole result, so a field that can't be used must fall back to an empty value instead of
 * throwing.
 */
import { settings } from '@/core/settings';
import { toMessageContent } from './message-content';
import type { MessageBody } from './relay-protocol';

const images = settings.imImagesUrl;
/**
 * What is left of a picture with nothing usable: a `file:` address becomes '', and the string '9'
 * and -1 both count as 0.
 */
const image = { url: '', width: 0, height: 0 };

// Typed `unknown` so that rows can break the protocol's types. For the file, 3145728 bytes are
// 3072 kilobytes, no longer below 1024, hence '3.0MB'.
test.each<[string, unknown, unknown]>([
  [
    'a text is cut at its emoji, and other words in brackets stay',
    { type: 'text', payload: { text: '到了[smile][地头][' } },
    {
      text: [
        { name: 'text', text: '到了' },
        { name: 'img', src: `${images}/emoji/smile.png`, emojiKey: '[smile]' },
        { name: 'text', text: '[地头]' },
        { name: 'text', text: '[' },
      ],
    },
  ],
  ['a text can be missing', { type: 'text', payload: {} }, { text: [] }],
  [
    'a big emoji has the address of its group',
    { type: 'face', payload: { index: 1, data: 'hello' } },
    { url: `${images}/stickers/rotor/hello@2x.png` },
  ],
  [
    'a name that no group has leads nowhere',
    { type: 'face', payload: { index: 1, data: '../../api/logout?' } },
    { url: '' },
  ],
  [
    "a peer's picture comes from the web alone",
    { type: 'image', payload: { url: 'file:///data/secret.png', width: '9', height: -1 } },
    image,
  ],
  ['an address can be anything', { type: 'image', payload: { url: { toString: 1 } } }, image],
  [
    'the size of a file can be read',
    { type: 'file', payload: { name: '图纸.pdf', size: 3 * 1024 * 1024 } },
    { name: '图纸.pdf', size: '3.0MB' },
  ],
  ['an unknown type shows nothing', { type: 'hologram', payload: null }, {}],
])('%s', (_name, message, content) => {
  // Without a local address, `url` can only come from the payload.
  expect(toMessageContent(message as MessageBody)).toEqual(content);
});
