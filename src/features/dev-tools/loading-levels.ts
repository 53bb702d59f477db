/**
 * The loading levels in the order of their cards, with the texts and the colour of each.
 */
export const LOADING_LEVELS = [
  {
    id: 'full',
    label: 'full — 全屏阻塞',
    desc: '提交 / 上传等阻塞任务。并发任务各自结束，互不提前关闭。',
    btnLabel: '并发测试 2 秒',
    tagColor: '#F53F3F',
  },
  {
    id: 'page',
    label: 'page — 页面级',
    desc: '首次进入页面、列表首次加载。替换页面内容区域。',
    btnLabel: '切换显示',
    tagColor: '#FF7D00',
  },
  {
    id: 'section',
    label: 'section — 区块级',
    desc: 'banner / 推荐流 / 卡片区域。页面仍可交互。',
    btnLabel: '切换显示',
    tagColor: '#0FC6C2',
  },
  {
    id: 'inline',
    label: 'inline — 元素级',
    desc: '按钮 loading / item loading / 保存中。最小粒度单点反馈。',
    btnLabel: '切换显示',
    tagColor: '#00B42A',
  },
] as const;

/**
 * Derived from the list, so a new entry widens the id union and the compiler then asks for it
 * wherever objects are indexed by level id.
 */
export type LoadingLevel = (typeof LOADING_LEVELS)[number];
