/*
 * Unpacks one group profile into plain values and hands them to a column of settings rows, from
 * the notice down to the group actions. It holds no state, so a new `group` reaches the rows
 * simply as new props. `role` and `type` go together to the notice, the joining and inviting rows
 * and the group actions.
 */
import { StyleSheet, View } from 'react-native';
import { type GroupProfile, TUITranslateService, TYPES } from '@/platform/im';
import { GroupAction } from './group-action';
import { PreviewInvitingMethod, PreviewJoiningMethod } from './option-rows';
import { PreviewMembers } from './preview-members';
import { PreviewNameCard } from './preview-name-card';
import { PreviewNotification } from './preview-notification';
import { ProfileItem } from './profile-item';

interface ProfileDetailsProps {
  /**
   * Without it the rows are still drawn, with the defaults below and a count of 0.
   */
  group?: GroupProfile;
  navigateToConversationList: () => void;
}

export function ProfileDetails({ group, navigateToConversationList }: ProfileDetailsProps) {
  // `?? {}` covers a group that is null or undefined, but the defaults step in for undefined
  // fields only: a null field would be passed on as null.
  const { groupID = '', type = '', notification = '', joinOption = '' } = group ?? {};
  const { inviteOption = '', memberCount = 0, selfInfo } = group ?? {};
  const { role = '', nameCard = '' } = selfInfo ?? {};
  return (
    <View style={styles.column}>
      <PreviewNotification groupID={groupID} notification={notification} role={role} type={type} />
      <ProfileItem
        content={getTypeText(type)}
        isShowArrowNext={false}
        name={TUITranslateService.t('ChatSetting.TYPE')}
      />
      <PreviewJoiningMethod groupID={groupID} joinOption={joinOption} role={role} type={type} />
      <PreviewInvitingMethod
        groupID={groupID}
        inviteOption={inviteOption}
        role={role}
        type={type}
      />
      <PreviewNameCard groupID={groupID} nameCard={nameCard} />
      <PreviewMembers groupID={groupID} memberCount={memberCount} role={role} />
      <GroupAction
        groupID={groupID}
        navigateToConversationList={navigateToConversationList}
        role={role}
        type={type}
      />
    </View>
  );
}

/**
 * Only two types get a name here; any other is shown as its raw value.
 */
function getTypeText(type: string): string {
  if (type === TYPES.GRP_WORK) return 'Work';
  // Misspelt, as it is known.
  if (type === TYPES.GRP_MEETING) return 'Metting';
  return type;
}

const styles = StyleSheet.create({ column: { marginTop: 16 } });
