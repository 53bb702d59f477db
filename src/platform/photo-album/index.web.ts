/** A page has no album: a picture is downloaded, which needs no permission. */
export async function hasAlbumPermission(): Promise<boolean> {
  return true;
}

export const requestAlbumPermission = hasAlbumPermission;

export async function saveToAlbum(uri: string, name: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}
