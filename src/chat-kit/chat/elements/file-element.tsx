/*
 * Draws the bubble content of a file message: a white row with an icon and the file's name, and a
 * smaller line below it. It only displays what the message holds and has no press handling of its
 * own.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, Text, View } from 'react-native';
import type { ContentOf } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { firstLevelTheme, palette } from '@/ui/theme';
import { elementText } from './element-text';

export function FileElement({ data }: { data: ContentOf<'file'> }) {
  const { name, size } = data;
  const [, extension = ''] = name.split('.');
  return (
    <View style={styles.file}>
      <View style={styles.row}>
        {/* Else a long name makes it narrower. */}
        <View>
          <Icon color={firstLevelTheme.info} icon={FileText} />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.size}>
        {`${size}.${extension}`}
      </Text>
    </View>
  );
}

/**
 * Shared by the row and the line below it, so that the small text starts exactly under the icon.
 */
const PADDING = 8;

/**
 * The name may shrink, so a long one is cut to its single line within the row.
 */
const styles = StyleSheet.create({
  file: { gap: 4 },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: PADDING,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  name: { ...elementText, flexShrink: 1 },
  size: { marginLeft: PADDING, color: '#999999', fontSize: 12, lineHeight: 16, userSelect: 'none' },
});
