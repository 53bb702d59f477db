/*
 * Gives lists one refresh control with the app's colours, whether the platform has a native one or
 * needs the pulled substitute. The choice is made once when the module loads, so the component
 * type stays the same between renders.
 */
import type { ReactElement } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { hasNativeRefreshControl } from '@/platform/native-refresh-control';
import {
  PulledRefreshControl,
  type PulledRefreshControlProps,
} from './bounded-refresh/pulled-refresh-control';
import { colors } from './theme';

type PullProps = 'onRefresh' | 'refreshDensity' | 'refreshVariant';

export interface ListRefreshControlProps
  extends Omit<RefreshControlProps, 'colors' | 'children' | 'style' | PullProps>,
    Pick<PulledRefreshControlProps, PullProps> {
  indicatorColors?: RefreshControlProps['colors'];
}

/** For the `refreshControl` of a list. */
export const ListRefreshControl: (props: ListRefreshControlProps) => ReactElement | null =
  hasNativeRefreshControl ? ThemedRefreshControl : PulledRefreshControl;

/**
 * Takes `refreshDensity` and `refreshVariant` out of `rest`, which keeps them from reaching the
 * native control.
 */
function ThemedRefreshControl({
  enabled = true,
  indicatorColors = [colors.primarySoft],
  tintColor = colors.textSecondary,
  refreshDensity,
  refreshVariant,
  ...rest
}: ListRefreshControlProps) {
  return (
    <RefreshControl {...rest} colors={indicatorColors} enabled={enabled} tintColor={tintColor} />
  );
}
