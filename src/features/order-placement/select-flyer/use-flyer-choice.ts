import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { type CurrentFlyerParams, readCurrentFlyer } from './flyer-option';
import type { FlyerSelection } from './flyer-selection';
import { useNearbyFlyers } from './use-nearby-flyers';

type SelectFlyerParams = CurrentFlyerParams & { resultId?: string };

export function useFlyerChoice() {
  const params = useLocalSearchParams() as SelectFlyerParams;
  const giveAnswer = useRouteAnswer<FlyerSelection | null>(params.resultId);
  const leaveOnce = useNavigationGuard();
  const nearby = useNearbyFlyers();
  const { flyers } = nearby;
  /** Null stands for no particular pilot. */
  const [selectedId, select] = useState(params.currentFlyerId || null);

  const current = readCurrentFlyer(params);
  const isListed = flyers.some(({ id }) => id === current?.id);
  const options = current && !isListed ? [current, ...flyers] : flyers;
  const selected = options.find(({ id }) => id === selectedId);

  function confirm() {
    if (selectedId === null) giveAnswer(null);
    else if (selected) {
      const { id, name, distance, avatarUrl } = selected;
      giveAnswer({ id, name, distance, avatarUrl });
    }
    goBack();
  }

  return {
    ...nearby,
    /** The pilot that the form holds, unless the list has them too. */
    unlisted: isListed ? undefined : current,
    selectedId,
    summary: selectedId === null ? '暂不指定' : selected?.name || '已选择飞手',
    select,
    confirm: () => leaveOnce(confirm),
  };
}
