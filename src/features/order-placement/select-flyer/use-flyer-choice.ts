/*
 * Joins the pilot that the form holds with the nearby ones and turns the selection into a summary
 * and an answer. The state is just an id; its pilot is looked up on each render, so the list may
 * change meanwhile.
 */
import { useState } from 'react';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { readCurrentFlyer } from './flyer-option';
import { useNearbyFlyers } from './use-nearby-flyers';

export function useFlyerChoice() {
  const params = useRouteParams<'/user/create-order/select-flyer'>();
  const { answerAndLeave } = useRouteAnswer<'/user/create-order/select-flyer'>();
  const nearby = useNearbyFlyers();
  const { flyers } = nearby;
  /** Null stands for no particular pilot. */
  const [selectedId, select] = useState(params.currentFlyerId || null);

  const current = readCurrentFlyer(params);
  const isListed = flyers.some(({ id }) => id === current?.id);
  // A listed pilot isn't added twice, and the list's entry wins: its distance replaces 已指定.
  const options = current && !isListed ? [current, ...flyers] : flyers;
  const selected = options.find(({ id }) => id === selectedId);

  function confirm() {
    if (selectedId === null) return answerAndLeave(null);
    // The id matches no option, so the page leaves without an answer instead of answering null,
    // which would mean nobody in particular.
    if (!selected) return answerAndLeave();
    const { id, name, distance, avatarUrl } = selected;
    answerAndLeave({ id, name, distance, avatarUrl });
  }

  return {
    ...nearby,
    /** The pilot that the form holds, unless the list has them too. */
    unlisted: isListed ? undefined : current,
    selectedId,
    summary: selectedId === null ? '暂不指定' : selected?.name || '已选择飞手',
    select,
    confirm,
  };
}
