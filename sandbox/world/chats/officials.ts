/** Senders of the marketplace itself; nobody signs in as them. */
export const OFFICIALS = new Map([
  ['service', { nick: '禾翼云途客服', avatar: 'avatars/service.svg' }],
  ['activity', { nick: '活动通知', avatar: 'avatars/activity.svg' }],
]);
