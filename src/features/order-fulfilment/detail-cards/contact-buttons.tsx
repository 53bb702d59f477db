import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { toast } from '@/core/toast';
import { openUrl } from '@/platform/opener';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';

interface ContactButtonsProps {
  /** What the other party of the order is called. */
  who: string;
  userId: string | undefined;
  phone: string | undefined;
}

/** Writes to the other party of an order, or calls it. */
export function ContactButtons({ who, userId, phone }: ContactButtonsProps) {
  const openOnce = useOpenOnce();

  function openChat() {
    if (!userId || userId === '0') toast.info(`无法获取${who}信息`);
    else openOnce({ pathname: commonRoutes.chatDemo, params: { conversationID: `C2C${userId}` } });
  }

  function call() {
    if (!phone) toast.info(`暂无${who}电话`);
    else openUrl(`tel:${phone}`).catch(() => toast.error('无法拨打电话'));
  }

  return (
    <View style={styles.row}>
      <PressArea aria-label={`联系${who}`} hitSlop={4} onPress={openChat} style={styles.button}>
        <Icon color={o.text} icon={MessageCircle} size={20} />
      </PressArea>
      <PressArea aria-label={`拨打${who}电话`} hitSlop={4} onPress={call} style={styles.button}>
        <Icon color={o.text} icon={Phone} size={20} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: o.surfaceMuted,
  },
});
