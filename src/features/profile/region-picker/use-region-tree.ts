import { useRecord } from '@/hooks/use-record';
import { CityService } from '@/services/location/city-service';

/** The provinces with all below them; in their place, an error when they can't be had. */
export function useRegionTree() {
  const { error, reload } = useRecord(loadRegions, [], { failureText: '地区数据加载失败' });
  // Read anew each time: after a failure a relocation may have loaded them.
  const tree = CityService.initialized ? CityService.getProvinces() : undefined;
  return { tree, error, reload };
}

async function loadRegions() {
  try {
    await CityService.init();
  } catch (error) {
    console.warn('[RegionPicker] CityService.init() 失败:', error);
    throw error;
  }
}
