import type { Account, Nickname } from '../people';
import type { Chats } from './chats';

type Talker = Nickname | 'service' | 'activity';

const MESSAGES: [minutesAgo: number, from: Talker, to: Talker, text: string][] = [
  [2900, 'activity', '禾丰农场老许', '春耕季植保订单立减 50 元，本周日截止'],
  [2880, 'activity', '飞手陈默', '春耕季接单奖励已上线，完成 5 单即可领取'],
  [1510, '禾丰农场老许', '云帆植保队', '上次的飞防效果不错，下个月还找你们'],
  [1460, '云帆植保队', '禾丰农场老许', '没问题，提前两天说一声就行'],
  [1380, 'activity', '禾丰农场老许', '您有一张植保优惠券即将到期'],
  [240, 'service', '禾丰农场老许', '您好，您的发票已开具，请在订单详情中查看'],
  [190, 'service', '飞手陈默', '您的飞手资质年审已通过，可以继续接单了'],
  [95, '周岚果园', '飞手陈默', '我家果园在半山腰，吊运车开得上去吗？'],
  [42, '禾丰农场老许', '飞手陈默', '陈师傅，东边那块地先打，水车我备好'],
  [36, '飞手陈默', '禾丰农场老许', '好的，明早六点到地头'],
  [35, '飞手陈默', '禾丰农场老许', '药剂您那边有吗？没有我带过去'],
];

/** What people have written to each other by the time the services start. */
export function sendFirstMessages(chats: Chats, accounts: readonly Account[]) {
  const idOf = (talker: Talker) =>
    String(accounts.find(({ nickname }) => nickname === talker)?.id ?? talker);
  const now = Date.now() / 1000;
  for (const [minutesAgo, from, to, text] of MESSAGES) {
    chats.send(idOf(from), `C2C${idOf(to)}`, { text, time: now - minutesAgo * 60 });
  }
  for (const reader of ['禾丰农场老许', '飞手陈默'] as const) {
    chats.setMuted(idOf(reader), 'C2Cactivity', true);
  }
  chats.setRead(idOf('禾丰农场老许'), `C2C${idOf('云帆植保队')}`);
  chats.setRead(idOf('飞手陈默'), `C2C${idOf('禾丰农场老许')}`);
}
