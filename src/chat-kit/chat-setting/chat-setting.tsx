/*
 * Frames the settings page with its title and back button and scrolls the body. It mounts
 * GroupSetting for a group conversation and passes on the two navigation callbacks; for another
 * kind, or none, the body stays empty.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StoreName, TUIStore, TUITranslateService, TYPES } from '@/platform/im';
import { BarPage } from '@/ui/page-frame/bar-page';
import { palette, spacing } from '@/ui/theme';
import { GroupSetting, type GroupSettingProps } from './group-setting';

interface ChatSettingProps extends GroupSettingProps {
  navigateBack: () => void;
}

/** The settings of the group whose conversation is the current one. */
export function ChatSetting({ navigateBack, ...navigation }: ChatSettingProps) {
  const { bottom } = useSafeAreaInsets();
  // Read once at mount, without a subscription. A later change of the current conversation
  // therefore doesn't empty the page, and GroupSetting can still show that the group was left.
  const [conversation] = useState(() => TUIStore.getData(StoreName.CONV, 'currentConversation'));
  return (
    <BarPage
      onBack={navigateBack}
      style={styles.page}
      title={TUITranslateService.t('ChatSetting.GROUP_DETAILS')}
      tone="light"
    >
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom + spacing.lg }}
        showsVerticalScrollIndicator={false}
      >
        {conversation?.type === TYPES.CONV_GROUP && <GroupSetting {...navigation} />}
      </ScrollView>
    </BarPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: palette.white } });
