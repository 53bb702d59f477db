import type { GroupMember, GroupProfile } from '@/platform/im';

/** A public group in which the person is a plain member, but for what is given. */
export const fakeGroup = ({
  role = 'member',
  ...changes
}: Partial<GroupProfile> & { role?: GroupMember['role'] } = {}): GroupProfile => ({
  groupID: 'wheat',
  name: '水稻飞防',
  avatar: '',
  type: '公开群',
  notification: '六点集合',
  joinOption: 'approval',
  inviteOption: 'open',
  memberCount: 3,
  selfInfo: { role, nameCard: '' },
  ...changes,
});
