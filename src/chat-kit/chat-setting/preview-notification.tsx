/*
 * Shows the notice on one line and opens it in an overlay when pressed: in an editor if
 * `canIUpdateBasicProfile` allows it, otherwise as plain text. The single state `opened` tells
 * both whether the overlay is visible and which of the two it holds. A confirmed change closes the
 * overlay first and then goes to the group service, while the line keeps showing the
 * `notification` prop.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TUIGroupService, TUITranslateService } from '@/platform/im';
import { RowArrow } from '@/ui/form/row-arrow';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';
import { Overlay } from '../core/overlay';
import { canIUpdateBasicProfile } from './group-rights';
import { PreviewInfo } from './preview-info';
import { ProfileEditor } from './profile-editor';
import { cardLayer } from './setting-card';

interface PreviewNotificationProps {
  groupID: string;
  type: string;
  notification: string;
  role: string;
}

/** The group's notice: some can change it, and all others read it in full. */
export function PreviewNotification({
  groupID,
  type,
  notification,
  role,
}: PreviewNotificationProps) {
  // Set at the press, so a role that changes while the overlay is open does not swap the editor
  // for the text.
  const [opened, setOpened] = useState<'editor' | 'text'>();
  const close = () => setOpened(undefined);
  const title = TUITranslateService.t('ChatSetting.GROUP_NOTICE');
  // The hint for a missing notice is for display only. The editor gets `notification` itself, or
  // the hint could be saved as the notice.
  const text = notification || TUITranslateService.t('ChatSetting.NO_NOTICE');

  // The text goes out as it was typed, an empty one included.
  function change(newNotice: string) {
    close();
    // The notice changes when the service says so.
    TUIGroupService.updateGroupProfile({ groupID, notification: newNotice }).catch(() => {});
  }

  return (
    <View style={styles.block}>
      <Text style={pageText.body}>{title}</Text>
      <PressArea
        onPress={() => setOpened(canIUpdateBasicProfile(role, type) ? 'editor' : 'text')}
        pressedOpacity={1}
        style={styles.line}
      >
        <Text numberOfLines={1} style={styles.notice}>
          {text}
        </Text>
        <RowArrow />
      </PressArea>
      <Overlay isVisible={opened !== undefined} label={title} onClose={close} style={cardLayer}>
        {opened === 'editor' ? (
          <ProfileEditor
            onClose={close}
            onConfirm={change}
            title={TUITranslateService.t('ChatSetting.EDIT_GROUP_NOTICE')}
            value={notification}
          />
        ) : (
          <PreviewInfo onClose={close} title={title} value={text} />
        )}
      </Overlay>
    </View>
  );
}

/**
 * `flexShrink` makes a long notice give way, so that the arrow keeps its place in a narrow row.
 */
const styles = StyleSheet.create({
  block: {
    minHeight: 55,
    marginBottom: 2,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.md,
    backgroundColor: palette.gray50,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: spacing.sm,
  },
  notice: { ...pageText.caption, maxWidth: 280, flexShrink: 1 },
});
