/*
 * Offers the map choices in a modal that other code opens through the slot of `map-nav-slot`. On
 * mounting it registers a handle there, whose `show` stores the destination before it opens the
 * modal. A choice then runs `choose`, which closes the sheet on success and otherwise leaves it
 * open with a toast.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { MapChoices } from './map-choices';
import type { MapTarget } from './map-links';
import { type MapNavHandle, registerMapNav, unregisterMapNav } from './map-nav-slot';

/** Mounted once, above the screens: offers the maps that lead to what `openMapNav` names. */
export function MapNavigationSheet({ ref }: { ref?: Ref<MapNavHandle> }) {
  const modal = useRef<SmartModalHandle>(null);
  const [target, setTarget] = useState<MapTarget>({ lat: 0, lng: 0 });
  const { busy, run } = useSingleRun();

  // Made once and kept in state, so the effect below doesn't register anew at each render. It
  // reads `modal.current` only when called.
  const [handle] = useState<MapNavHandle>(() => ({
    show(next) {
      setTarget(next);
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));
  useImperativeHandle(ref, () => handle, [handle]);
  useEffect(() => {
    registerMapNav(handle);
    return unregisterMapNav;
  }, [handle]);

  function choose(open: () => Promise<boolean>, refusal: string) {
    run(async () => {
      try {
        // `false` brings the caller's own message; an error thrown brings the general one below.
        if (await open()) handle.close();
        else toast.info(refusal);
      } catch (error) {
        console.warn('[MapNavSheet] 打开导航失败:', error);
        toast.info('打开导航失败');
      }
    });
  }

  return (
    <SmartModal
      closeDuration={200}
      duration={250}
      label="选择地图"
      maskOpacity={0.4}
      mode="bottom"
      ref={modal}
    >
      <MapChoices busy={busy} onChoose={choose} onClose={handle.close} target={target} />
    </SmartModal>
  );
}
