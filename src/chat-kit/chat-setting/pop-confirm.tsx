/*
 * Asks a question in a white card centred over the page and reports the answer through one of two
 * callbacks. It keeps no state: the parent decides through `isVisible` whether the card shows, and
 * has to turn that off itself after either answer. Closing the overlay counts as a cancel, because
 * `onCancel` also serves as its `onClose`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { DialogButtons } from '@/ui/dialog/dialog-buttons';
import { pageText } from '@/ui/text-styles';
import { palette, radii } from '@/ui/theme';
import { CHAT_BLUE } from '../core/chat-blue';
import { Overlay } from '../core/overlay';
import { cardLayer } from './setting-card';

interface PopConfirmProps {
  isVisible: boolean;
  title: string;
  onConfirm: () => void;
  onCancel: () => void;
}

export function PopConfirm({ isVisible, title, onConfirm, onCancel }: PopConfirmProps) {
  return (
    <Overlay isVisible={isVisible} label={title} onClose={onCancel} style={cardLayer}>
      <View style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        <DialogButtons
          primary={{
            color: CHAT_BLUE,
            title: TUITranslateService.t('Common.CONFIRM'),
            onPress: onConfirm,
          }}
          secondary={{ title: TUITranslateService.t('Common.CANCEL'), onPress: onCancel }}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { padding: 24, borderRadius: radii.md, backgroundColor: palette.white },
  title: { ...pageText.title, textAlign: 'center' },
});
