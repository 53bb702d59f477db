/*
 * Turns short rows of text into full reviews with an author, a date and pictures. seedReviews
 * returns one list for each pilot in the order of REVIEWS, so a caller has to match them to pilots
 * by position. Authors and dates follow from the position of a row alone, without chance, so the
 * same accounts and ids give the same reviews.
 */
import { dateTimeText } from './date-time-text';
import type { Account } from './world';

export interface PilotReview {
  /** Absent for an anonymous review. */
  userId?: bigint;
  /**
   * Empty for an anonymous review, like the avatar; neither is left out.
   */
  nickname: string;
  avatarUrl: string;
  rating: number;
  jobType: string;
  createdAt: string;
  content: string;
  images: string[];
}

/**
 * The numbers of the photos become names of drone pictures, and those used below are among the
 * same pilot's `drones` in PILOT_PROFILES.
 */
type Words = [jobType: string, rating: number, content: string, photos?: number[]];

/** What customers wrote about the approved pilots, in the order of their accounts; newest first. */
const REVIEWS: Words[][] = [
  [
    [
      '农业植保',
      5,
      '约的早上六点，五点四十就到地头了。一百八十亩水稻一上午打完，航迹图也发给我看了，没有漏的。',
      [2],
    ],
    ['农业植保', 5, '雾化很细，叶子背面都沾到药。三天后去看，稻飞虱基本没了。'],
    ['吊运作业', 5, '两吨有机肥从山脚吊到山顶茶园，以前要雇八个人背一天，这次三个小时搞定。', [3]],
    ['农业植保', 5, '田埂边上有两棵老树，他绕着飞，边角又人工补了一遍，很细心。'],
    ['农业植保', 5, '人实在，配药的时候让我在旁边看着，剩下的半瓶药也还给我了。'],
    ['吊运作业', 5, '绳子和挂钩都是检查过才起吊的，下面还拉了警戒线，安全方面没话说。'],
    ['农业植保', 3, '打得还可以，比约好的时间晚到了一个多小时，电话里解释过了。'],
    ['农业植保', 5, '小麦赤霉病那几天到处约不到人，他连夜赶过来，救了我这一季。'],
    ['吊运作业', 4, '果筐一个没摔，就是中间换电池等了几次。'],
    ['农业植保', 5, '比我自己背药桶快多了，六十亩地四十分钟，还不踩苗。', [1, 2]],
    ['农业植保', 5, '把地块边界都存下来了，下次直接飞，不用再带着他走一圈。'],
    ['吊运作业', 5, '竹林里没有路，六十棵苗木一趟一趟送到坑边上，放得很准。'],
    ['农业植保', 5, '老人一个人在家，他到了以后自己找水、自己配药，打完拍了照片发给我，很放心。'],
    ['农业植保', 5, '油菜田里打的叶面肥，下了小雨之后又免费补了一遍。'],
    ['吊运作业', 5, '临时多了三百斤东西，也一起送上去了，按原来的单价算的。'],
    ['吊运作业', 5, '山上修水塔的水泥沙子都是他吊的，高差一百多米，稳得很。', [3]],
  ],
  [
    ['农业植保', 4, '活干得不错，就是取水的地方远，中间等了半个小时。下次我自己先备好水。'],
    ['农业植保', 5, '梨园打得均匀，花期也没伤花。价格事先说清楚，没有另外加钱。', [4]],
    ['农业植保', 5, '第二年找他了，合作社四百多亩地都交给他，省心。'],
    ['农业植保', 4, '当天风有点大，主动跟我说改到傍晚打，虽然耽误了半天，但是对我负责。'],
    ['农业植保', 5, '草莓大棚之间的过道窄，飞得很稳，棚膜一点没碰到。'],
    ['农业植保', 4, '效果好，就是预约的人多，要提前三四天说。'],
    ['农业植保', 5, '玉米长到两米多高，人进不去，飞机打正合适，心叶里都有药。'],
    ['农业植保', 4, '整体满意，有一小角漏了，打电话过去，第二天就来补了，没收钱。'],
    ['农业植保', 5, '全年飞防签的他们队，按节气来，不用我操心。'],
    ['农业植保', 5, '葡萄园的药量调得准，叶面没有药斑，果子卖相好。', [4]],
    ['农业植保', 5, '两台机一起飞，三百亩一个下午结束，收费和报价单上一样。'],
    ['农业植保', 4, '服务态度好，讲解得也清楚，价格比别家略高一点。'],
  ],
  [
    ['高空清洗', 5, '十八层的玻璃幕墙，两天洗完，不用搭架子，楼里照常上班。', [6]],
    ['高空清洗', 5, '先试洗了一小块给我们看，满意了才开工。洗完窗缝里也没有渗水。'],
    ['高空清洗', 5, '物业这边要的保险单和方案当天就给齐了，很专业。'],
    ['高空清洗', 4, '洗得干净，背阴面有几处老水垢去不掉，他事先也说明白了。'],
    ['高空清洗', 5, '酒店外墙的铝板洗完像新的一样，没有留下水痕。', [6, 7]],
    ['高空清洗', 5, '地面拉了围挡，还派了人看着行人，周末一天就收工。'],
    ['高空清洗', 4, '价格合理，因为下雨改期一次，提前一天通知的。'],
    ['高空清洗', 5, '厂房屋顶的光伏板洗过以后，发电量涨了一成多。'],
    ['高空清洗', 5, '幼儿园的外墙，特意挑了放假的日子来，用的是中性清洗剂。'],
    ['高空清洗', 5, '石材墙面没敢用高压，慢慢冲的，一点没伤到勾缝。'],
    ['高空清洗', 3, '效果不错，水管进场的时候把花坛压坏了一角，后来赔了。'],
    ['高空清洗', 5, '年年都要洗，吊绳的师傅越来越难找，以后就找他了。'],
  ],
];

