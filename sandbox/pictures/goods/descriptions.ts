/*
 * Puts together the long pictures of a description from blocks stacked from top to bottom.
 * `drawDescription` picks the shop's colours and a page, and the page function returns blocks that
 * each know their height and draw from their own 0. Heights come from the text: `write` breaks it
 * into lines and reports where the next may begin, so a longer text pushes down what follows.
 * Texts pass through `escapeHtml` in `write`, because they end up inside SVG markup.
 */
import { escapeHtml } from '../../http/escape-html';
import type { Goods, Machine } from '../../world/goods/goods';
import type { MachineLook, PartKind } from '../../world/goods/looks';
import { drawGoods } from './draw-goods';
import { buildPart } from './parts/draw-part';
import { drawThing } from './parts/draw-thing';
import { breakLines, FONT, print } from './type-setting';

/**
 * In units of the SVG. Heights have no limit and follow from the content.
 */
const WIDTH = 750;
const MARGIN = 56;

/** Each shop has its own: ground of headlines, what stands out, and paper. */
const HOUSE_STYLES = [
  ['#1F2126', '#D8682B', '#F8F4EE'],
  ['#22463B', '#D9A441', '#F5F4EC'],
  ['#263C52', '#E08A4F', '#F2F5F7'],
  ['#4A2A1C', '#DF9A5B', '#FAF4ED'],
] as const;

interface Style {
  dark: string;
  accent: string;
  paper: string;
}

/** What takes the whole width, and how high it is. */
interface Block {
  /**
   * Must cover all that `art` draws, as the next block starts right there.
   */
  height: number;
  art: string;
}

/**
 * A long picture with texts for the description: 1 is for its points, 2 for its parameters, 3 for what
 * comes with it. Only new machines show the first two.
 */
