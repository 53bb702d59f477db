/*
 * Loads the region table once into a tree of provinces, cities and districts, answers name lookups
 * from it, and passes geocoding on to the map service, where a failure is logged and becomes null.
 * The lookups are synchronous and read whatever tree is there, so init has to complete before
 * them. Users of the exported instance share one tree.
 */
import {
  type GeocodeResult,
  geocode,
  type ReverseGeocodeResult,
  reverseGeocode,
} from '@/services/api/map';
import { buildRegionTree, type RegionCity, type RegionProvince } from './region-tree';

/** What the app knows about places without asking for the position. */
class RegionDirectory {
  private provinces: RegionProvince[] = [];
  private building: Promise<void> | undefined;

  get initialized(): boolean {
    return this.provinces.length > 0;
  }

  /** Until it has completed, every lookup finds nothing. After a failure it can be tried again. */
  init(): Promise<void> {
    // The promise is kept, so calls during and after the build share it and the table is read
    // once. Clearing it on failure is what makes another attempt possible.
    this.building ??= this._buildTree().catch((error) => {
      this.building = undefined;
      throw new Error('地区数据加载失败，请检查网络后重试', { cause: error });
    });
    return this.building;
  }

  getProvinces(): readonly RegionProvince[] {
    return this.provinces;
  }

  findProvinceByCity(cityName: string): string {
    const holdsCity = ({ cities }: RegionProvince) => cities.some(({ name }) => name === cityName);
    return this.provinces.find(holdsCity)?.name ?? '';
  }

  findCityGb(cityName: string): string {
    // Where several cities bear the name, the first in table order counts; an unknown name gives
    // an empty text.
    return this.findCities(cityName)[0]?.gb ?? '';
  }

  findCityId(cityName: string): number {
    return this.findCities(cityName)[0]?.id ?? 0;
  }

  findDistrictId(cityName: string, districtName: string): number {
    // Unlike the lookups above, this one searches the districts of every city with that name.
    const districts = this.findCities(cityName).flatMap((city) => city.districts);
    return districts.find(({ name }) => name === districtName)?.id ?? 0;
  }

  async geocodeAddress(address: string): Promise<GeocodeResult | null> {
    try {
      return await geocode(address);
    } catch (error) {
      console.warn('[CityService] geocode 失败:', error);
      return null;
    }
  }

  /** Takes GCJ-02 degrees. */
  async reverseGeocodeCoords(lon: number, lat: number): Promise<ReverseGeocodeResult | null> {
    try {
      return await reverseGeocode(lon, lat);
    } catch (error) {
      console.warn('[CityService] reverseGeocode 失败:', error);
      return null;
    }
  }

  async getCityName(lon: number, lat: number): Promise<string> {
    // An empty text can mean a failed request as well as a place without a city.
    return (await this.reverseGeocodeCoords(lon, lat))?.city ?? '';
  }

  private findCities(cityName: string): RegionCity[] {
    return this.provinces.flatMap(({ cities }) => cities).filter(({ name }) => name === cityName);
  }

  private async _buildTree(): Promise<void> {
    // The table is large: the browser fetches it as a file of its own.
    const { REGION_ROWS } = await import('./region-rows');
    this.provinces = buildRegionTree(REGION_ROWS);
  }
}

export const CityService = new RegionDirectory();
