/*
 * Draws one row of the mention list as a checkbox, without any state of its own: a press hands the
 * opposite of `checked` to the list.
 */
import { memo } from 'react';
import { CheckBox } from '../../core/check-box';
import { ListRow } from '../../core/list-row';

/** A member, or everybody. */
export interface MentionEntry {
  userID: string;
  avatar: string;
  text: string;
}

interface MentionUserItemProps {
  data: MentionEntry;
  checked: boolean;
  setChecked: (flag: boolean, entry: MentionEntry) => void;
}

/**
 * `memo` spares the other rows when one is picked, as long as `data` and `setChecked` keep their
 * identity.
 */
export const MentionUserItem = memo(({ data, checked, setChecked }: MentionUserItemProps) => (
  <ListRow
    after={<CheckBox checked={checked} />}
    aria-checked={checked}
    icon={data.avatar}
    onPress={() => setChecked(!checked, data)}
    role="checkbox"
    text={data.text}
  />
));
