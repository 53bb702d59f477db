/*
 * Draws the head of a group's settings: its picture, name and id, a tile that leads to the chat,
 * and switches for muting and pinning. The data has two sources: the group comes in as a prop,
 * while the switches read the current conversation from the store. They therefore act on whatever
 * conversation is open, and the screen has to keep that the group's own. Changes go out to the
 * service, and the new values come back through the prop and the store.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type GroupProfile, StoreName, TUIGroupService, TUITranslateService } from '@/platform/im';
import { growLines } from '@/platform/text-growth';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import { Avatar } from '../core/avatar';
import { GROUP_AVATAR_DEFAULT } from '../core/default-avatars';
import { Overlay } from '../core/overlay';
import { useStoreValue } from '../core/use-store-value';
import { canIUpdateBasicProfile } from './group-rights';
import { ProfileEditor } from './profile-editor';
import { cardLayer } from './setting-card';
import { Switch } from './switch';
import { useLoosely } from './use-loosely';

interface BasicProfileProps {
  /**
   * Missing until the group is known, so each part has to draw without it.
   */
  group?: GroupProfile;
  navigateToChat: () => void;
}

/**
 * An empty avatar falls back to the default picture as well as a missing one, because || is used
 * rather than ??.
 */
export function BasicProfile({ group, navigateToChat }: BasicProfileProps) {
  return (
    <View style={styles.profile}>
      <Avatar radius={46} size={94} uri={group?.avatar || GROUP_AVATAR_DEFAULT} />
      <GroupName group={group} />
      <Text numberOfLines={1} style={pageText.footnote}>
        ID: {group?.groupID}
      </Text>
      <PressArea onPress={navigateToChat} style={styles.tile}>
        <Icon color={lightTheme.text} icon={MessageCircle} />
        <Text style={pageText.caption}>{TUITranslateService.t('ChatSetting.SEND_MESSAGE')}</Text>
      </PressArea>
      <ConversationSwitches />
    </View>
  );
}

/**
 * Shows the name as plain text, or as a button with a pencil for those who may change it. Both use
 * the same text element, so the name looks alike either way.
 */
function GroupName({ group }: Pick<BasicProfileProps, 'group'>) {
  // The defaults cover an unknown group: the name is then empty, and the check of rights gets
  // empty strings for role and type.
  const { groupID = '', name = '', selfInfo, type = '' } = group ?? {};
  const [isEditing, setEditing] = useState(false);
  const close = () => setEditing(false);
  const title = TUITranslateService.t('ChatSetting.EDIT_GROUP_NAME');
  const text = (
    <Text numberOfLines={growLines(1)} role="heading" style={styles.name}>
      {name}
    </Text>
  );
  // Returns after useState, since the rights can change between renders and the hooks must not.
  if (!canIUpdateBasicProfile(selfInfo?.role ?? '', type)) return text;

  // Closes first, so the editor doesn't wait for the service. Nothing is written locally, so after
  // a failed request the old name is still the one shown.
  function rename(newName: string) {
    close();
    // The name changes when the service says so.
    TUIGroupService.updateGroupProfile({ groupID, name: newName }).catch(() => {});
  }

  return (
    <>
      <PressArea
        accessibilityHint={title}
        hitSlop={10}
        onPress={() => setEditing(true)}
        style={styles.nameLine}
      >
        {text}
        <Icon color={lightTheme.textSecondary} icon={Pencil} size={16} />
      </PressArea>
      <Overlay isVisible={isEditing} label={title} onClose={close} style={cardLayer}>
        <ProfileEditor onClose={close} onConfirm={rename} title={title} value={name} />
      </Overlay>
    </>
  );
}

/**
 * Muting and pinning belong to the conversation rather than the group, so this part takes no
 * props.
 */
function ConversationSwitches() {
  const conversation = useStoreValue(StoreName.CONV, 'currentConversation');
  // The second argument ignores the value the switch hands over, and does nothing while there is
  // no conversation. The same holds for pinning.
  const [isMuted, mute] = useLoosely(conversation?.isMuted, () => conversation?.muteConversation());
  const [isPinned, pin] = useLoosely(conversation?.isPinned, () => conversation?.pinConversation());
  return (
    <View style={styles.switches}>
      <SwitchRow
        name={TUITranslateService.t('ChatSetting.MUTE_NOTIFICATIONS')}
        onChange={mute}
        value={isMuted}
      />
      <SwitchRow
        name={TUITranslateService.t('ChatSetting.PIN_CHAT')}
        onChange={pin}
        value={isPinned}
      />
    </View>
  );
}

interface SwitchRowProps {
  name: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * The rest of the props go to the switch unchanged. The name is used twice, as visible text and as
 * the switch's label, and the text is hidden from screen readers so they don't read it out twice.
 */
const SwitchRow = ({ name, ...control }: SwitchRowProps) => (
  <View style={styles.row}>
    {/* Screen readers have it from the switch. */}
    <Text aria-hidden style={pageText.body}>
      {name}
    </Text>
    <Switch label={name} {...control} />
  </View>
);

/**
 * The rows have a minimum height instead of a fixed one, so they can grow with larger text. The
 * gap of 2 between them lets the background show through as a dividing line.
 */
const styles = StyleSheet.create({
  profile: { alignItems: 'center', gap: spacing.xs, paddingTop: spacing.lg },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  // Before the group is known it is as high as later.
  name: { ...pageText.display, minHeight: pageText.display.lineHeight, maxWidth: 160 },
  tile: {
    minWidth: 96,
    alignItems: 'center',
    gap: spacing.xxs,
    marginVertical: spacing.xs,
    padding: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: palette.gray50,
  },
  switches: { alignSelf: 'stretch', gap: 2 },
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
    backgroundColor: palette.gray50,
  },
});
