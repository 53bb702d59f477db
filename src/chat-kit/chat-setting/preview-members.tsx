/*
 * Sums up the members of a group in a few rows: the count, the own row with its role, and up to
 * two others. The first row opens the full list; a press on someone there sets `chosen`, which
 * puts the action sheet inside that list. The members come from the store, while the count and the
 * role come from the parent.
 */
import { useState } from 'react';
import { StoreName, TUIStore, TUITranslateService } from '@/platform/im';
import { firstLevelTheme } from '@/ui/theme';
import { getAvatar, getName } from '../core/group-members';
import { useStoreValue } from '../core/use-store-value';
import { MemberAction } from './member-action';
import { MemberList } from './member-list';
import { getRoleText, type MemberRow } from './member-rows';
import { ProfileItem } from './profile-item';

interface PreviewMembersProps {
  groupID: string;
  role: string;
  memberCount: number;
}

/** The person, two others, and the way to all of them. */
export function PreviewMembers({ groupID, role, memberCount }: PreviewMembersProps) {
  // The initialiser runs on the first render only, so the profile is not fetched again while this
  // stays mounted.
  const [profile] = useState(() => TUIStore.getData(StoreName.USER, 'userProfile'));
  const members = useStoreValue(StoreName.GRP, 'currentGroupMemberList') ?? [];
  // The filter has to come before the cut: of [me, A, B] this leaves A and B, while cutting first
  // would leave A alone.
  const others = members.filter(({ userID }) => userID !== profile?.userID).slice(0, 2);
  const [isListShown, setListShown] = useState(false);
  // `closeSheet` compares by identity: the one made while A was chosen leaves B alone if B has
  // been chosen since.
  const [chosen, setChosen] = useState<MemberRow>();
  const title = `${TUITranslateService.t('ChatSetting.GROUP_MEMBERS')}(${memberCount})`;

  /** When its call has ended, the sheet of another member can have taken its place. */
  const closeSheet = () => setChosen((now) => (now === chosen ? undefined : now));

  return (
    <>
      <ProfileItem name={title} onPress={() => setListShown(true)} />
      <ProfileItem
        content={getRoleText(role)}
        contentStyle={{ color: firstLevelTheme.textSecondary }}
        icon={getAvatar(profile?.avatar)}
        isShowArrowNext={false}
        name={TUITranslateService.t('ChatSetting.YOU')}
      />
      {others.map((member) => (
        <ProfileItem
          icon={getAvatar(member.avatar)}
          isShowArrowNext={false}
          key={member.userID}
          name={getName(member)}
        />
      ))}
      <MemberList
        groupID={groupID}
        memberListVisible={isListShown}
        onClose={() => setListShown(false)}
        onPress={setChosen}
        title={title}
      >
        {chosen && <MemberAction data={chosen} groupID={groupID} onClose={closeSheet} />}
      </MemberList>
    </>
  );
}
