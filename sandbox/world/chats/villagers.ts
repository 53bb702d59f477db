const SURNAMES = '周吴郑王冯陈蒋沈韩杨朱秦许何吕张孔曹严金魏陶';
const TOWNS = ['庐江', '长丰', '肥东', '巢湖', '石塘', '白山', '下塘'];
const CROPS = '稻豆藕瓜棉菜';

/** How people call themselves in a large group. */
const NAMES: ((surname: string, town: string, crop: string) => string)[] = [
  (surname, town) => `${town}老${surname}`,
  (surname) => `小${surname}飞防`,
  (surname) => `${surname}姐的菜园`,
  (surname, town) => `${town}${surname}师傅`,
  (surname, _town, crop) => `${surname}家${crop}田`,
];

/** Members of the large group who never sign in here. No name comes twice: 5 and 22 share no divisor. */
export const VILLAGERS = new Map(
  Array.from({ length: NAMES.length * SURNAMES.length }, (_, index) => {
    const pick = <Item>(items: ArrayLike<Item>) => items[index % items.length];
    const nick = pick(NAMES)(pick<string>(SURNAMES), pick(TOWNS), pick<string>(CROPS));
    const id = `villager-${index + 1}`;
    return [id, { nick, avatar: `avatars/${id}.svg` }];
  }),
);
