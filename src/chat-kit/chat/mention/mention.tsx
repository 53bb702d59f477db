/*
 * Offers the group's members once "@" is typed and writes the picked ones into the composer's
 * text. `Mention` decides whether the overlay shows, by comparing the latest ask with the last one
 * answered. `MemberPicker` turns the stored members into entries, and on confirming closes the
 * overlay, then adds to both the mentions and the text of the chat state.
 */
import { useMemo, useState } from 'react';
import {
  type GroupMember,
  StoreName,
  TUIChatEngine,
  TUIStore,
  TUITranslateService,
  TYPES,
} from '@/platform/im';
import { AVATAR_MENTION_ALL } from '../../core/default-avatars';
import { getAvatar, getName, loadMoreMembers } from '../../core/group-members';
import { listLayer } from '../../core/list-panel';
import { Overlay } from '../../core/overlay';
import { useStoreValue } from '../../core/use-store-value';
import { useChatContext } from '../chat-context';
import type { InsertedMention } from '../chat-state-fields';
import type { MentionEntry } from './mention-user-item';
import { MentionUserList } from './mention-user-list';

/** Mounted by the composer; each `setMentionText` with a text that ends with "@" opens it. */
export function Mention() {
  const asked = useChatContext((chat) => chat.mentionAsked);
  const isBegun = useChatContext((chat) => chat.mentionText.endsWith('@'));
  // Starts with the present value, so an "@" left in the text from before doesn't open the list on
  // mounting.
  const [answered, setAnswered] = useState(asked);
  // Marks this ask as dealt with. The "@" stays in the text, and only another ask opens the list
  // again.
  const close = () => setAnswered(asked);
  return (
    <Overlay
      isVisible={isBegun && asked !== answered}
      label={TUITranslateService.t('ChatSetting.GROUP_MEMBERS')}
      onClose={close}
      style={listLayer}
    >
      <MemberPicker onClose={close} />
    </Overlay>
  );
}

/** Mounted anew at each opening, without the picks of the last one. */
function MemberPicker({ onClose }: { onClose: () => void }) {
  const members = useStoreValue(StoreName.GRP, 'currentGroupMemberList');
  // Keeps the entries' identity while the members stay the same, so that picking one doesn't
  // redraw every row.
  const entries = useMemo(() => toEntries(members), [members]);
  const mentionText = useChatContext((chat) => chat.mentionText);
  const setMentionText = useChatContext((chat) => chat.setMentionText);
  const mentions = useChatContext((chat) => chat.mentions);
  const setMentions = useChatContext((chat) => chat.setMentions);

  function insert(picked: MentionEntry[]) {
    onClose();
    const inserted = picked.map(toMention);
    // Added to the earlier mentions, since those may still stand in the text.
    setMentions([...mentions, ...inserted]);
    setMentionText(mentionText.replace(/@$/, '') + inserted.map(({ text }) => `${text} `).join(''));
  }

  return (
    <MentionUserList
      dataList={entries}
      loadMoreData={loadMore}
      onClose={onClose}
      onConfirm={insert}
    />
  );
}

/**
 * Everybody comes first, even while no members are loaded; the user's own entry is left out.
 */
const toEntries = (members: readonly GroupMember[] = []): MentionEntry[] => [
  {
    userID: TYPES.MSG_AT_ALL,
    avatar: AVATAR_MENTION_ALL,
    text: TUITranslateService.t('Conversation.MENTION_ALL'),
  },
  ...members
    .filter(({ userID }) => userID !== TUIChatEngine.getMyUserID())
    .map((member) => ({
      userID: member.userID,
      avatar: getAvatar(member.avatar),
      text: getName(member),
    })),
];

const toMention = ({ userID, text }: MentionEntry): InsertedMention => ({
  userID,
  text: userID === TYPES.MSG_AT_ALL ? text : `@${text}`,
});

/**
 * Reads the group when the end is reached, and does nothing when no group is open.
 */
function loadMore() {
  const groupID = TUIStore.getData(StoreName.GRP, 'currentGroupID');
  if (groupID) loadMoreMembers(groupID);
}
