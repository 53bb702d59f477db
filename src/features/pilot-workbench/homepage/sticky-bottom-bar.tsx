/*
 * Draws the bar at the foot of the homepage with its four actions: call, share, chat and order.
 * The first three check the fields they need before they report through track, so a press that is
 * turned away isn't counted. Repeated presses are held back in three ways: callOnce for the phone,
 * guard for sharing, and openOnce for the two that open a page.
 */
import Phone from 'lucide-react-native/icons/phone';
import Share from 'lucide-react-native/icons/share-2';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { personalChatRoute } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/opener';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { sharePilot } from '@/services/share-links';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { colors, spacing, typography } from './homepage-theme';

interface StickyBottomBarProps {
  /** Any of these may be empty. */
  pilotId: string;
  pilotName: string;
  /** Key, path or address. */
  pilotAvatar: string;
  phone: string;
}

/** The ways in which a visitor turns to the pilot. */
export function StickyBottomBar({ pilotId, pilotName, pilotAvatar, phone }: StickyBottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  const openOnce = useOpenOnce();
  const guard = useNavigationGuard();
  // Drops a press while the run before it is still under way.
  const { run: callOnce } = useSingleRun();

  // One event serves all four buttons; only the action tells them apart.
  const track = (action: string) =>
    trackEventData(AnalyticsEvent.FlyerProfileInteraction, { action, flyer_id: pilotId });

  // The report is made inside callOnce, so a press dropped there isn't counted. A failure to dial
  // is caught inside as well: it becomes an alert and the run ends normally.
  function call() {
    if (!phone) return showAlert('提示', '该飞手暂未设置联系电话');
    callOnce(async () => {
      track('call');
      await openUrl(`tel:${phone}`).catch(() => showAlert('提示', '无法拨打电话，请检查设备权限'));
    });
  }

  // Says nothing when the id or name is empty, unlike call and chat. The promise isn't awaited, so
  // without the catch a failed share would be an unhandled rejection.
  function share() {
    if (!pilotId || !pilotName) return;
    track('share');
    sharePilot(pilotId, pilotName).catch(ignore);
  }

  // The route is built before the reports because ChatOpen takes its biz_id from it: pilot 7 gives
  // C2C7. Two events are sent, the one shared by all buttons and the one for chats.
  function chat() {
    if (!pilotId) return showAlert('提示', '无法获取飞手信息，请稍后重试');
    const page = personalChatRoute(pilotId);
    track('chat');
    trackEventData(AnalyticsEvent.ChatOpen, {
      biz_id: page.params.conversationID,
      scene: '飞手主页',
    });
    openOnce(page);
  }

  // The avatar is passed on as it came, without being resolved to an address.
  function order() {
    track('place_order');
    openOnce({
      pathname: '/user/create-order',
      params: {
        preselectedFlyerId: pilotId,
        preselectedFlyerName: pilotName,
        preselectedFlyerAvatar: pilotAvatar,
      },
    });
  }

  // The inset is added to the padding, so the white reaches the screen's edge while the buttons
  // stay clear of the system's area: an inset of 34 gives 42.
  return (
    <View style={[styles.bar, { paddingBottom: bottom + PADDING }]}>
      <View style={[styles.part, styles.icons]}>
        <IconAction icon={Phone} onPress={call} title="电话" />
        <IconAction icon={Share} onPress={() => guard(share)} title="分享" />
      </View>
      <PressArea hitSlop={PADDING} onPress={chat} style={[styles.part, styles.button]}>
        <Text style={styles.buttonText}>聊一聊</Text>
      </PressArea>
      <PressArea
        hitSlop={PADDING}
        onPress={order}
        style={[styles.part, styles.button, styles.filledButton]}
      >
        <Text style={[styles.buttonText, styles.filledText]}>找TA下单</Text>
      </PressArea>
    </View>
  );
}

interface IconActionProps {
  icon: IconProps['icon'];
  title: string;
  onPress: () => void;
}

/**
 * The slop lets a press land up to 8 outside, so an action 40 wide answers over 56.
 */
function IconAction({ icon, title, onPress }: IconActionProps) {
  return (
    <PressArea hitSlop={PADDING} onPress={onPress} style={styles.iconAction}>
      <Icon color={colors.accent} icon={icon} size={22} />
      <Text style={styles.iconText}>{title}</Text>
    </PressArea>
  );
}

/** The system's sheet has said what there was to say. */
function ignore() {}

/**
 * Must stand above styles, which read it as the module loads; the components read it only when
 * drawn. It is also the slop of the buttons: 36 high, they answer over 52.
 */
const PADDING = 8;

/**
 * Placed absolutely, the bar takes no room in the layout, so the content beneath needs its own
 * space at the end. The icons and the two buttons are each a part with flex 1 and share the width
 * equally.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingTop: PADDING,
    paddingHorizontal: spacing.lg,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    backgroundColor: colors.white,
  },
  part: { flex: 1 },
  icons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  iconAction: { minWidth: 40, alignItems: 'center', gap: 2 },
  iconText: { color: colors.text, fontSize: typography.tiny, lineHeight: 14 },
  button: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.accent,
    borderRadius: 20,
    borderWidth: 1,
  },
  filledButton: { backgroundColor: colors.accent },
  buttonText: { color: colors.accent, fontSize: typography.body, fontWeight: '600' },
  filledText: { color: colors.white },
});
