/*
 * Follows the current group in the store and shows its profile and details, or the way back to the
 * list once there is no group.
 */
import { Fragment } from 'react';
import { StoreName } from '@/platform/im';
import { useStoreValue } from '../core/use-store-value';
import { BasicProfile } from './basic-profile';
import { LeftGroup } from './left-group';
import { ProfileDetails } from './profile-details';

export interface GroupSettingProps {
  navigateToChat: () => void;
  navigateToConversationList: () => void;
}

export function GroupSetting({ navigateToChat, navigateToConversationList }: GroupSettingProps) {
  const group = useStoreValue(StoreName.GRP, 'currentGroup');
  const groupID = useStoreValue(StoreName.GRP, 'currentGroupID');
  // Only the empty string counts as having left. The profile may still be undefined here and is
  // passed on as such.
  if (groupID === '') return <LeftGroup onPress={navigateToConversationList} />;
  return (
    // What was begun for one group must never end in another one.
    <Fragment key={groupID}>
      <BasicProfile group={group} navigateToChat={navigateToChat} />
      <ProfileDetails group={group} navigateToConversationList={navigateToConversationList} />
    </Fragment>
  );
}
