/*
 * Binds the two entry settings of a group to OptionRow: each supplies its options, the right to
 * change them and the update of its single profile field. The rights differ: the owner of a
 * Meeting group can change how people are invited but not how they apply.
 */
import { type GroupProfile, TUIGroupService, TYPES } from '@/platform/im';
import { canIUpdateInviteOptions, canIUpdateJoinOptions } from './group-rights';
import { type Option, OptionRow } from './option-row';

interface OptionRowsProps {
  groupID: string;
  type: string;
  role: string;
}

/** How people come into the group who ask for it. */
export function PreviewJoiningMethod({
  groupID,
  type,
  role,
  joinOption,
}: OptionRowsProps & { joinOption: GroupProfile['joinOption'] | '' }) {
  // Sends the group ID with joinOption alone, so name, notice and the invite setting aren't part
  // of the update.
  return (
    <OptionRow
      isChangeable={canIUpdateJoinOptions(role, type)}
      name="ChatSetting.JOIN_OPTIONS"
      onChange={(value) => TUIGroupService.updateGroupProfile({ groupID, joinOption: value })}
      options={JOINING}
      value={joinOption}
    />
  );
}

/** How people come into it whom a member invites. */
export function PreviewInvitingMethod({
  groupID,
  type,
  role,
  inviteOption,
}: OptionRowsProps & { inviteOption: GroupProfile['inviteOption'] | '' }) {
  // Open to owners and admins in every type but the live group, while applying can be changed in
  // public and community groups alone.
  return (
    <OptionRow
      isChangeable={canIUpdateInviteOptions(role, type)}
      name="ChatSetting.INVITE_OPTIONS"
      onChange={(value) => TUIGroupService.updateGroupProfile({ groupID, inviteOption: value })}
      options={INVITING}
      value={inviteOption}
    />
  );
}

/**
 * The order here is the order of the radios.
 */
const JOINING: Option<GroupProfile['joinOption']>[] = [
  { value: TYPES.JOIN_OPTIONS_DISABLE_APPLY, text: 'ChatSetting.DISABLE_JOIN' },
  { value: TYPES.JOIN_OPTIONS_NEED_PERMISSION, text: 'ChatSetting.ADMIN_APPROVAL' },
  { value: TYPES.JOIN_OPTIONS_FREE_ACCESS, text: 'ChatSetting.AUTO_APPROVAL' },
];

/**
 * Shares two texts with the list above, but the values are those of the invite setting.
 */
const INVITING: Option<GroupProfile['inviteOption']>[] = [
  { value: TYPES.INVITE_OPTIONS_DISABLE_INVITE, text: 'ChatSetting.DISABLE_INVITE' },
  { value: TYPES.INVITE_OPTIONS_NEED_PERMISSION, text: 'ChatSetting.ADMIN_APPROVAL' },
  { value: TYPES.INVITE_OPTIONS_FREE_ACCESS, text: 'ChatSetting.AUTO_APPROVAL' },
];
