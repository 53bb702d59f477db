/*
 * Draws two round icon buttons, one for a chat and one for a call, and passes their presses to
 * useContact. The icons carry no words, so the labels built from who tell a screen reader what
 * each one does.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { useContact } from './use-contact';

interface ContactButtonsProps {
  /** What the other party of the order is called. */
  who: string;
  /**
   * The id and the number may be missing. The buttons are drawn all the same and pass the value on
   * as it is, so useContact has to deal with it.
   */
  userId: string | undefined;
  phone: string | undefined;
}

/** The ways to reach the other party of an order, as buttons. */
export function ContactButtons({ who, userId, phone }: ContactButtonsProps) {
  const { openChat, call } = useContact({ who });
  return (
    <View style={styles.row}>
      <PressArea
        aria-label={`联系${who}`}
        hitSlop={4}
        onPress={() => openChat(userId)}
        style={styles.button}
      >
        <Icon color={o.text} icon={MessageCircle} size={20} />
      </PressArea>
      <PressArea
        aria-label={`拨打${who}电话`}
        hitSlop={4}
        onPress={() => call(phone)}
        style={styles.button}
      >
        <Icon color={o.text} icon={Phone} size={20} />
      </PressArea>
    </View>
  );
}

/**
 * A radius of half the 40 makes a circle. With a slop of 4 each button takes touches over 48 by
 * 48, and the gap of 8 lets the two areas meet without overlapping.
 */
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
