/** What screen readers say of the big emoji, by the names of their pictures. */
const LABELS: Readonly<Record<string, string>> = {
  hello: '你好',
  'take-off': '起飞',
  'on-my-way': '在路上',
  arrived: '到了',
  spraying: '喷洒中',
  done: '搞定',
  'low-battery': '没电了',
  'too-windy': '风太大',
  thanks: '谢谢',
  'good-night': '晚安',
  questions: '有疑问',
  celebrate: '庆祝',
  love: '爱你',
  laugh: '大笑',
  cry: '大哭',
  angry: '生气',
  thirsty: '口渴',
  harvest: '丰收',
  please: '拜托',
  agreed: '同意',
  'no-way': '不行',
  rich: '发财',
  sleepy: '困了',
};

export const getBigEmojiLabel = (name: string) => LABELS[name] ?? '动画表情';
