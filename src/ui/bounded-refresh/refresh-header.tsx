/*
 * Draws the icon and the text for a refresh phase. The phase comes as a prop and picks a spinner,
 * a result icon or the arrow, while the arrow's turn follows `pullDistance` in a worklet and so
 * needs no new phase. Label and colours follow from the props, and the component keeps no state.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { MotionView, useMotionStyle } from '@/platform/motion';
import { Icon } from '@/ui/icon';
import { darkTheme, lightTheme, typography } from '@/ui/theme';
import type { PullSizes } from './pull-sizes';
import type { PullValues } from './pull-values';
import type { RefreshPhase } from './refresh-phase';

/**
 * `satisfies` makes a phase without a text a type error, which the fallback below relies on.
 */
const LABELS = {
  idle: '下拉刷新',
  armed: '松开刷新',
  refreshing: '正在更新',
  done: '已更新',
  failed: '刷新失败',
} as const satisfies Record<RefreshPhase, string>;

/**
 * Without `failed`, so a caller can't reword a failure.
 */
export type RefreshLabels = Partial<Record<Exclude<RefreshPhase, 'failed'>, string>>;
export type RefreshVariant = 'dark' | 'light';

interface RefreshHeaderProps {
  phase: RefreshPhase;
  labels?: RefreshLabels;
  variant: RefreshVariant;
  sizes: PullSizes;
  values: PullValues;
}

export function RefreshHeader({ phase, labels, variant, sizes, values }: RefreshHeaderProps) {
  const theme = variant === 'dark' ? darkTheme : lightTheme;
  // `||` also lets an empty label fall back to the default.
  const label = (phase !== 'failed' && labels?.[phase]) || LABELS[phase];
  // A polite live region: screen readers can tell a change of phase without taking the focus or
  // breaking off other speech.
  return (
    <View accessible aria-label={label} aria-live="polite" role="status" style={styles.row}>
      <View style={styles.icon}>
        {phase === 'refreshing' && <ActivityIndicator color={theme.text} size={15} />}
        {phase === 'done' && <Icon color={theme.text} icon={CircleCheck} size={18} />}
        {phase === 'failed' && <Icon color={theme.text} icon={CircleAlert} size={18} />}
        {(phase === 'idle' || phase === 'armed') && (
          <Arrow color={theme.text} sizes={sizes} values={values} />
        )}
      </View>
      <Text style={[styles.label, { color: theme.textSecondary }]}>{label}</Text>
    </View>
  );
}

/** Points up from the pull that refreshes on. */
function Arrow({
  color,
  sizes,
  values,
}: { color: string } & Pick<RefreshHeaderProps, 'sizes' | 'values'>) {
  const { pullDistance } = values;
  const { triggerDistance } = sizes;
  const turn = useMotionStyle(() => {
    'worklet';
    // In regular size a pull of 29 turns the arrow by 90 degrees; from 58 on it stays at 180, the
    // same distance at which the pull arms.
    const degrees = Math.min(1, pullDistance.value / triggerDistance) * 180;
    return { transform: [{ rotate: `${degrees}deg` }] };
  });
  return (
    <MotionView motion={turn}>
      <Icon color={color} icon={ArrowDown} size={18} />
    </MotionView>
  );
}

/**
 * The icon's box has a fixed size, so the text doesn't move when the spinner of 15 replaces an
 * icon of 18.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: typography.footnote, lineHeight: 16, fontWeight: '600' },
});
