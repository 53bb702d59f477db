import { useEffect, useState } from 'react';
import { getErrorMessage } from '@/core/http';
import { toast } from '@/core/toast';
import { CityService } from '@/services/location/city-service';

/** The provinces with all below them: none when they can't be had, undefined until that is known. */
export function useRegionTree() {
  const [loading, setLoading] = useState(!CityService.initialized);

  useEffect(() => {
    let gone = false;
    CityService.init()
      .catch((error) => {
        console.warn('[RegionPicker] CityService.init() 失败:', error);
        if (!gone) toast.error(getErrorMessage(error));
      })
      .finally(() => setLoading(false));
    return () => {
      gone = true;
    };
  }, []);

  // Read anew each time: after a failure a relocation may have loaded them.
  return loading ? undefined : CityService.getProvinces();
}
