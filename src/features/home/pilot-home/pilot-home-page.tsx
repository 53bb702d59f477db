/*
 * Holds the picked region and the picked task tab, and feeds each to its own loader: the tab to
 * the tasks, the region's coordinates to the nearby outlets. Both results are laid out in the home
 * frame. The frame also gets a single refresh function that covers the two of them.
 */
import { useState } from 'react';
import { toast } from '@/core/toast';
import { HomeFrame } from '@/features/home/home-frame/home-frame';
import { toHomeRegion } from '@/features/home/home-region';
import { NearbyOutletsSection } from '@/features/home/nearby-outlets/nearby-outlets-section';
import { useNearbyOutlets } from '@/features/home/nearby-outlets/use-nearby-outlets';
import type { PilotHomeTask } from '@/features/pilot-workbench/tasks/pilot-home-task';
import { CityLocator } from '@/services/location/city-locator';
import { TaskPreview } from './task-preview';
import { usePilotHomeTasks } from './use-pilot-home-tasks';

/** A pilot's work at a glance. */
export function PilotHomePage() {
  // What the locator finds later changes nothing here: only the pilot does.
  const [region, setRegion] = useState(() => toHomeRegion(CityLocator.getState()));
  const [taskTab, setTaskTab] = useState<PilotHomeTask['status']>('new');
  const tasks = usePilotHomeTasks(taskTab);
  const { loadMore, refresh, ...outlets } = useNearbyOutlets({
    lng: region.lng,
    lat: region.lat,
    onMoreFailed: () => toast.error('加载附近网点失败，请稍后重试'),
  });

  async function refreshDiscover() {
    // Both loads start at once, and the silent option leaves the shown tasks in place meanwhile.
    // One `false` makes the whole refresh count as failed, even if the other part has loaded.
    const loaded = await Promise.all([tasks.refresh({ silent: true }), refresh()]);
    return loaded.every(Boolean);
  }

  return (
    <HomeFrame
      discover={
        <>
          <TaskPreview {...tasks} onTabChange={setTaskTab} tab={taskTab} />
          <NearbyOutletsSection {...outlets} onLoadMore={loadMore} onRetry={refresh} />
        </>
      }
      discoverLabel="接单大厅"
      onRegionPick={setRegion}
      refreshDiscover={refreshDiscover}
      region={region}
    />
  );
}