/** Customers beside the people of this world. */
const STRANGERS = ['稻香村老李', '大圩葡萄园', '丰乐家庭农场', '滨湖物业小赵', '三河米业'];

/**
 * A fixed moment rather than the current time, so the dates do not change from run to run.
 */
const NEWEST = Date.parse('2025-11-22T18:26:00+08:00');
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

/**
 * Takes five ids from `nextId`, one for each stranger, so ids given out afterwards depend on the
 * length of STRANGERS. Rows 3, 8 and 13 of a pilot are anonymous. Each row lies 11 days and 37
 * minutes before the one above it, which keeps the newest first; the second row of the second
 * pilot is 11 + 3 = 14 days and 37 minutes before NEWEST.
 */
export function seedReviews(accounts: Account[], nextId: () => bigint): PilotReview[][] {
  const strangers = STRANGERS.map((nickname) => {
    const id = nextId();
    return { id, nickname, avatarUrl: `avatars/${id}.svg` };
  });
  // Accounts with status 2 do not sign reviews. The strangers keep this list from being empty, so
  // the remainder used to pick an author is always defined. `pilot * 3` starts each pilot at
  // another customer.
  const customers = [...accounts.filter((account) => account.pilotAuditStatus !== 2), ...strangers];
  return REVIEWS.map((rows, pilot) =>
    rows.map(([jobType, rating, content, photos = []], index) => ({
      ...(index % 5 === 3
        ? ANONYMOUS
        : signedBy(customers[(index + pilot * 3) % customers.length])),
      rating,
      jobType,
      createdAt: dateTimeText(
        new Date(NEWEST - (index * 11 + pilot * 3) * DAY_MS - index * 37 * MINUTE_MS),
      ),
      content,
      images: photos.map((number) => `drones/${number}.svg`),
    })),
  );
}

/**
 * Without `userId`, so the key is absent. As a `const` below its use, it requires that seedReviews
 * is not called until this module has loaded.
 */
const ANONYMOUS = { nickname: '', avatarUrl: '' };

/**
 * Copies three fields by name, so nothing else of an account gets into a review.
 */
const signedBy = ({ id, nickname, avatarUrl }: Pick<Account, 'id' | 'nickname' | 'avatarUrl'>) => ({
  userId: id,
  nickname,
  avatarUrl,
});
