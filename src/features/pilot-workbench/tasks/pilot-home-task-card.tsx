/*
 * Shows one task of a pilot with its facts, two icons for reaching the user, and a bar with the
 * price and the actions the task allows. The body, the icons and the buttons are separate press
 * areas side by side, so a press on one does not set off another. Contacting the user is handled
 * by a hook, while order actions are tracked here and then handed to the page.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, Text, View } from 'react-native';
import { cardOutline } from '@/ui/card-outline';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea, type PressAreaProps } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import type { PilotHomeTask } from './pilot-home-task';
import { getTaskButtons, type PilotTaskAction } from './task-buttons';
import { trackOrderHallAction } from './track-order-hall-action';
import { useTaskContact } from './use-task-contact';

/**
 * Without onPress the body is disabled and loses its button role; the contact icons and the action
 * buttons work all the same.
 */
interface PilotHomeTaskCardProps {
  task: PilotHomeTask;
  onTaskAction?: (orderId: string, action: PilotTaskAction) => void;
  onPress?: (orderId: string) => void;
  surface?: keyof typeof SURFACES;
}

/** A task with the way to its user. What is to happen with the order is left to the page. */
export function PilotHomeTaskCard({
  task,
  onTaskAction,
  onPress,
  surface = 'muted',
}: PilotHomeTaskCardProps) {
  // The quantity, region and date lines are left out when empty, so the body grows only with what
  // is known.
  const { orderId, title, quantity, region, dateRange } = task;
  return (
    <View style={[styles.card, { backgroundColor: SURFACES[surface] }]}>
      <CardPress
        disabled={!onPress}
        onPress={() => onPress?.(orderId)}
        role={onPress ? 'button' : undefined}
        style={styles.body}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {quantity ? <Line text={quantity} /> : null}
        {region ? <Line text={`所在地区：${region}`} /> : null}
        {dateRange ? (
          <Text numberOfLines={1} style={styles.date}>
            {dateRange}
          </Text>
        ) : null}
      </CardPress>
      <ContactIcons task={task} />
      <BottomBar onTaskAction={onTaskAction} task={task} />
    </View>
  );
}

function Line({ text }: { text: string }) {
  return (
    <Text numberOfLines={1} style={pageText.caption}>
      {text}
    </Text>
  );
}

/** Beside the card's pressable part and not in it, where screen readers would pass over them. */
function ContactIcons({ task }: { task: PilotHomeTask }) {
  // Both icons share one call of the hook, so a lookup begun by one also holds back presses on the
  // other.
  const { openChat, call } = useTaskContact(task);
  return (
    <View style={styles.contact}>
      <ContactIcon icon={MessageCircle} label="联系用户" onPress={openChat} />
      <ContactIcon icon={Phone} label="拨打用户电话" onPress={call} />
    </View>
  );
}

interface ContactIconProps extends Pick<IconProps, 'icon'> {
  label: string;
  onPress: () => void;
}

function ContactIcon({ icon, label, onPress }: ContactIconProps) {
  return (
    <CardPress aria-label={label} onPress={onPress} style={styles.contactIcon}>
      <Icon color={firstLevelTheme.info} icon={icon} size={CONTACT_SIZE} />
    </CardPress>
  );
}

function BottomBar({ task, onTaskAction }: Pick<PilotHomeTaskCardProps, 'task' | 'onTaskAction'>) {
  // The price is a text, so its leading ¥ is removed before it is compared. "¥12.50" gives 12.5
  // and is shown as it stands; "¥0.00" gives 0 and "-" gives NaN, neither of which is above zero,
  // so 面议 takes their place.
  const { orderId, price } = task;
  // An empty list is a valid result: the bar then shows the waiting text instead of buttons.
  const buttons = getTaskButtons(task);
  return (
    <View style={styles.bar}>
      <Text style={styles.price}>{Number(price.replace(/^¥/, '')) > 0 ? price : '面议'}</Text>
      <View style={styles.buttons}>
        {buttons.map(({ label, color, action, event }) => (
          <CardPress
            key={action}
            onPress={() => {
              // Tracked before the page is told, and also when no handler was given.
              trackOrderHallAction(orderId, event);
              onTaskAction?.(orderId, action);
            }}
            style={[styles.button, { backgroundColor: color }]}
          >
            <Text style={styles.buttonText}>{label}</Text>
          </CardPress>
        ))}
        {buttons.length === 0 && <Text style={styles.waiting}>作业完成，等待用户支付</Text>}
      </View>
    </View>
  );
}

/**
 * The props come after the default opacity, so a caller can still override it.
 */
function CardPress(props: PressAreaProps) {
  return <PressArea pressedOpacity={0.86} {...props} />;
}

/**
 * The keys are the values that the surface prop accepts, so a new background needs only an entry
 * here.
 */
const SURFACES = {
  muted: firstLevelTheme.surface,
  elevated: firstLevelTheme.surfaceRaised,
} as const;

const CONTACT_SIZE = 20;
/** Around each icon, where a touch counts too. */
const CONTACT_MARGIN = 10;
/**
 * Two icons of 20 with a margin of 10 on both sides: 2 * (20 + 20) = 80.
 */
const CONTACT_WIDTH = 2 * (CONTACT_SIZE + 2 * CONTACT_MARGIN);

/**
 * The icons are positioned over the body and take no space in it. The title therefore keeps 80 -
 * 10 + spacing.xs free on its right, or a long one would run beneath them. The bar wraps, and the
 * automatic left margin keeps its buttons at the right edge even on a line of their own.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    ...cardOutline,
  },
  body: { gap: 2, padding: spacing.sm },
  title: { ...pageText.title, marginRight: CONTACT_WIDTH - CONTACT_MARGIN + spacing.xs },
  date: { ...pageText.footnote, textAlign: 'right' },
  // Its icons stand on the line of the title.
  contact: { position: 'absolute', top: 4, right: 2, flexDirection: 'row' },
  contactIcon: { padding: CONTACT_MARGIN },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderTopColor: firstLevelTheme.border,
    borderTopWidth: StyleSheet.hairlineWidth,
    backgroundColor: firstLevelTheme.surfaceRaised,
  },
  price: { ...pageText.section, color: firstLevelTheme.accent },
  // Long labels take a line of their own on narrow screens.
  buttons: { flexDirection: 'row', gap: spacing.xs, marginLeft: 'auto' },
  button: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: radii.sm,
  },
  buttonText: { ...pageText.label, color: firstLevelTheme.chromeText, fontWeight: '700' },
  waiting: { ...pageText.label, color: firstLevelTheme.textTertiary },
});