export function drawDescription(goods: Goods, number: 1 | 2 | 3): string {
  // Division of bigints drops the rest, so a shop keeps its style and neighbouring ids mostly
  // share one. An id of 20_971_510n gives 5, and 5 % 4 = 1 selects the second style.
  const [dark, accent, paper] =
    HOUSE_STYLES[Number(goods.store.id / 4_194_301n) % HOUSE_STYLES.length];
  const blocks = PAGES[number](goods, { dark, accent, paper });
  let height = 0;
  // `place` is the height before this block is added: blocks of 285, 563 and 164 start at 0, 285
  // and 848, and the total is 1012. The `<svg>` tag needs this total, so it can only be written
  // after the map has run.
  const stacked = blocks.map((block) => {
    const place = height;
    height += block.height;
    return `<g transform="translate(0 ${place})">${block.art}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" viewBox="0 0 ${WIDTH} ${height}" ${FONT}>
<path fill="${paper}" d="M0 0h${WIDTH}v${height}H0z"/>${stacked.join('\n')}</svg>`;
}

/**
 * Function declarations are hoisted, so they can be named here before they appear.
 */
const PAGES = { 1: showPoints, 2: showParameters, 3: showDelivery };

const INK = '#1C1D20';
const GREY = '#6B6A66';

/** A little more than its height, so that no line shows between two of one colour. */
const ground = (color: string, height: number) =>
  `<path fill="${color}" d="M0 0h${WIDTH}v${height + 3}H0z"/>`;

/** Lines from a first baseline, and where the next text may begin. */
function write(
  words: string,
  [x, y]: readonly [number, number],
  size: number,
  color: string,
  weight = 400,
  width = WIDTH - x - MARGIN,
) {
  const step = Math.round(size * 1.5);
  // `breakLines` measures in font sizes and not in pixels: at x = 56 and size 28 there are 638 /
  // 28, about 22.8, to fill.
  const lines = breakLines(words, width / size);
  const art = lines.map(
    (line, row) =>
      `<text x="${x}" y="${y + row * step}" font-size="${size}" font-weight="${weight}" fill="${color}">${escapeHtml(line)}</text>`,
  );
  // The baseline that one more line would have. Callers add to it or take from it to set the gap.
  return { art: art.join(''), bottom: y + lines.length * step };
}

/** One of its pictures over the whole width. */
function showPicture(goods: Goods, view: 1 | 2 | 3): Block {
  const height = Math.round((WIDTH * 3) / 4);
  // Without the g flag, only the first pair of sizes is replaced, which is meant to be that of the
  // outer `<svg>`. It has to be written as whole numbers with width before height, or the picture
  // keeps its own size.
  return {
    height,
    art: drawGoods(goods, view).replace(
      /width="\d+" height="\d+"/,
      `width="${WIDTH}" height="${height}"`,
    ),
  };
}

/**
 * Each text starts from the bottom of the one before, and the ground is made last because its
 * height depends on all three. With one line each, the baselines are 76, 148 and 223, and the
 * height is 265 + 20 = 285.
 */
function headline(over: string, title: string, line: string, { dark, accent }: Style): Block {
  const small = write(over, [MARGIN, 76], 24, accent, 700);
  const large = write(title, [MARGIN, small.bottom + 36], 54, '#FFF', 700);
  const under = write(line, [MARGIN, large.bottom - 6], 28, '#D9D6D0');
  const height = under.bottom + 20;
  return { height, art: ground(dark, height) + small.art + large.art + under.art };
}

/**
 * Needs at least one point, since the first becomes the headline. The second point is therefore
 * the one that gets the number 1.
 */
function showPoints(goods: Goods, style: Style): Block[] {
  const [[title, line], ...others] = goods.points;
  return [
    headline(goods.title, title, line, style),
    showPicture(goods, 1),
    showFigures(goods, style),
    ...others.map((point, index) => showPoint(point, index, style)),
    { height: 40, art: '' },
  ];
}

/** The three most important parameters in large letters. */
function showFigures({ parameters }: Goods, { accent, dark }: Style): Block {
  const figures = parameters.slice(0, 3);
  // Three figures have their middles at 125, 375 and 625; fewer get wider columns. With none, the
  // division gives Infinity, but then nothing uses it.
  const column = WIDTH / figures.length;
  const art = figures.map(([label, value], index) => {
    const x = column * (index + 0.5);
    return (
      print(value, 82, 44, column - 40, dark, x) +
      `<text x="${x}" y="124" text-anchor="middle" font-size="24" fill="${dark}">${escapeHtml(label)}</text>`
    );
  });
  return { height: 164, art: ground(accent, 164) + art.join('') };
}

function showPoint(
  [title, line]: readonly [string, string],
  index: number,
  { accent, dark }: Style,
): Block {
  // The 84 leaves room for the numbered disc, which takes up the first 56 after the margin.
  const large = write(title, [MARGIN + 84, 84], 36, INK, 700);
  const small = write(line, [MARGIN + 84, large.bottom - 2], 27, GREY);
  const number = `<circle cx="${MARGIN + 28}" cy="72" r="28" fill="${accent}"/>${print(String(index + 1), 82, 30, 40, dark, MARGIN + 28)}`;
  return { height: small.bottom, art: number + large.art + small.art };
}

/**
 * The title has to fit on one line of about 14.5 characters' width at size 42. The text below it
 * starts at a fixed 152 and does not move down for a second line.
 */
function heading(title: string, line: string, { accent }: Style): Block {
  const small = write(line, [MARGIN, 152], 26, GREY);
  return {
    height: small.bottom,
    art: `<path fill="${accent}" d="M${MARGIN} 66h10v42H${MARGIN}z"/>${write(title, [MARGIN + 28, 102], 42, INK, 700).art}${small.art}`,
  };
}

function showParameters(goods: Goods, style: Style): Block[] {
  return [
    heading('规格参数', goods.title, style),
    showPicture(goods, 2),
    { height: 30, art: '' },
    ...goods.parameters.map(([label, value], row): Block => {
      // Only the value can wrap, so it sets the height of the row: 48 + 42 - 14 = 76 for one line
      // and 118 for two. The stripe behind every other row uses the same height.
      const right = write(value, [300, 48], 28, INK, 700);
      const height = right.bottom - 14;
      const stripe =
        row % 2
          ? ''
          : `<path fill="${style.accent}" fill-opacity=".1" d="M${MARGIN - 20} 0h${WIDTH - 2 * MARGIN + 40}v${height}H${MARGIN - 20}z"/>`;
      return {
        height,
        art: `${stripe}<text x="${MARGIN}" y="48" font-size="28" fill="${GREY}">${escapeHtml(label)}</text>${right.art}`,
      };
    }),
    {
      height: 90,
      art: `<text x="${MARGIN}" y="48" font-size="22" fill="${GREY}">数据为店里实测，使用环境不同会有出入。</text>`,
    },
  ];
}

/**
 * `as const` keeps the first entry as the literal name of a part; as a plain string it would not
 * fit `PartKind`.
 */
const REMOTE = ['remote', '遥控器'] as const;
const BATTERY = ['battery', '智能电池'] as const;
const CHARGER = ['charger', '充电器'] as const;
const PROPELLER = ['propeller', '备用桨叶'] as const;
const CASE = ['case', '收纳箱'] as const;

type Kit = readonly (readonly [part: PartKind, name: string])[];

/** What comes with a machine, by what it carries. */
const KITS: Record<MachineLook['load'], Kit> = {
  tank: [REMOTE, BATTERY, CHARGER, PROPELLER],
  spreader: [REMOTE, BATTERY, ['disc', '播撒盘'], PROPELLER],
  hook: [REMOTE, ['hook', '自动脱钩器'], ['sling', '吊索'], PROPELLER],
  box: [REMOTE, ['cover-kit', '机罩'], ['case', '工具箱'], PROPELLER],
  lance: [REMOTE, ['hose', '高压水管'], ['pump', '地面水泵'], ['jet-nozzle', '喷头']],
  camera: [REMOTE, BATTERY, CHARGER, CASE],
  laser: [REMOTE, BATTERY, ['antenna', '定位基站'], CASE],
  lights: [REMOTE, BATTERY, CHARGER, CASE],
  cabin: [['remote', '地面终端'], CHARGER, ['cover-kit', '机罩'], ['case', '应急工具箱']],
};

function showKit({ look }: Machine, { dark }: Style): Block {
  const cell = WIDTH / 2;
  const items = KITS[look.load].map(([part, name], index) => {
    // Two columns, with rows 330 apart: the item with index 3 starts at x 375 and y 330.
    const [x, y] = [(index % 2) * cell, Math.floor(index / 2) * 330];
    const { thing, above } = buildPart({ thing: part, color: look.colors[1] });
    return `${drawThing(thing, { side: -28, above }, [x + 75, y + 40, cell - 150, 200])}${print(name, y + 296, 28, cell, dark, x + cell / 2)}`;
  });
  // Room for two rows and 10 more, which suits the four items in each kit. A fifth would start at
  // 660 and run out of the block.
  return { height: 670, art: ground('#ECE7DF', 670) + items.join('') };
}

/** Above the picture of what the buyer gets, or of something else. */
const LAST_TITLES: Partial<Record<Goods['kind'], string>> = {
  repair: '试好了再交给您',
  school: '上课见',
  agricultural: '店里有现货',
};

function showDelivery(goods: Goods, style: Style): Block[] {
  const { store } = goods;
  // Details the shop has left empty are dropped here, so no label stands without a value.
  const rows = [
    ['地址', store.address],
    ['营业', store.hours],
    ['电话', store.phone],
  ].filter(([, value]) => value);
  // The check of `kind` also narrows `goods` to the machines that `showKit` accepts. From the
  // headline down, every block has the dark ground of the style, so they read as one panel.
  return [
    heading(LAST_TITLES[goods.kind] ?? '到手有什么', goods.title, style),
    goods.kind === 'drone' || goods.kind === 'second_hand'
      ? showKit(goods, style)
      : showPicture(goods, 3),
    headline(
      goods.kind === 'school' ? '上课地点' : '本店服务',
      store.name,
      store.introduction,
      style,
    ),
    ...rows.map(([label, value]): Block => {
      const text = write(value, [MARGIN + 90, 40], 28, '#FFF');
      const height = text.bottom - 10;
      return {
        height,
        art: `${ground(style.dark, height)}<text x="${MARGIN}" y="40" font-size="28" fill="${style.accent}">${label}</text>${text.art}`,
      };
    }),
    { height: 50, art: ground(style.dark, 50) },
  ];
}
