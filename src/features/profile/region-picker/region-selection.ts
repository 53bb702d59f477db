/** A place of the region table. */
export interface RegionSelection {
  /** 3 when a district is part of the choice. */
  level: 2 | 3;
  province: string;
  city: string;
  /** May be empty; only at level 3. */
  district?: string;
  /** Id of a row of the region table, 0 without one. */
  regionId?: number;
  /** GCJ-02 degrees, both 0 when unknown. */
  lng: number;
  lat: number;
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/region-picker': RegionSelection;
  }
}
