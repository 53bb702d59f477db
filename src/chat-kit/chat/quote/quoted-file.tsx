/*
 * Shows a quoted file as an icon with its name on one line, or as the translated word for a file
 * while the original isn't there.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { type MessageModel, TUITranslateService, TYPES } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { palette } from '@/ui/theme';

interface QuotedFileProps {
  /** Missing where it hasn't been loaded. */
  originalMessage: MessageModel | undefined;
  quotedTextStyle: StyleProp<TextStyle>;
}

export function QuotedFile({ originalMessage, quotedTextStyle }: QuotedFileProps) {
  // Covers a missing original and one of another type alike, and narrows the type so that the
  // content below has a `name`.
  if (originalMessage?.type !== TYPES.MSG_FILE) {
    return <Text style={quotedTextStyle}>{TUITranslateService.t('Chat.FILE')}</Text>;
  }
  return (
    <View style={styles.row}>
      <Icon color={palette.gray700} icon={FileText} size={18} />
      <Text numberOfLines={1} style={[quotedTextStyle, styles.name]}>
        {originalMessage.getMessageContent().name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { maxWidth: 120 },
});
