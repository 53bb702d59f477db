/*
 * Answers requests for the chat's pictures from a map held in memory, whose keys are file names
 * and whose values are SVG texts. The drawings are put together once, when the module loads, from
 * a shared figure and a coloured ground; a request then takes just a lookup by the rest of its
 * path.
 */
import type { Answer } from '../http/answer';
import { readPath } from '../http/read-path';
import { EMOJI_PICTURES } from '../pictures/emoji/emoji';

export const IM_IMAGES_PATH = '/im/images/';

/**
 * It has no fill of its own and takes the colour of the group around it, so one figure serves in
 * several shades.
 */
const PERSON = `<path d="M48 22a16 16 0 0 1 16 16c0 10-7 18-16 18s-16-8-16-18a16 16 0 0 1 16-16z"/>
<path d="M14 96c1-20 14-32 34-32s33 12 34 32z"/>`;

/**
 * Drawings use coordinates from 0 to 96, shown at twice that size.
 */
const frame = (ground: string, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 96 96">
<path fill="${ground}" d="M0 0h96v96H0z"/>${drawing}</svg>`;

/** What the chat service shows, by file name: the emoji, and pictures for whoever has none. */
const IMAGES = new Map([
  ...EMOJI_PICTURES,
  ['user.png', frame('#DCE3EB', `<g fill="#A9B6C4">${PERSON}</g>`)],
  [
    'group.png',
    frame(
      '#DCE3EB',
      `<g fill="#BCC7D3"><g transform="translate(-14 20) scale(.8)">${PERSON}</g><g transform="translate(33 20) scale(.8)">${PERSON}</g></g>
<g fill="#98A7B7" stroke="#DCE3EB" stroke-width="4" transform="translate(10 26) scale(.8)">${PERSON}</g>`,
    ),
  ],
  [
    'mention-all.png',
    frame(
      '#C9652A',
      `<g fill="none" stroke="#FFF" stroke-width="6" stroke-linecap="round"><circle cx="48" cy="48" r="10"/>
<path d="M58 38v12.5a7.5 7.5 0 0 0 15 0V48a25 25 0 1 0-10 20"/></g>`,
    ),
  ],
]);

export const answerImImage: Answer = (request, response) => {
  // '/im/images/user.png' is looked up as 'user.png'.
  const image = IMAGES.get(readPath(request.url).slice(IM_IMAGES_PATH.length));
  if (!image) return response.writeHead(404).end();
  // The names end in .png but the content is SVG, so browsers depend on this type. They may keep a
  // picture for 86400 seconds, one day.
  const headers = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' };
  return response.writeHead(200, headers).end(image);
};
