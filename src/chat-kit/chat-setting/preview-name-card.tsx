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
  /** The last one that was set here. */
  const [ownCard, setOwnCard] = useState('');
  const close = () => setEditing(false);
  const title = TUITranslateService.t('ChatSetting.EDIT_NAMECARD');
  const shown = ownCard || nameCard;

  async function change(newCard: string) {
    close();
    try {
      await TUIGroupService.setGroupMemberNameCard({ groupID, nameCard: newCard });
      setOwnCard(newCard);
    } catch {
      // The row still shows what holds.
    }
  }

  return (
    <>
      <ProfileItem
        content={shown}
        name={TUITranslateService.t('ChatSetting.NAMECARD')}
        onPress={() => setEditing(true)}
      />
      <Overlay isVisible={isEditing} label={title} onClose={close} style={cardLayer}>
        <ProfileEditor onClose={close} onConfirm={change} title={title} value={shown} />
      </Overlay>
    </>
  );
}
