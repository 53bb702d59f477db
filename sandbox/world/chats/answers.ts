/*
 * Holds what the automatic chat partners say, as data for `choose` in `answering.ts`. The texts
 * that wait are joined and tested against the rules from top to bottom; without a match the kind
 * of the latest message that has answers decides, and after that `otherwise`. So the order of the
 * rules matters: a text with both 退款 and 多少钱 gets the answer about refunds.
 */
import type { MessageBody } from '@/platform/im/relay-protocol';

/** All answers are written for `readWords`. */
export interface Answers {
  /** The first that matches is taken, and of its answers the next one. */
  rules: [words: RegExp, ...answers: string[]][];
  /** To what came without a text that matches. */
  kinds: { [Type in MessageBody['type']]?: string[] };
  /**
   * Needs at least one entry, since `choose` divides by the length. With a single one it repeats
   * itself.
   */
  otherwise: string[];
  /** Answers every other question by quoting it. */
  isQuoting?: boolean;
}

/**
 * Three ways to ask: 发一张照片 fits the first, 拍给我看看 the second and 看一下照片 the third. Placed first
 * among the rules, it lets 发几张果园的图 bring a picture instead of the answer about orchards.
 */
export const WANTS_PHOTO =
  /[发拍传来][一两几]?[张点些].*[图照]|拍.{0,4}看|看.{0,3}(照片|图片)|实[物拍]图/;

/** By nickname, or the id of a sender without an account. */
export const ANSWERS: Record<string, Answers> = {
  service: {
    rules: [
      [WANTS_PHOTO, '【图片】new-drone', '【图片】track'],
      [
        /发票|抬头/,
        '可以开电子发票，把订单号和抬头发给我，一般当天开具。',
        '电子发票开好以后，下载链接会发到您的手机短信里。',
      ],
      [
        /退款|退货|商家|发货/,
        '买的东西先在订单里向商家申请，商家不同意的，再申请平台介入。',
        '麻烦您把订单号发给我，我们向商家核实。',
      ],
      [
        /取消|付款|账单|多少钱|价格/,
        '飞手报的账单您确认以后才需要付款，有疑问可以先驳回。',
        '麻烦您把订单号发给我，我帮您查一下。',
      ],
      [
        /认证|执照|资质|审核/,
        '飞手认证的资料一般当天审核，结果在「我的」页面的「飞手认证」里看。',
        '如果没有通过，按提示改好资料重新提交就行。',
      ],
      [/谢谢|多谢|感谢/, '不客气，祝您顺利！', '应该的，有事随时找我们。'],
      [/你好|您好|在吗/, '您好，有什么可以帮您？', '在的，您请说。'],
    ],
    kinds: {
      image: ['图片收到了，我转给同事核对一下。', '看到了。您方便说一下是哪个订单吗？'],
      video: ['视频收到了，我们看完回复您。', '收到，麻烦再告诉我拍摄的时间。'],
      file: ['文件收到了，核对好告诉您。', '收到，这份资料我先帮您存档。'],
      face: ['【大表情】wheat/love', '还有什么可以帮您？[微笑]'],
    },
    otherwise: [
      '收到，我帮您看一下，请稍等。',
      '您方便再说详细一点吗？比如订单号，或者发生的时间。',
      '好的，已经记下来了，有结果马上告诉您。',
    ],
  },
  云帆植保队: {
    rules: [
      [WANTS_PHOTO, '【图片】four-drones-wide', '【图片】greenhouses', '【图片】pear-trees'],
      [/视频/, '【视频】spraying'],
      [
        /多少钱|价格|怎么收费|报价/,
        '大田一百亩以上 8 块一亩，果园 24 起，看了地再定。',
        '价格好说，先告诉我多少亩、种的什么。',
      ],
      [
        /几点|什么时候|哪天|明天|后天|有空/,
        '明天上午有空，六点能到地头。',
        '后天也行，您定好时间我来排队员。',
      ],
      [
        /\d+ ?亩|小麦|水稻|油菜|果园|打药/,
        '行，这个面积两台机一上午能打完。',
        '没问题，地里有电线杆的话先告诉我一声。',
      ],
      [/谢谢|多谢|辛苦/, '客气了，应该的。', '不用谢，有活随时喊我[握手]'],
      [/你好|您好|在吗/, '在的，您说。', '您好，我是云帆植保队的小陆。'],
    ],
    kinds: {
      image: ['看到了，这块地好飞。', '长势不错[赞]大概多少亩？'],
      video: ['看完了，地头那排树得绕一下。', '拍得清楚，心里有数了。'],
      file: ['收到，晚上回去细看。', '好，我打印出来带到地头。'],
      face: ['【大表情】rotor/on-my-way', '[呲牙]', '【大表情】rotor/thanks'],
    },
    otherwise: ['好的，我在地里，忙完细说。', '收到。', '行，就这么定。'],
    isQuoting: true,
  },
};
