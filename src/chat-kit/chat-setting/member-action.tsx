/*
 * Builds the action sheet for one member from the rights of the person at the screen. An entry
 * starts its service call, and run closes the sheet when the call has settled, after a failure as
 * well as a success. Nothing is changed locally; the member list behind it follows the store.
 */
import { StyleSheet, View } from 'react-native';
import { FreeTapArea } from '@/platform/free-taps';
import { StoreName, TUIGroupService, TUITranslateService, TYPES } from '@/platform/im';
import { ActionSheet, SHEET_RED, type SheetEntry } from '../core/action-sheet';
import { Overlay } from '../core/overlay';
import { useStoreValue } from '../core/use-store-value';
import { canIDeleteMember, canISetAdmin } from './group-rights';
import type { MemberRow } from './member-rows';

interface MemberActionProps {
  groupID: string;
  data: MemberRow;
  onClose: () => void;
}

/** What the person may do with a member. It lies over the list of members. */
export function MemberAction({
  groupID,
  data: { role, text, userID },
  onClose,
}: MemberActionProps) {
  const group = useStoreValue(StoreName.GRP, 'currentGroup');
  // The person's own role, which decides the entries; `role` from the data belongs to the member
  // pressed. While the group is unknown it is empty and gives no entries.
  const ownRole = group?.selfInfo.role ?? '';
  const isAdmin = role === TYPES.GRP_MBR_ROLE_ADMIN;

  /** The list shows what has become of it. */
  const run = (change: Promise<unknown>) => change.catch(() => {}).then(onClose);

  const entries: SheetEntry[] = [];
  if (canISetAdmin(ownRole, group?.type ?? '')) {
    // The entry is a toggle: an admin is offered 'member', anyone else 'admin'.
    const newRole = isAdmin ? TYPES.GRP_MBR_ROLE_MEMBER : TYPES.GRP_MBR_ROLE_ADMIN;
    entries.push({
      text: TUITranslateService.t(isAdmin ? 'ChatSetting.CANCEL_ADMIN' : 'ChatSetting.SET_ADMIN'),
      onPress: () => run(TUIGroupService.setGroupMemberRole({ groupID, userID, role: newRole })),
    });
  }
  if (canIDeleteMember(ownRole)) {
    entries.push({
      text: TUITranslateService.t('ChatSetting.DELETE_MEMBER'),
      color: SHEET_RED,
      // The call takes a list of IDs, here with the one member.
      onPress: () => run(TUIGroupService.deleteGroupMember({ groupID, userIDList: [userID] })),
    });
  }

  return (
    <Overlay isVisible label={text} onClose={onClose}>
      {/* A tap beside the sheet does nothing. */}
      <FreeTapArea onTap={() => {}}>
        <View style={styles.bottom}>
          <ActionSheet entries={entries} onCancel={onClose} />
        </View>
      </FreeTapArea>
    </Overlay>
  );
}

const styles = StyleSheet.create({ bottom: { flex: 1, justifyContent: 'flex-end' } });
