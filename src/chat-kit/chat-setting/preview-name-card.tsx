/*
 * Shows the own name card as a row that opens an editor in an overlay. Confirming closes the
 * overlay at once and then sends the new text. The row goes on showing the `nameCard` prop, so a
 * failed call leaves the old name standing without a message.
 */
import { useState } from 'react';
import { TUIGroupService, TUITranslateService } from '@/platform/im';
import { Overlay } from '../core/overlay';
import { ProfileEditor } from './profile-editor';
import { ProfileItem } from './profile-item';
import { cardLayer } from './setting-card';

interface PreviewNameCardProps {
  groupID: string;
  nameCard: string;
}

/** The own name in the group. */
export function PreviewNameCard({ groupID, nameCard }: PreviewNameCardProps) {
  const [isEditing, setEditing] = useState(false);
  const close = () => setEditing(false);
  const title = TUITranslateService.t('ChatSetting.EDIT_NAMECARD');

  // Nobody awaits the call, so its empty `catch` is what keeps a failure from becoming an
  // unhandled rejection.
  function change(newCard: string) {
    close();
    // The row changes when the service says so.
    TUIGroupService.setGroupMemberNameCard({ groupID, nameCard: newCard }).catch(() => {});
  }

  return (
    <>
      <ProfileItem
        content={nameCard}
        name={TUITranslateService.t('ChatSetting.NAMECARD')}
        onPress={() => setEditing(true)}
      />
      <Overlay isVisible={isEditing} label={title} onClose={close} style={cardLayer}>
        <ProfileEditor onClose={close} onConfirm={change} title={title} value={nameCard} />
      </Overlay>
    </>
  );
}
