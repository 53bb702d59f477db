/*
 * Turns the catalogue, grouped by category, into one flat list of orderable services, building
 * picture keys from each slug and the descriptive texts into one piece of markup.
 */
import type { NextId } from './ids';
import { SERVICE_CATALOGUE } from './service-catalogue';

/** Something that a user can order. */
export interface ServiceItem {
  id: bigint;
  categoryName: string;
  /**
   * First orders look a service up by this name and take the first match, so it should be unique
   * across categories.
   */
  itemName: string;
  /** Keys of pictures, as are the others. */
  iconUrl: string;
  carouselImages: string[];
  /** Markup. */
  content: string;
  /** The quantities that an order of it names. */
  customSpecs: { desc: string; unit: string }[];
}

export function seedServices(nextId: NextId): ServiceItem[] {
  // Ids follow the catalogue's order. The order of specs matters too: first orders fill in
  // quantities by position, the first number going to the first spec.
  return Object.entries(SERVICE_CATALOGUE).flatMap(([categoryName, items]) =>
    items.map(({ slug, name, specs, ...description }) => ({
      id: nextId('services'),
      categoryName,
      itemName: name,
      iconUrl: `services/${slug}.svg`,
      carouselImages: [1, 2].map((number) => `services/${slug}-${number}.svg`),
      content: toMarkup(description),
      customSpecs: Object.entries(specs).map(([desc, unit]) => ({ desc, unit })),
    })),
  );
}

interface Description {
  about: string;
  includes: readonly string[];
  prepare: readonly string[];
  price: string;
}

const toMarkup = ({ about, includes, prepare, price }: Description) => `
<p>${about}</p>
<h3>服务内容</h3>
${toList(includes)}
<h3>请您提前准备</h3>
${toList(prepare)}
<h3>参考价格</h3>
<p><strong>${price}</strong></p>
<p>实际费用以飞手确认的作业量为准，分阶段出账单，您确认以后再付款。</p>`;

const toList = (points: readonly string[]) =>
  `<ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`;
