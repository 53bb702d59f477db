/*
 * Settles which region the home page is about and hands it to the frame and the discover section.
 * A region picked by hand wins over the located one, and without either the page uses NOWHERE.
 */
import { useRef, useState } from 'react';
import { HomeFrame } from '@/features/home/home-frame/home-frame';
import { type HomeRegion, hasPosition, toHomeRegion } from '@/features/home/home-region';
import { useCityLocator } from '@/services/location/use-city-locator';
import { DiscoverSection, type DiscoverSectionHandle } from './discover-section';
import { HomeOrderPromotion } from './home-order-promotion';
import { serviceTypes } from './service-types';

/** Leads a user to the next order. */
export function UserHomePage() {
  const { error, retry, ...located } = useCityLocator();
  const [picked, setPicked] = useState<HomeRegion>();
  // Lets the frame refresh the section from outside. While no section is mounted the refresh gives
  // true.
  const discover = useRef<DiscoverSectionHandle>(null);

  // Coordinates without a city name, or a name without coordinates, do not count as located.
  const isLocated = located.city !== '' && hasPosition(located);
  // Once something is picked, later results of the locator no longer move the page.
  const region = picked ?? (isLocated ? toHomeRegion(located) : NOWHERE);

  return (
    <>
      <HomeFrame
        discover={
          <DiscoverSection
            isLocating={located.loading}
            lat={region.lat}
            lng={region.lng}
            locationError={error}
            onRetryLocate={retry}
            ref={discover}
            serviceTypes={serviceTypes}
          />
        }
        onRegionPick={setPicked}
        refreshDiscover={async () => (await discover.current?.refresh()) ?? true}
        region={region}
      />
      <HomeOrderPromotion />
    </>
  );
}

const NOWHERE: HomeRegion = { province: '', city: '', district: '', lng: 0, lat: 0 };
