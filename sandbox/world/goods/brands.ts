/** In the order of the index. The machines of each are sold by one dealer; those without colours have no logo. */
// biome-ignore format: one brand a line.
export const BRANDS = [
  ['岸翎', 'A', '滨湖低空体验中心', ['#1F4E6B', '#F2E9D8'], '做灯光编队起家，一场演出飞过一千二百架，散场后每一架都自己回箱。'],
  ['北岫', 'B', '拓岭重载无人机专营店', ['#3C4A3E', '#E7D9B5'], '只做山地吊运。创始人是修过高压线的人，机器的每个挂点都能单独更换。'],
  ['苍禾', 'C', '皖中飞防装备行', ['#2F7A4D', '#F4F1E4'], '植保机用得最多的几个牌子之一，配件在县城就能买到，修起来不等人。'],
  ['涤云', 'D', '净界高空清洗装备店', ['#3E8FB0', '#FFFFFF'], '从洗车设备转做高空清洗，水泵是自家的老本行。'],
  ['谷鸢', 'G', '庐州智慧农机广场', ['#C8862B', '#FFF6E0'], '小地块和丘陵地用的轻便机型多，一个人就能抬上三轮车。'],
  ['禾翎', 'H', '皖中飞防装备行', ['#D8682B', '#FFFFFF'], '十年只做植保机，药箱从十升到七十升都有，老机型的配件也还在生产。'],
] as const;

export type BrandName = (typeof BRANDS)[number][0];
