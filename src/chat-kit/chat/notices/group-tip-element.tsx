/*
 * Shows a group notice as centred grey text of at most two lines, falling back to a general
 * translated phrase when its text is empty.
 */
import { StyleSheet, Text } from 'react-native';
import { type ContentOf, TUITranslateService } from '@/platform/im';

/** Says what has happened in the group. */
export function GroupTipElement({ data }: { data: ContentOf<'tip'> }) {
  return (
    <Text numberOfLines={2} style={styles.tip}>
      {data.text || TUITranslateService.t('Chat.GROUP_NOTIFICATION')}
    </Text>
  );
}

const styles = StyleSheet.create({
  tip: {
    marginHorizontal: 60,
    marginBottom: 16,
    color: '#999999',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
