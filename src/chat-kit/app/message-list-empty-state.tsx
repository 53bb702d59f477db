/*
 * Draws what a list without conversations shows, a dimmed icon above a short title. It centres
 * itself in the space its parent gives, so the parent has to have a height.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileImages } from '@/ui/images/profile';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export function MessageListEmptyState() {
  return (
    <View style={styles.column}>
      <Picture source={profileImages.icChatOutline} style={styles.picture} />
      <Text style={pageText.title}>暂无消息</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  picture: { width: 64, height: 64, opacity: 0.45 },
});
