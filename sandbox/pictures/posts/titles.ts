import { escapeHtml } from '../../http/escape-html';

/** Ground, furrows and letters of a card. */
const COLORS = [
  ['#F4ECE6', '#EADBCF', '#8C4520'],
  ['#24483E', '#2F5D50', '#F3EFE2'],
  ['#C9652A', '#D67A42', '#FFF7EF'],
  ['#E6ECEF', '#D5DFE4', '#283F55'],
  ['#232832', '#2F3642', '#F4D9A8'],
] as const;

const SIZE = 720;
/** Lists cut the cover to a narrow tile or a flat card: the lines stay within its middle. */
const LINE_LENGTH = 6;
const LETTER = 78;

/** The cover of a post that has no picture: its title on a field seen from above. */
export function drawTitle(title: string, id: bigint): string {
  const [ground, furrow, ink] = COLORS[Number((id / 4_194_301n) % 5n)];
  const letters = [...title];
  const count = Math.ceil(letters.length / LINE_LENGTH);
  // Lines of the same length look better than a full one with a rest.
  const length = Math.ceil(letters.length / count) || 1;
  // No line begins with a mark.
  const lines = title.match(new RegExp(`.{1,${length}}[，。：？！]?`, 'gsu')) ?? [];
  const left = (SIZE - length * LETTER) / 2;
  const top = SIZE / 2 - ((lines.length - 1) * LETTER * 1.35) / 2 + LETTER * 0.35;
  const texts = lines.map(
    (line, row) => `<text x="${left}" y="${top + row * LETTER * 1.35}">${escapeHtml(line)}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">
<path fill="${ground}" d="M0 0h${SIZE}v${SIZE}H0z"/>
<path fill="none" stroke="${furrow}" stroke-width="26" d="M-40 130q200-90 400-20t400-40M-40 230q200-90 400-20t400-40M-40 330q200-90 400-20t400-40M-40 430q200-90 400-20t400-40M-40 530q200-90 400-20t400-40M-40 630q200-90 400-20t400-40M-40 730q200-90 400-20t400-40"/>
<g fill="${ink}" font-family="'PingFang SC','Noto Sans CJK SC','Microsoft YaHei',sans-serif" font-size="${LETTER}" font-weight="700">${texts.join('')}</g>
</svg>`;
}
