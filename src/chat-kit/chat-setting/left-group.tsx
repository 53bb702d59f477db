import { StyleSheet, Text, View } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

/** Stands for the settings once the person is out of the group, by whoever's hand. */
export const LeftGroup = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.column}>
    <Text style={pageText.body}>{TUITranslateService.t('ChatSetting.NOT_IN_GROUP')}</Text>
    <PillButton onPress={onPress} title={TUITranslateService.t('ChatSetting.BACK_TO_LIST')} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.lg, paddingTop: 160 },
});
