/** Where most of the local world happens: the middle of 合肥市, as map apps in China count. */
export const WORLD_CENTER = { lon: 117.2272, lat: 31.8206 };
