import { escapeHtml } from '../../http/escape-html';

/** Of every text in a picture; a browser that shows it as an image loads no others. */
export const FONT =
  'font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif"';

/** How wide words are, in letters of their own height. */
const measureText = (words: string) =>
  [...words].reduce((sum, letter) => sum + (letter > '\u2E80' ? 1 : 0.58), 0);

/** Words around a point, smaller where they would be too wide. */
export function print(
  words: string,
  y: number,
  size: number,
  width: number,
  color = '#FFF',
  x = 0,
) {
  if (!words) return '';
  const fitting = Math.min(size, width / measureText(words));
  return `<text x="${x}" y="${y}" text-anchor="middle" font-size="${fitting.toFixed(1)}" font-weight="700" fill="${color}">${escapeHtml(words)}</text>`;
}

/** Lines no wider than so many letters: as few as can be, and most of them end with a mark. */
export function breakLines(words: string, width: number): string[] {
  let best = fillLines(words, width);
  for (let narrow = width; narrow >= measureText(words) / best.length; narrow -= 0.5) {
    const lines = fillLines(words, narrow);
    if (lines.length === best.length && countMarks(lines) >= countMarks(best)) best = lines;
  }
  return best;
}

const countMarks = (lines: string[]) =>
  lines.filter((line) => /[，。、；：？！]$/.test(line)).length;

/** Foreign words and figures stay whole, and no line begins with a mark. */
function fillLines(words: string, width: number) {
  const pieces = words.match(/(?:[!-~]+|[^ ])[，。、；：？！）”》]* ?/gu) ?? [];
  const lines = [''];
  for (const piece of pieces) {
    const line = lines[lines.length - 1];
    if (line && measureText((line + piece).trimEnd()) > width) lines.push(piece);
    else lines[lines.length - 1] += piece;
  }
  return lines.map((line) => line.trimEnd());
}
