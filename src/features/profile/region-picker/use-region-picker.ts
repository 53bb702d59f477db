/*
 * Holds the picker's state and derives the rest at each render: the start value, the located city
 * and the last pick go into getChoice, and its result feeds the names, the columns and the
 * confirm. Relocating and confirming each have their own single run, whose busy flag the buttons
 * show. Both do asynchronous work, so they check afterwards whether their result is still wanted.
 */
import { useState } from 'react';
import { toast } from '@/core/toast';
import { useIsGone } from '@/hooks/use-is-gone';
import { useSingleRun } from '@/hooks/use-single-run';
import { CityLocator } from '@/services/location/city-locator';
import { UNKNOWN_CITY } from '@/services/location/locator-state';
import { buildSelection } from './build-selection';
import { type ChosenRows, getChoice, getNames } from './region-choice';
import type { RegionPickerProps } from './region-picker';
import { useRegionTree } from './use-region-tree';

/** What is chosen in the picker, and what its buttons do. */
export function useRegionPicker({
  value,
  onConfirm,
  currentLocation = '',
  locationLng = 0,
  locationLat = 0,
  onRelocate,
  level = 3,
  regionOnly = false,
}: RegionPickerProps) {
  const regions = useRegionTree();
  // The empty list serves getChoice only; the returned tree stays undefined until loaded, which
  // the picker needs to show loading or an error.
  const { tree = [] } = regions;
  // Undefined until something is picked; 'location' follows the located city rather than storing
  // its rows.
  const [picked, setPicked] = useState<ChosenRows | 'location'>();
  const [reveal, setReveal] = useState({ animated: false });
  const relocation = useSingleRun();
  const confirmation = useSingleRun();
  const isGone = useIsGone();

  const isLocated = currentLocation !== '' && currentLocation !== UNKNOWN_CITY;
  const location = isLocated ? toPlace(currentLocation) : undefined;
  const choice = getChoice({ tree, level, value, location, picked });
  const names = getNames(choice);
  // The table doesn't know every place where a phone can be.
  if (choice.mode === 'location' && !choice.city) names.push(currentLocation);

  function takeLocation() {
    setPicked('location');
    setReveal({ animated: false });
  }

  const relocate = () =>
    relocation.run(async () => {
      await onRelocate?.();
      const { city, error } = CityLocator.getState();
      // A city that comes with an error doesn't count as found, so the choice stays as it was.
      if (!city || city === UNKNOWN_CITY || error !== null) return;
      // What was pressed in a column meanwhile is newer.
      setPicked((latest) => (latest === picked ? 'location' : latest));
      setReveal({ animated: true });
    });

  const confirm = () =>
    confirmation.run(async () => {
      try {
        const selection = await buildSelection(choice, {
          level,
          start: { lng: value?.lng ?? 0, lat: value?.lat ?? 0 },
          location: { city: currentLocation, lng: locationLng, lat: locationLat },
          regionOnly,
        });
        // The lookup may outlast the picker, and a closed one must not answer.
        if (!selection || isGone()) return;
        // Unless the caller does without a position, a 0 in either coordinate counts as not found.
        if (regionOnly || (selection.lng && selection.lat)) onConfirm(selection);
        else toast.error('没有找到该地区的位置', '请稍后重试或选择其他地区');
      } catch (error) {
        console.warn('[RegionPicker] confirm 失败:', error);
      }
    });

  return {
    ...regions,
    choice,
    names,
    reveal,
    pick: setPicked,
    takeLocation: isLocated ? takeLocation : undefined,
    relocate,
    relocating: relocation.busy,
    confirm,
    confirming: confirmation.busy,
  };
}

/** Callers hand over the located city alone: its district is the locator's. */
function toPlace(city: string) {
  // The district is used only if the locator still holds the same city; otherwise it would belong
  // to another place.
  const located = CityLocator.getState();
  return { city, district: located.city === city ? located.district : '' };
}
