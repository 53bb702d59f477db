import Download from 'lucide-react-native/icons/download';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useSingleRun } from '@/hooks/use-single-run';
import { gradient } from '@/platform/gradient';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { userModel } from '@/session';
import { BlurredBackground } from '@/ui/blurred-background';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { PillButton } from '@/ui/pill-button';
import { palette, radii, spacing, typography } from '@/ui/theme';
import { buildOrderCodeLink } from './order-code';
import { saveOrderCode } from './save-order-code';

/** Whoever scans the pilot's code orders from this pilot. */
export function MyOrderCodePage() {
  const card = useRef<View>(null);
  const { busy, run } = useSingleRun();
  // Browsers save before the second press of a double press comes.
  const guard = useNavigationGuard();
  const { bottom } = useSafeAreaInsets();
  const { userId, nickname, avatarUrl } = userModel;
  const codeId = `ordcode_${userId}`;
  const link = buildOrderCodeLink({
    flyerId: userId,
    flyerName: nickname,
    flyerAvatar: avatarUrl,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first showing counts.
  useEffect(() => trackEventData(AnalyticsEvent.MyOrderCodeView, { code_id: codeId }), []);

  return (
    <View style={styles.page}>
      <BlurredBackground blurRadius={3} shade={SHADE} />
      <ClearNavBar height={54} title={TITLE} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.lg }]}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.corners}>
          <View aria-label={TITLE} collapsable={false} ref={card} role="img" style={styles.card}>
            {/* Prints get dirty, so a seventh of the code may be missing. More correction would make
                its squares too small for a camera when the name is long. */}
            <QRCode ecl="M" size={200} value={link} />
          </View>
        </View>
        <Text style={styles.brand}>HYYT</Text>
        <Text style={styles.hint}>扫码可快速下单</Text>
        <PillButton
          disabled={busy}
          icon={Download}
          onPress={() => guard(() => run(() => saveOrderCode(card, codeId)))}
          style={styles.save}
          title={busy ? '保存中...' : '保存至相册'}
        />
      </ScrollView>
    </View>
  );
}

const TITLE = '我的下单码';

const SHADE = gradient('linear-gradient(#000000, rgba(0, 0, 0, 0.5))');

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: palette.black },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // Around the card and not its own: the saved picture keeps white corners, which a print on a dark
  // car needs, and which albums would else show in black.
  corners: { overflow: 'hidden', borderRadius: radii.lg },
  // Scanners want a margin of four squares; a short link has squares of nearly five points.
  card: { padding: 20, backgroundColor: palette.white },
  brand: {
    marginTop: spacing.lg,
    // The last letter has its space too.
    marginRight: -6,
    color: palette.white,
    fontSize: 24,
    fontWeight: '700',
    letterSpacing: 6,
  },
  hint: { marginTop: spacing.xs, color: palette.white, fontSize: typography.footnote },
  save: {
    width: 200,
    marginTop: spacing.xl,
    ...gradient(`linear-gradient(${palette.gray700}, ${palette.gray900})`),
  },
});
