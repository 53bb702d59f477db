/*
 * Fills the conversations with a fixed set of messages, dated back from the moment of the call,
 * then sets what is muted and read.
 */
import type { Conversations } from './im-conversations';
import type { Account } from './world';

/** What people have written to each other by the time the services start. */
export function talkBeforeStart(conversations: Conversations, accounts: readonly Account[]) {
  // Relies on the order of the accounts: the first four play these parts.
  const [farmer, pilot, orchard, team] = accounts.map(({ id }) => String(id));
  const messages = [
    [2900, 'activity', farmer, '春耕季植保订单立减 50 元，本周日截止'],
    [2880, 'activity', pilot, '春耕季接单奖励已上线，完成 5 单即可领取'],
    [1510, farmer, team, '上次的飞防效果不错，下个月还找你们'],
    [1460, team, farmer, '没问题，提前两天说一声就行'],
    [1380, 'activity', farmer, '您有一张植保优惠券即将到期'],
    [240, 'service', farmer, '您好，您的发票已开具，请在订单详情中查看'],
    [190, 'service', pilot, '您的飞手资质年审已通过，可以继续接单了'],
    [95, orchard, pilot, '我家果园在半山腰，吊运车开得上去吗？'],
    [42, farmer, pilot, '陈师傅，东边那块地先打，水车我备好'],
    [36, pilot, farmer, '好的，明早六点到地头'],
    [35, pilot, farmer, '药剂您那边有吗？没有我带过去'],
  ] as const;
  const now = Date.now() / 1000;
  // The rows run from oldest to newest, so messages are sent in the order of their times.
  for (const [minutesAgo, from, to, text] of messages) {
    conversations.send(from, to, text, now - minutesAgo * 60);
  }
  for (const reader of [farmer, pilot]) conversations.setMuted(reader, 'C2Cactivity', true);
  // Follows the sending, so the messages are there to be marked. The farmer's chat with the pilot
  // is not marked.
  conversations.setRead(farmer, `C2C${team}`);
  conversations.setRead(pilot, `C2C${farmer}`);
}
