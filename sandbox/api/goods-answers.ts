import { type Fields, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readText } from '../http/fields';
import { type Course, type Goods, type Machine, pictureKeys } from '../world/goods/goods';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import { distanceTo, type Store } from '../world/stores';
import type { World } from '../world/world';

export const machinesOf = ({ goods }: World, kind: Machine['kind']) =>
  goods.filter((one): one is Machine => one.kind === kind);

export function findGoods<Item extends Goods>(goods: Item[], productId: unknown): Item {
  const found = findById(goods, productId);
  if (!found) throw new Refusal('商品不存在或已下架');
  return found;
}

/** A page of those that the call asks for, in its order. */
export function pageOfGoods<Item extends Goods>(
  world: World,
  account: Account,
  goods: Item[],
  body: Fields,
  toRow: (item: Item) => object,
) {
  const merchantId = readText(body.merchantId);
  const found = goods.filter(
    (item) =>
      (!merchantId || merchantId === String(item.store.id)) &&
      hasWords(textsOf(item), body.keyword),
  );
  const { list, total } = cutPage(sortGoods(found, body.sort, world, account), body);
  return { list: list.map(toRow), total };
}

/** Whether each of the words stands somewhere. Blanks don't count: some write 秋穗40 and some 秋穗 40. */
export function hasWords(texts: string[], keyword: unknown) {
  const text = texts.join('\n').replaceAll(' ', '').toLowerCase();
  const words = readText(keyword).toLowerCase().split(/\s+/);
  return words.every((word) => hasWord(text, word));
}

/** In one piece or in several, as 油菜 and 种子 for 油菜种子. Models such as 秋穗40 aren't cut. */
function hasWord(text: string, word: string): boolean {
  if (text.includes(word)) return true;
  const cuts = /\w/.test(word) ? [] : [...word].map((_, index) => index).slice(2, -1);
  return cuts.some((cut) => text.includes(word.slice(0, cut)) && hasWord(text, word.slice(cut)));
}

const textsOf = (item: Goods) => [
  item.title,
  item.store.name,
  ...(item.kind === 'spare_part' ? item.parameters.flat() : []),
];

/** What has no price yet comes last, whichever way prices go. */
function sortGoods<Item extends Goods>(
  goods: Item[],
  sort: unknown,
  world: World,
  account: Account,
): Item[] {
  const by = (rank: (item: Item) => number) =>
    goods.toSorted((one, other) => rank(one) - rank(other));
  if (sort === 'price_asc') return by(({ price }) => price || Number.MAX_SAFE_INTEGER);
  if (sort === 'price_desc') return by(({ price }) => -price);
  if (sort === 'nearby')
    return by(({ store }) => metresTo(store, world, account) ?? Number.MAX_SAFE_INTEGER);
  return goods;
}

/** Without an address nothing is near or far. */
export const findHome = ({ addresses }: World, account: Account) =>
  addresses.find(({ owner }) => owner === account);

export function metresTo(store: Store, world: World, account: Account) {
  const km = distanceTo(store, findHome(world, account));
  return km === undefined ? undefined : Math.round(km * 1000);
}

/** What every answer tells of goods. Where there is no text for the price, the app words it. */
export const toOffer = ({ id, title, price, isNegotiable, priceText, stock }: Goods) => ({
  productId: id,
  productTitle: title,
  price,
  priceOnNegotiation: isNegotiable ? 1 : 0,
  priceText: priceText || undefined,
  stock,
  canBuy: !isNegotiable && stock > 0,
});

export const toMerchant = ({ id, name, address, phone, hours, hasLogo }: Store) => ({
  merchantId: id,
  shopName: name,
  shopLogoUrl: hasLogo ? `stores/${id}.svg` : '',
  contactAddress: address,
  contactPhone: phone,
  workTime: hours,
});

/** Pairs of label and value, as the app reads them. */
export const toItems = (parameters: Goods['parameters']) =>
  parameters.map(([label, value]) => ({ label, value }));

/** As a shop writes it. Its long picture is the one whose texts don't stand here already. */
export function toRichText(item: Goods, ending: Goods['points'][number]) {
  const picture = pictureKeys(item).description.at(-1);
  const figures = item.parameters.map(([label, value]) => `${label}：${value}`);
  return [
    ...item.points.map(toSection),
    ...(item.kind === 'school' ? tellCourse(item) : []),
    `<h3>${item.kind === 'repair' ? '工时和质保' : '参数'}</h3>${toList(figures)}`,
    `<p><img src="${picture}" alt="${item.title}"/></p>`,
    toSection(ending),
  ].join('');
}

function tellCourse({ plan, fee, extra, usageRule, refundRule }: Course) {
  const parts = plan.map(([when, what]) => `<strong>${when}</strong>：${what}`);
  return [
    `<h3>课程安排</h3>${toList(parts)}`,
    toSection(['学费包含', fee]),
    toSection(['学费不含', extra]),
    toSection(['怎么报到', usageRule]),
    toSection(['退费', refundRule]),
  ];
}

function toSection([title, line]: Goods['points'][number]) {
  const parts = line.split('；');
  return `<h3>${title}</h3>${parts.length > 1 ? toList(parts) : `<p>${line}</p>`}`;
}

const toList = (lines: string[]) => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`;
