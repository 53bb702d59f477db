import {
  getPermissionsAsync,
  requestPermissionsAsync,
  saveToLibraryAsync,
} from 'expo-media-library/legacy';

/** Pictures are only added: the app never looks through the album. */
const WRITE_ONLY = true;

export async function hasAlbumPermission(): Promise<boolean> {
  return (await getPermissionsAsync(WRITE_ONLY)).granted;
}

export async function requestAlbumPermission(): Promise<boolean> {
  return (await requestPermissionsAsync(WRITE_ONLY)).granted;
}

/** `name` is for the browser, where the address of a file doesn't tell it. */
export function saveToAlbum(uri: string, _name: string): Promise<void> {
  return saveToLibraryAsync(uri);
}
