import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { Avatar } from '../../core/avatar';
import { CheckBox } from '../../core/check-box';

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

export const MentionUserItem = memo(({ data, checked, setChecked }: MentionUserItemProps) => (
  <PressArea
    aria-checked={checked}
    aria-label={data.text}
    onPress={() => setChecked(!checked, data)}
    pressedColor={palette.gray100}
    role="checkbox"
    style={styles.row}
  >
    <Avatar radius={20} size={40} uri={data.avatar} />
    <Text numberOfLines={1} style={styles.text}>
      {data.text}
    </Text>
    <CheckBox checked={checked} />
  </PressArea>
));

export const MENTION_ROW_HEIGHT = 56;

const styles = StyleSheet.create({
  row: {
    height: MENTION_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.gray200,
  },
  // With the check box's own width, 60 stay free beside the text.
  text: { flex: 1, marginLeft: 16, marginRight: 42, color: palette.black, fontSize: 14 },
});
