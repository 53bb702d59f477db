/*
 * Shows the red rows at the end of the settings, each by the rights that role and type give.
 * Clearing, dismissing and leaving share one path: a press stores an Action, PopConfirm asks its
 * question, and confirm runs it. Handing the group over goes through the member list instead,
 * where marking and confirming takes the place of the question.
 */
import { useState } from 'react';
import { TUIChatService, TUIGroupService, TUITranslateService, TYPES } from '@/platform/im';
import { firstLevelTheme } from '@/ui/theme';
import { canIDismissGroup, canILeaveGroup, canITransferOwner } from './group-rights';
import { MemberList } from './member-list';
import type { MemberRow } from './member-rows';
import { PopConfirm } from './pop-confirm';
import { ProfileItem } from './profile-item';

interface GroupActionProps {
  groupID: string;
  type: string;
  role: string;
  navigateToConversationList: () => void;
}

/** What can't be taken back. */
export function GroupAction({ groupID, type, role, navigateToConversationList }: GroupActionProps) {
  // Holds the action in question and thereby also whether the popup is open; undefined means
  // closed.
  const [asked, setAsked] = useState<Action>();
  const [isChoosingOwner, setChoosingOwner] = useState(false);

  // Closes the question before the call starts, so it can't be confirmed again while the call
  // runs. Navigation stands behind the await, so a rejected call skips it.
  async function confirm(action: Action) {
    setAsked(undefined);
    try {
      await action.run(groupID);
      if (action.endsChat) navigateToConversationList();
    } catch {
      // The person stays where the group still is.
    }
  }

  // Doesn't navigate, since the former owner remains a member. A failure is swallowed and the
  // group stays with its owner.
  function handOver({ userID }: MemberRow) {
    setChoosingOwner(false);
    TUIGroupService.changeGroupOwner({ groupID, newOwnerID: userID }).catch(() => {});
  }

  return (
    <>
      <RedRow isFirst name="ChatSetting.CLEAR_CHAT_HISTORY" onPress={() => setAsked(CLEAR)} />
      {canIDismissGroup(role, type) && (
        <RedRow name="ChatSetting.DISBAND_GROUP" onPress={() => setAsked(DISMISS)} />
      )}
      {canITransferOwner(role, type) && (
        <RedRow name="ChatSetting.TRANSFER_OWNER" onPress={() => setChoosingOwner(true)} />
      )}
      {canILeaveGroup(role, type) && (
        <RedRow name="ChatSetting.LEAVE_GROUP" onPress={() => setAsked(LEAVE)} />
      )}
      <PopConfirm
        isVisible={asked !== undefined}
        onCancel={() => setAsked(undefined)}
        onConfirm={() => asked && confirm(asked)}
        title={asked ? TUITranslateService.t(asked.question) : ''}
      />
      <MemberList
        filterMySelf
        groupID={groupID}
        memberListVisible={isChoosingOwner}
        onClose={() => setChoosingOwner(false)}
        onConfirm={handOver}
        title={TUITranslateService.t('ChatSetting.TRANSFER_OWNER')}
      />
    </>
  );
}

interface RedRowProps {
  /** The key of its text. */
  name: string;
  isFirst?: boolean;
  onPress: () => void;
}

const RedRow = ({ name, isFirst, onPress }: RedRowProps) => (
  <ProfileItem
    containerStyle={isFirst && { marginTop: 16 }}
    isShowArrowNext={false}
    name={TUITranslateService.t(name)}
    nameStyle={{ color: firstLevelTheme.danger }}
    onPress={onPress}
  />
);

/**
 * Carries translation keys instead of texts, because the constants below are built when the module
 * loads and the language is looked up at render.
 */
interface Action {
  /** The key of what is asked first. */
  question: string;
  run: (groupID: string) => Promise<unknown>;
  /** Nothing is left of the chat for the person. */
  endsChat?: boolean;
}

const CLEAR: Action = {
  question: 'ChatSetting.CONFIRM_CLEAR_HISTORY',
  // Addresses the conversation, not the group: 'GROUP' and 'wheat' make 'GROUPwheat'. Without
  // endsChat the person stays on the page.
  run: (groupID) => TUIChatService.clearHistoryMessage(TYPES.CONV_GROUP + groupID),
};
const DISMISS: Action = {
  question: 'ChatSetting.CONFIRM_DISBAND',
  run: (groupID) => TUIGroupService.dismissGroup(groupID),
  endsChat: true,
};
const LEAVE: Action = {
  question: 'ChatSetting.CONFIRM_LEAVE',
  run: (groupID) => TUIGroupService.quitGroup(groupID),
  endsChat: true,
};
