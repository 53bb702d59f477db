/*
 * Shows the settings of a chat with one person: their picture, their name and a row for reporting
 * them. The current conversation comes from the store, and the user id and the name are derived
 * from it on each render. The row hands on the same name that the page shows.
 */
import User from 'lucide-react-native/icons/user';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/chat-kit/core/avatar';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { StoreName } from '@/platform/im';
import { Row } from '@/ui/form/row';
import { Icon } from '@/ui/icon';
import { BarPage } from '@/ui/page-frame/bar-page';
import { pageText } from '@/ui/text-styles';
import { palette, radii, spacing } from '@/ui/theme';
import { extractC2CUserId, isOneToOne, useReportPerson } from './report-person';

/** The person with whom the current conversation is. */
export function C2CChatSetting({ navigateBack }: { navigateBack: () => void }) {
  const conversation = useStoreValue(StoreName.CONV, 'currentConversation');
  const report = useReportPerson();
  // The id is empty when there is no conversation or it isn't with one person. The row for
  // reporting stays even then, and `report` gets the empty id.
  const userId = conversation && isOneToOne(conversation) ? extractC2CUserId(conversation) : '';
  const { nick = '', avatar = '' } = conversation?.userProfile ?? {};
  // Blanks count as no name, since the nick is trimmed before the choice: ` 陈默 ` gives `陈默`, a
  // nick of spaces gives the id, and without an id the general word stands there.
  const nickname = nick.trim() || userId || '聊天用户';
  return (
    <BarPage onBack={navigateBack} title="聊天设置" tone="light">
      <View style={[styles.card, styles.person]}>
        {avatar.trim() ? (
          <Avatar radius={28} size={56} uri={avatar.trim()} />
        ) : (
          <View style={styles.noAvatar}>
            <Icon color={palette.gray500} icon={User} size={28} />
          </View>
        )}
        <Text numberOfLines={1} style={styles.name}>
          {nickname}
        </Text>
      </View>
      <View style={styles.card}>
        <Row
          accessibilityHint="跳转举报页面"
          aria-label="举报当前用户"
          arrow
          onPress={() => report(userId, nickname)}
          title="举报"
        />
      </View>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: spacing.sm,
    marginHorizontal: spacing.md,
    borderRadius: radii.md,
    backgroundColor: palette.white,
  },
  person: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.lg },
  noAvatar: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: palette.gray200,
  },
  name: { ...pageText.title, maxWidth: '80%', fontWeight: '700' },
});
