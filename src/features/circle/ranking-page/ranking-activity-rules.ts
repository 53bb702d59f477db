/**
 * Holds the wording of the campaign's rules as plain data, which the page draws in the order of
 * the array. Groups contain details, and these contain the lines that get a bullet each. The
 * numerals are written by hand, so a group that is added or moved needs the others renumbered.
 */
interface RuleGroup {
  id: string;
  title: string;
  /** A Chinese numeral. */
  number: string;
  /**
   * An empty subtitle means that the lines follow the group's title directly. A line may hold
   * breaks of its own, as the list of stage rewards does, and still gets a single bullet.
   */
  details: { subtitle: string; content: string[] }[];
}

/** The rules of the campaign around the amounts of finished orders. */
export const RANKING_ACTIVITY_RULES: RuleGroup[] = [
  {
    id: 'time',
    title: '活动时间',
    number: '一',
    details: [
      {
        subtitle: '',
        content: [
          '活动自上线之日起开始。',
          '首位用户或飞手的累计作业支付金额突破 3000 万元时，活动即告结束，以平台数据为准。',
        ],
      },
    ],
  },
  {
    id: 'people',
    title: '参与对象',
    number: '二',
    details: [
      {
        subtitle: '',
        content: [
          '用户：已完成实名认证，且账号状态正常。',
          '飞手：已通过飞手认证，且账号状态正常。',
        ],
      },
    ],
  },
  {
    id: 'rules',
    title: '活动规则',
    number: '三',
    details: [
      {
        subtitle: '悬赏奖励规则',
        content: [
          '奖励以平台记录的有效订单金额为唯一依据。',
          '百万悬赏：首位累计有效订单金额达到 3000 万元的用户或飞手，奖励现金 100 万元。',
          '阶段奖励（现金）：\n1. 前 5 位达到 100 万元，各奖 1 万元；\n2. 前 4 位达到 300 万元，各奖 3 万元；\n3. 前 3 位达到 500 万元，各奖 5 万元；\n4. 前 2 位达到 1000 万元，各奖 10 万元。',
        ],
      },
      {
        subtitle: '有效订单认定标准',
        content: [
          '用户：未通过飞手下单码下单，已完成作业并在线支付的订单，按实际支付金额计入。',
          '飞手：通过本人下单码下单，已完成作业并在线支付的订单，按实际支付金额计入。',
        ],
      },
      {
        subtitle: '奖励发放流程',
        content: [
          '平台对获奖者的订单进行反作弊审核，审核通过后 3 个工作日内公示获奖名单。',
          '公示无异议后 10 个工作日内，奖励发放至获奖者的平台账户。',
          '奖励产生的税费由获奖者承担，由平台依法代扣代缴。',
        ],
      },
      {
        subtitle: '违规与免责说明',
        content: [
          '存在虚假订单等作弊行为的，取消相应的订单金额；多次作弊的，取消活动资格并永久封禁账号。',
          '如遇不可抗力，平台有权在公告后暂停或调整本活动。',
        ],
      },
    ],
  },
];
