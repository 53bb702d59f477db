/*
 * Draws one settings row: an avatar if there is one, a name, a content on the right and an arrow.
 * The same inner part goes into a press area or a plain view, depending on `onPress`, so both
 * kinds of row look alike.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { RowArrow } from '@/ui/form/row-arrow';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';
import { Avatar } from '../core/avatar';

interface ProfileItemProps {
  /** The address of an avatar. */
  icon?: string;
  name: string;
  content?: string;
  /**
   * Does not depend on `onPress`: a row that is only read shows an arrow too, unless this is set
   * to false.
   */
  isShowArrowNext?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** A row of the settings. Without `onPress` it is only read. */
export function ProfileItem({
  icon,
  name,
  content,
  isShowArrowNext = true,
  containerStyle,
  nameStyle,
  contentStyle,
  onPress,
}: ProfileItemProps) {
  // The content text is drawn even when there is no content: its `flex: 1` fills the row and
  // pushes the arrow to the right edge.
  const row = (
    <>
      {icon ? <Avatar radius={12} size={24} uri={icon} /> : null}
      <Text numberOfLines={1} style={[styles.name, nameStyle]}>
        {name}
      </Text>
      <Text numberOfLines={1} style={[styles.content, contentStyle]}>
        {content}
      </Text>
      {isShowArrowNext && <RowArrow />}
    </>
  );
  // `containerStyle` comes last, so it wins over the row's own style.
  const style = [styles.row, containerStyle];
  if (!onPress) return <View style={style}>{row}</View>;
  return (
    <PressArea onPress={onPress} pressedOpacity={1} style={style}>
      {row}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginBottom: 2,
    paddingHorizontal: spacing.md,
    backgroundColor: palette.gray50,
  },
  name: { ...pageText.body, maxWidth: 180 },
  content: { ...pageText.body, flex: 1, textAlign: 'right' },
});
